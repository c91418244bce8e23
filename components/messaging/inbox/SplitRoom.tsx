import { useMemo } from 'react';
import { RoomView } from '@/components/messaging/room/RoomView';
import { useChatActor } from '@/components/messaging/useChatActor';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { threadOf } from '@/services/messaging/chatThread';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';

export type SplitRoomProps = {
  entry: InboxEntry;
  /** What the inbox can do with the chat. */
  menu: readonly MenuItem[];
  /** The chat is over for the reader. */
  onGone: () => void;
};

/** The open chat beside the list. On tablets the tab bar floats over it. */
export default function SplitRoom({ entry, menu, onGone }: SplitRoomProps) {
  const me = useChatActor();
  const { id, kind, otherUid: uid, name, photoURL } = entry;
  const thread = useMemo(() => threadOf(id), [id]);
  const opener = useMemo(
    () => (kind === 'direct' && uid ? { uid, name, photoURL } : undefined),
    [kind, uid, name, photoURL],
  );
  return (
    <div className="relative flex h-full flex-col overflow-hidden bg-[#e2e8f0] pb-[calc(var(--foot,18px)-18px)] dark:bg-[#050505]">
      {me && <RoomView key={me.uid} thread={thread} me={me} opener={opener} menu={menu} onGone={onGone} />}
    </div>
  );
}
