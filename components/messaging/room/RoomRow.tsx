/*
 * Translates a stored message into the props of MessageRow: whose it is, its delivery state, its
 * quote, its reactions and its attachment. `attachmentOf` first decides whether the message really
 * carries what its type claims, and `Attachment` then relies on that when it picks the tile,
 * player or picture. What the reader does with a row goes out through `deeds`, apart from
 * reactions, which go straight to the room. The row is memoized, so its props should keep their
 * identity from one render to the next.
 */
import { Building2, User } from 'lucide-react';
import { memo, type ReactNode, useState } from 'react';
import { dayLabel, timeLabel } from '@/components/conversation/bubble/dayLabel';
import { MessageRow } from '@/components/conversation/bubble/MessageRow';
import type { Run } from '@/components/conversation/bubble/runs';
import { VoicePlayer } from '@/components/conversation/voice/VoicePlayer';
import { GroupedChatAvatar } from '@/components/messaging/inbox/GroupedChatAvatar';
import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import type { ChatMessage } from '@/services/messaging/chatMessage';
import { ekGosterimAdresi } from '@/services/messaging/ekler';
import { TAKEN_BACK } from '@/utils/messaging/messagePreview';
import { AttachmentImage } from './attachment/AttachmentImage';
import { PaperTile } from './attachment/PaperTile';
import { PlaceTile } from './attachment/PlaceTile';
import { authorOf, quotedLine } from './quoteWords';
import type { RoomRules } from './roomRules';
import type { RoomHead } from './useRoomHead';

/** Beside an inbox messages and composer share one column. */
export const INBOX_COLUMN = 'mx-auto w-full max-w-[820px]';

/** What can be done with a message; the same object as long as the room is open, so that no row is drawn anew. */
export type RowDeeds = {
  reply: (message: ShownMessage) => void;
  openMenu: (message: ShownMessage) => void;
  showQuoted: (id: string) => void;
  openPhoto: (message: ShownMessage) => Promise<void>;
  openPaper: (message: ShownMessage) => Promise<void>;
  isOwn: (message: ShownMessage) => boolean;
  openPlace: (coords: NonNullable<ChatMessage['coords']>) => void;
};

/**
 * The fields of `Run` arrive as single props. Passed as one object, they would be new at each
 * render and `memo` would draw the row again.
 */
type RoomRowProps = Run & {
  message: ShownMessage;
  room: ChatRoom;
  rules: RoomRules;
  head: RoomHead;
  unread: number;
  isFound: boolean;
  deeds: RowDeeds;
};

/** `MessageRow` with what a stored message says. */
export const RoomRow = memo(function RoomRow({
  message,
  room,
  rules,
  head,
  unread,
  isFound,
  deeds,
  ...run
}: RoomRowProps) {
  const me = room.me.uid;
  const { look } = rules;
  const mine = deeds.isOwn(message);
  const { id, createdAt, replyTo, pending } = message;
  const otherUid = head.other?.uid;
  // Only a stored `true` counts as read. Where the other side is unknown nobody can be looked up,
  // so the message does not count as read.
  const hasRead = otherUid !== undefined && message.readBy?.[otherUid] === true;
  // Pending goes before read, so a message that is still on its way never looks delivered.
  const status = pending ? 'pending' : hasRead ? 'read' : 'sent';
  const attachment = attachmentOf(message);
  const names = { me, kind: room.thread.kind, name: head.title, words: rules.quoted };
  // An attachment takes the place of the text, so the text is held back when there is one. The
  // status shows on the reader's own messages only, and there only if the message is pending or
  // the other side is known. A quote without text is worded as taken back.
  const row = (
    <MessageRow
      look={look}
      run={run}
      mine={mine}
      author={mine ? tx('Sen') : head.title}
      day={run.startsDay ? dayLabel(createdAt, look === 'room') : ''}
      unread={unread}
      avatar={
        !mine &&
        (look === 'inbox' ? (
          <GroupedChatAvatar
            name={head.title}
            photoURL={head.other?.photoURL}
            isSupport={head.isSupport}
            size={28}
          />
        ) : (
          <SmallAvatar head={head} isCompany={message.senderType === 'company'} />
        ))
      }
      isDeleted={message.deletedForEveryone}
      isFound={isFound}
      quote={
        replyTo && {
          author: authorOf(replyTo, names),
          text: replyTo.text ? quotedLine(replyTo, rules) : tx(TAKEN_BACK),
          onPress: () => deeds.showQuoted(replyTo.messageId),
        }
      }
      text={attachment ? undefined : message.text}
      isLastLineFree={attachment === 'audio' || (attachment === 'location' && !mine)}
      time={createdAt ? timeLabel(createdAt) : undefined}
      status={mine && (pending || otherUid) ? status : undefined}
      reactions={Object.entries(message.reactions ?? {}).flatMap(([emoji, people]) => {
        // Reactions are stored as people under each emoji. Two uids under one emoji give a count
        // of 2, and an emoji whose last person has gone gives no entry at all.
        const count = Object.keys(people).length;
        return count ? { emoji, count, mine: people[me] === true } : [];
      })}
      onReact={look === 'room' ? (emoji) => room.react(id, emoji) : undefined}
      onReply={() => deeds.reply(message)}
      onMenu={() => deeds.openMenu(message)}
    >
      {attachment && <Attachment kind={attachment} {...{ message, room, rules, deeds, mine }} />}
    </MessageRow>
  );
  // The room look uses the full width; the inbox look needs the wrapper to line up with the
  // composer.
  return look === 'room' ? row : <div className={INBOX_COLUMN}>{row}</div>;
});

type AttachmentKind = 'image' | 'document' | 'audio' | 'location';

/** None for a text, and for a kind that has lost what it carried: the other side may have written anything. */
function attachmentOf({ type, coords, documentData, imageUrl }: ShownMessage): AttachmentKind | undefined {
  // `Number.isFinite` turns away missing values, NaN and numbers written as strings, yet lets 0
  // through, so a place on the equator counts. A location that fails here ends as undefined and is
  // shown by its text.
  if (type === 'location' && Number.isFinite(coords?.lat) && Number.isFinite(coords?.lng)) return type;
  if (type === 'document' && documentData) return type;
  if (type === 'image' && (documentData || imageUrl)) return type;
  // Audio passes without a look at its content, because the player asks for the address through a
  // function of its own.
  return type === 'audio' ? type : undefined;
}

type AttachmentProps = {
  kind: AttachmentKind;
  message: ShownMessage;
  room: ChatRoom;
  rules: RoomRules;
  deeds: RowDeeds;
  mine: boolean;
};

/**
 * Goes through the kinds one by one, and what is left at the end is a document. The hook stands
 * before the first return because hooks must run in the same order at each render.
 */
function Attachment({ kind, message, room, rules, deeds, mine }: AttachmentProps): ReactNode {
  const [isOpening, setOpening] = useState(false);
  const chat = { chatType: room.thread.kind, chatId: room.thread.chatId };
  const { look } = rules;
  const onBlue = mine && look === 'room';
  // The `!` on the coordinates, and the one on `documentData` below, hold only because
  // `attachmentOf` has checked these fields. A looser check there would break the tiles here.
  if (kind === 'location')
    return (
      <PlaceTile
        look={look}
        name={message.text}
        coords={message.coords!}
        onPress={() => deeds.openPlace(message.coords!)}
      />
    );
  if (kind === 'image')
    return (
      <AttachmentImage sohbet={chat} mesaj={message} look={look} onPress={() => deeds.openPhoto(message)} />
    );
  if (kind === 'audio')
    return (
      <VoicePlayer
        id={message.id}
        seconds={message.audioDuration}
        findAddress={() => ekGosterimAdresi(chat, message)}
        bars={rules.voiceBars(message.id)}
        onBlue={onBlue}
      />
    );
  // The tile is marked as opening until the promise of `openPaper` resolves.
  const open = async () => {
    setOpening(true);
    await deeds.openPaper(message);
    setOpening(false);
  };
  return (
    <PaperTile
      name={message.documentData!.name || tx('Belge')}
      onBlue={onBlue}
      isOpening={isOpening}
      onPress={open}
    />
  );
}

type SmallAvatarProps = { head: RoomHead; isCompany: boolean };

/**
 * Support goes before company where both hold, in the colours as in the choice of glyph. The glyph
 * is the fallback for the picture.
 */
function SmallAvatar({ head: { isSupport, other }, isCompany }: SmallAvatarProps) {
  const Glyph = isSupport || isCompany ? Building2 : User;
  const look = isSupport
    ? 'bg-blue-900 text-white'
    : isCompany
      ? 'bg-blue-100 text-blue-700 dark:bg-blue-500/20 dark:text-blue-300'
      : 'bg-slate-300 text-slate-600 dark:bg-neutral-800 dark:text-slate-300';
  return (
    <span aria-hidden className={`grid size-8 place-items-center overflow-hidden rounded-full ${look}`}>
      <Picture
        src={other?.photoURL}
        className="size-full bg-white object-cover"
        fallback={<Glyph className="size-4" />}
      />
    </span>
  );
}
