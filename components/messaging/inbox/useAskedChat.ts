import { useWish } from '@/router';
import { directChatId } from '@/services/messaging/directChat';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';

/** Opens the direct chat that the inbox's address names; `me` is the id under which the reader acts. */
export function useAskedChat(
  me: string,
  { direct: title, stranger }: Record<'direct' | 'stranger', string>,
  onOpen: (entry: InboxEntry) => void,
) {
  useWish(['dmId', 'dmOtherUid', 'dmOtherName', 'dmOtherPhoto'], (asked) => {
    const otherUid = asked.dmOtherUid ?? '';
    onOpen({
      id: otherUid ? directChatId(me, otherUid) : asked.dmId!,
      ...{
        kind: 'direct',
        otherUid,
        name: asked.dmOtherName || stranger,
        photoURL: asked.dmOtherPhoto || null,
      },
      ...{ title, words: title, unread: false, isArchived: false },
    });
  });
}
