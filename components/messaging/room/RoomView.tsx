import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { LoadingBubbles } from '@/components/conversation/bubble/LoadingBubbles';
import { runOf } from '@/components/conversation/bubble/runs';
import { TypingBubble } from '@/components/conversation/bubble/TypingBubble';
import { RoomGround } from '@/components/conversation/RoomGround';
import { Thread, type ThreadHandle } from '@/components/conversation/thread/Thread';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthData } from '@/components/core/useAuth';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx } from '@/i18n/tx';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import type { ChatActor } from '@/services/messaging/chatActor';
import type { ChatThread } from '@/services/messaging/chatThread';
import type { ChatPerson } from '@/services/messaging/directChat';
import { ekleriOnceHazirla } from '@/services/messaging/ekler';
import { MESSAGE_PREVIEWS } from '@/services/messaging/messagePreview';
import type { MessageContent } from '@/services/messaging/sendChatMessage';
import { AttachMenu } from './AttachMenu';
import { UploadProgressBubble } from './attachment/UploadProgressBubble';
import { BLOCKED_TEXTS, type Blocked, BlockedPanel } from './BlockedPanel';
import { DropArea } from './DropArea';
import { EmptyRoom } from './EmptyRoom';
import { type Overlay, RoomOverlays } from './overlays/RoomOverlays';
import { paperMessage, profilePapers } from './profilePapers';
import { lineOf } from './quoteWords';
import { RoomFoot } from './RoomFoot';
import { RoomHeader } from './RoomHeader';
import { RoomRow, type RowDeeds } from './RoomRow';
import { useChatSwitches } from './useChatSwitches';
import { useOpenAttachment } from './useOpenAttachment';
import { useReadWhileSeen } from './useReadWhileSeen';
import { useRoom } from './useRoom';
import { useRoomHead } from './useRoomHead';
import { useSharing } from './useSharing';

const WINDOW = 100; // messages whose files are asked for before they are in view
const OPTIONS = { preview: MESSAGE_PREVIEWS.full, typingDelay: 300 };

type RoomViewProps = {
  thread: ChatThread;
  me: ChatActor;
  /** What the screen before knew of the other side of a direct chat. */
  opener?: ChatPerson;
  /** Without it the room stands beside an inbox, where messages count as read only while somebody looks at them. */
  onBack?: () => void;
  /** In place of muting and blocking. */
  menu?: readonly MenuItem[];
  /** The chat is over for the reader. */
  onGone: () => void;
};

/** One chat with its head, its messages and everything that can be done with them. */
export function RoomView({ thread, me, ...rest }: RoomViewProps) {
  const room = useRoom(thread, me, OPTIONS);
  return room && <OpenRoom room={room} {...rest} />;
}

type OpenRoomProps = Omit<RoomViewProps, 'thread' | 'me'> & { room: ChatRoom };

function OpenRoom({ room, opener, onBack, menu, onGone }: OpenRoomProps) {
  useReadWhileSeen(room, !onBack);
  const { showAlert } = useAlert();
  const { userData } = useAuthData();
  const state = useSyncExternalStore(room.subscribe, room.getState);
  const { messages, summary, firstUnread } = state;
  const head = useRoomHead(room, summary, opener);
  const thread = useRef<ThreadHandle>(null);
  const field = useRef<HTMLTextAreaElement>(null);
  const [replyTo, setReplyTo] = useState<ShownMessage | null>(null);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [overlay, setOverlay] = useState<Overlay | null>(null);

  const me = room.me.uid;
  const blocked: Blocked | undefined = summary?.blockedBy?.[me]
    ? 'byMe'
    : head.other && summary?.blockedBy?.[head.other.uid]
      ? 'byOther'
      : undefined;

  const send = (content: MessageContent) => {
    if (blocked)
      return void showAlert({
        type: 'warning',
        title: tx('Mesaj Gönderilemedi'),
        message: tx(BLOCKED_TEXTS[blocked]),
      });
    room.send(content, replyTo ?? undefined, head.other);
    setReplyTo(null);
    setMenuOpen(false);
  };
  const sharing = useSharing(room, send, () => setMenuOpen(false));
  const switches = useChatSwitches(room, head, onGone);
  const { openPhoto, openPaper } = useOpenAttachment(room, setOverlay);

  const papers = useMemo(
    () => (room.thread.kind === 'application' ? profilePapers(userData?.documents) : []),
    [room, userData?.documents],
  );
  const deeds = useMemo<RowDeeds>(
    () => ({
      reply: (message) => {
        setReplyTo(message);
        field.current?.focus();
      },
      openMenu: (message) => setOverlay({ kind: 'menu', message }),
      showQuoted: (id) => thread.current?.showMessage(id),
      openPlace: (coords) => setOverlay({ kind: 'place', coords }),
      openPhoto,
      openPaper,
    }),
    [openPhoto, openPaper],
  );
  useEffect(() => {
    const hear = ({ key }: KeyboardEvent) => {
      if (key !== 'Escape') return;
      setOverlay(null);
      setReplyTo(null);
    };
    window.addEventListener('keydown', hear, true); // dialogs keep the key to themselves
    return () => window.removeEventListener('keydown', hear, true);
  }, []);

  useEffect(() => {
    const { kind: chatType, chatId } = room.thread;
    void ekleriOnceHazirla({ chatType, chatId }, messages.slice(-WINDOW));
  }, [room, messages]);

  const foot = (
    <div className="pb-3">
      {sharing.uploads.map((item) => (
        <UploadProgressBubble key={item.id} item={item} />
      ))}
      {state.isOtherTyping && <TypingBubble />}
    </div>
  );
  const isEmpty = messages.length === 0 && sharing.uploads.length === 0 && !state.isOtherTyping;
  return (
    <DropArea onDrop={blocked ? undefined : sharing.drop}>
      <RoomHeader head={head} isTyping={state.isOtherTyping} onBack={onBack} menu={menu} {...switches} />
      <RoomGround>
        {state.isLoading ? (
          <LoadingBubbles />
        ) : isEmpty ? (
          <EmptyRoom />
        ) : (
          <Thread
            ref={thread}
            label={tx('{name} ile sohbet', { name: head.title })}
            items={messages}
            isOwn={({ senderId }) => senderId === me}
            onNearStart={() => void room.loadOlder()}
            isLoadingOlder={state.isLoadingOlder}
            spoken={(message) => `${head.title}: ${lineOf(message)}`}
            foot={foot}
          >
            {(message, index) => (
              <RoomRow
                key={message.id}
                message={message}
                room={room}
                head={head}
                unread={firstUnread?.id === message.id ? firstUnread.count : 0}
                deeds={deeds}
                {...runOf(message, messages[index - 1], messages[index + 1])}
              />
            )}
          </Thread>
        )}
        {blocked ? (
          <BlockedPanel blocked={blocked} onUnblock={switches.onBlock} />
        ) : (
          <RoomFoot
            ref={field}
            room={room}
            send={send}
            sendClip={sharing.sendClip}
            replyTo={replyTo}
            onCancelReply={() => setReplyTo(null)}
            onToggleMenu={() => setMenuOpen(!isMenuOpen)}
            menu={
              isMenuOpen && (
                <AttachMenu
                  onPaper={sharing.pickPaper}
                  onPhoto={sharing.pickPhoto}
                  onPlace={() => {
                    setMenuOpen(false);
                    setOverlay({ kind: 'choosePlace' });
                  }}
                  papers={papers}
                  onProfilePaper={(paper) => {
                    const content = paperMessage(paper, room.me.uploaderUid);
                    if (content) send(content);
                    else
                      void showAlert({
                        type: 'error',
                        title: tx('Belge Hatası'),
                        message: tx('Bu belgenin geçerli bir dosyası bulunamadı.'),
                      });
                  }}
                />
              )
            }
          />
        )}
      </RoomGround>
      <RoomOverlays
        overlay={overlay}
        onClose={() => setOverlay(null)}
        room={room}
        onReply={deeds.reply}
        send={send}
      />
    </DropArea>
  );
}
