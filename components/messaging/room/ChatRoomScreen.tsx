/*
 * Turns the route's chat id, and the other person's uid if the address has one, into a thread and
 * a remembered person for RoomView. Nothing but the empty column is drawn until there is an actor.
 * The view is keyed by reader and chat, so a change of either starts it with fresh state.
 */
import { useEffect, useMemo } from 'react';
import { useChatActor } from '@/components/messaging/useChatActor';
import { tx } from '@/i18n/tx';
import { useHead, useParams, useRouter } from '@/router';
import { threadOf } from '@/services/messaging/chatThread';
import { directChatId } from '@/services/messaging/directChat';
import { ensureDirectChat } from '@/services/messaging/directChats';
import { inboxAddress } from '@/services/messaging/roomAddress';
import { rememberedPerson } from '@/services/messaging/roomDetails';
import { quietly } from '@/utils/quietly';
import { RoomView } from './RoomView';
import { ROOM_RULES } from './roomRules';

type Params = { id: string; otherUid: string };

/** The chat that fills a window: one column at every width. */
export function ChatRoomScreen() {
  useHead({ title: `${tx('Sohbet')} - Keldo` });
  const router = useRouter();
  const { id = '', otherUid } = useParams<Params>();
  const me = useChatActor();
  const thread = useMemo(() => threadOf(id), [id]);
  // Memoized because the effect below depends on the object itself and would run again for a new
  // one.
  const opener = useMemo(() => (otherUid ? rememberedPerson(id, otherUid) : undefined), [id, otherUid]);
  // The effect watches the uid, so a new actor object for the same person does not start it again.
  const myUid = me?.uid;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each pair of people
  useEffect(() => {
    // The address may be somebody else's, who was here before.
    if (me && opener && thread.chatId === directChatId(me.uid, opener.uid))
      ensureDirectChat(me, opener).catch(quietly);
  }, [myUid, opener, thread]);

  // Going back needs an earlier screen; without one the inbox takes this entry's place in the
  // history.
  const inbox = inboxAddress(me?.side);
  return (
    <main className="flex h-full justify-center bg-canvas pt-[env(safe-area-inset-top)] pb-(--foot-taken) text-ink">
      <div className="relative flex w-full max-w-[896px] flex-col overflow-hidden border-line sm:border-x">
        {me && (
          <RoomView
            key={`${me.uid} ${id}`}
            thread={thread}
            me={me}
            rules={ROOM_RULES.full}
            opener={opener}
            onBack={() => (router.canGoBack() ? router.back() : router.replace(inbox))}
            onGone={() => router.replace(inbox)}
          />
        )}
      </div>
    </main>
  );
}
