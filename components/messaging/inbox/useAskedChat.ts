import { useWish } from '@/router';
import { directChatId } from '@/services/messaging/directChat';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import { rememberedPerson } from '@/services/messaging/roomDetails';

/** Opens the direct chat that the inbox's address names; `me` is the id under which the reader acts. */
export function useAskedChat(
  me: string,
  { direct: title, stranger }: Record<'direct' | 'stranger', string>,
  onOpen: (entry: InboxEntry) => void,
) {
  useWish(['dmId', 'dmOtherUid'], ({ dmId = '', dmOtherUid: otherUid = '' }) => {
    const id = otherUid ? directChatId(me, otherUid) : dmId;
    const { name, photoURL } = rememberedPerson(id, otherUid);
    onOpen({
      id,
      ...{ kind: 'direct', otherUid, name: name || stranger, photoURL },
      ...{ title, words: title, unread: false, isArchived: false },
    });
  });
}
