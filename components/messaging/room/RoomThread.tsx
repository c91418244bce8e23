/*
 * Chooses between loading bubbles, the empty room and the scrolling thread, and draws a RoomRow
 * for each message in the last case. Uploads and the typing bubble sit in the thread's foot, below
 * the newest message. Whenever the messages change, the files of the latest ones are asked for
 * ahead of time.
 */
import { type Ref, useEffect } from 'react';
import { LoadingBubbles } from '@/components/conversation/bubble/LoadingBubbles';
import { runOf } from '@/components/conversation/bubble/runs';
import { TypingBubble } from '@/components/conversation/bubble/TypingBubble';
import { Thread, type ThreadHandle } from '@/components/conversation/thread/Thread';
import { tx } from '@/i18n/tx';
import type { ChatRoom, ChatRoomState } from '@/services/messaging/ChatRoom';
import { ekleriOnceHazirla } from '@/services/messaging/ekler';
import { type UploadingItem, UploadProgressBubble } from './attachment/UploadProgressBubble';
import { EmptyRoom } from './EmptyRoom';
import { lineOf } from './quoteWords';
import { INBOX_COLUMN, RoomRow, type RowDeeds } from './RoomRow';
import type { RoomRules } from './roomRules';
import type { RoomHead } from './useRoomHead';

const WINDOW = 100; // messages whose files are asked for before they are in view

type RoomThreadProps = {
  ref: Ref<ThreadHandle>;
  room: ChatRoom;
  state: ChatRoomState;
  rules: RoomRules;
  head: RoomHead;
  uploads: readonly UploadingItem[];
  deeds: RowDeeds;
  /** The quoted message to which the reader has just gone. */
  found?: string;
};

/** A chat's messages, or what stands there until there are any. */
export function RoomThread({ ref, room, state, rules, head, uploads, deeds, found }: RoomThreadProps) {
  const { messages, firstUnread, isOtherTyping } = state;
  const isBeside = rules.look === 'inbox';
  // Of 250 messages the last 100 are passed on, and of 40 all of them. The result is not awaited,
  // so drawing does not depend on it.
  useEffect(() => {
    const { kind: chatType, chatId } = room.thread;
    void ekleriOnceHazirla({ chatType, chatId }, messages.slice(-WINDOW));
  }, [room, messages]);

  // In the other modes RoomFoot shows the uploads, so here they must not count as content either.
  const shownUploads = rules.files.progress === 'bubble' ? uploads : [];
  // What waits for a line shows at once, or it would be written again.
  const isEmpty = messages.length === 0 && shownUploads.length === 0;
  // The order matters: loading is asked first, so that a chat is not called empty before its
  // messages have come. Somebody typing in an empty chat still opens the thread, since the typing
  // bubble lives in its foot.
  if (isEmpty && state.isLoading) return <LoadingBubbles />;
  if (isEmpty && !isOtherTyping) return <EmptyRoom look={rules.look} />;
  // While waiting messages already show, the first load is announced as loading older ones. The
  // unread count goes to the first unread row alone and the others get 0. At both ends a neighbour
  // is undefined.
  return (
    <Thread
      ref={ref}
      label={tx('{name} ile sohbet', { name: head.title })}
      items={messages}
      isOwn={deeds.isOwn}
      rule={rules.scroll}
      onNearStart={() => void room.loadOlder()}
      isLoadingOlder={state.isLoadingOlder || state.isLoading}
      spoken={(message) => `${head.title}: ${lineOf(message)}`}
      foot={
        <div className={`pb-3 ${isBeside ? INBOX_COLUMN : ''}`}>
          {shownUploads.map((item) => (
            <UploadProgressBubble key={item.id} item={item} />
          ))}
          {isOtherTyping && <TypingBubble withText={isBeside} />}
        </div>
      }
    >
      {(message, index) => (
        <RoomRow
          key={message.id}
          message={message}
          room={room}
          rules={rules}
          head={head}
          unread={rules.marksUnread && firstUnread?.id === message.id ? firstUnread.count : 0}
          isFound={found === message.id}
          deeds={deeds}
          {...runOf(message, messages[index - 1], messages[index + 1])}
        />
      )}
    </Thread>
  );
}
