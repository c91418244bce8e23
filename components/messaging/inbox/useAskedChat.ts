import { useEffect, useEffectEvent, useRef } from 'react';
import { useParams } from '@/router';
import { directChatId } from '@/services/messaging/directChat';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';

type AskedChat = { dmId: string; dmOtherUid: string; dmOtherName: string; dmOtherPhoto: string };

/** Opens the direct chat that the inbox's address names, once; `me` is the id under which the reader acts. */
export function useAskedChat(
  me: string,
  { direct: title, stranger }: Record<'direct' | 'stranger', string>,
  onOpen: (entry: InboxEntry) => void,
) {
  const { dmId, dmOtherUid = '', dmOtherName, dmOtherPhoto } = useParams<AskedChat>();
  const handled = useRef<string>(undefined);
  const open = useEffectEvent((asked: string) =>
    onOpen({
      id: dmOtherUid ? directChatId(me, dmOtherUid) : asked,
      ...{
        kind: 'direct',
        otherUid: dmOtherUid,
        name: dmOtherName || stranger,
        photoURL: dmOtherPhoto || null,
      },
      ...{ title, words: title, unread: false, isArchived: false },
    }),
  );
  useEffect(() => {
    if (!dmId || handled.current === dmId) return;
    handled.current = dmId;
    open(dmId);
  }, [dmId]);
}
