/*
 * Turns one inbox entry into an open conversation. The entry's id becomes the thread and its names
 * become the header, and both go to `RoomView` with the rules for the reader's side. Until the
 * acting account is known the frame stays empty, while the header is already worked out with the
 * candidate's wording.
 */
import { useMemo } from 'react';
import { RoomView } from '@/components/messaging/room/RoomView';
import { ROOM_RULES } from '@/components/messaging/room/roomRules';
import type { RoomHead } from '@/components/messaging/room/useRoomHead';
import { useChatActor } from '@/components/messaging/useChatActor';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx, txk } from '@/i18n/tx';
import type { ChatSide } from '@/services/messaging/chatMessage';
import { threadOf } from '@/services/messaging/chatThread';
import { isNamed } from '@/services/messaging/directChats';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';

export type SplitRoomProps = {
  entry: InboxEntry;
  /** What the inbox can do with the chat. */
  menu: readonly MenuItem[];
  /** The chat is over for the reader. */
  onGone: () => void;
};

/** Beneath the name: of a direct chat, and of an application for a post without a title. */
const SUBTITLES: Record<ChatSide, { direct: string; nameless: string }> = {
  candidate: { direct: txk('Direkt İletişim'), nameless: 'İşveren' },
  company: { direct: txk('Direkt Mesaj'), nameless: txk('Mesajlaşma') },
};

/**
 * A direct chat without a real name keeps `name` as its title, but `other` gets an empty name so
 * that the placeholder does not travel on as somebody's name. An application shows its post's
 * title only when `words` is filled: with empty `words`, a candidate reads 'İşveren' instead.
 * Without an `otherUid` there is no `other`.
 */
function headOf({ kind, otherUid: uid, name, photoURL, title, words }: InboxEntry, side: ChatSide): RoomHead {
  const { direct, nameless } = SUBTITLES[side];
  const isNameless = kind === 'direct' && !isNamed({ uid, name });
  return {
    title: name,
    isNameless,
    subtitle: kind === 'direct' ? tx(direct) : words ? title : tx(nameless),
    isSupport: kind === 'support',
    other: uid ? { uid, name: isNameless ? '' : name, photoURL } : undefined,
  };
}

/** The open chat beside the list. */
export default function SplitRoom({ entry, menu, onGone }: SplitRoomProps) {
  const me = useChatActor();
  const side = me?.side ?? 'candidate';
  // Depends on the id alone, so a new entry object for the same chat keeps the same thread object.
  const thread = useMemo(() => threadOf(entry.id), [entry.id]);
  const head = useMemo(() => headOf(entry, side), [entry, side]);
  return (
    <div className="relative flex h-full flex-col overflow-hidden">
      {me && (
        <RoomView
          key={me.uid}
          thread={thread}
          me={me}
          rules={ROOM_RULES[side === 'company' ? 'company' : 'seafarer']}
          opener={head.other}
          head={head}
          menu={menu}
          onGone={onGone}
        />
      )}
    </div>
  );
}
