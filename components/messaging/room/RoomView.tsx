/*
 * Opens a room for a thread and a reader, shows a substitute if the chat turns out to be missing,
 * and otherwise ties header, messages, composer and overlays together. RoomView obtains the room,
 * FoundRoom decides whether there is a chat, and OpenRoom holds the state that the parts share:
 * the chosen quote, the open menu, the overlay and the marked message. Messages come from the
 * room's store and go back through `begin`, which fixes the quote early and checks for a block
 * late.
 */
import { useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { RoomGround } from '@/components/conversation/RoomGround';
import type { ThreadHandle } from '@/components/conversation/thread/Thread';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx } from '@/i18n/tx';
import type { ChatRoom, ShownMessage } from '@/services/messaging/ChatRoom';
import type { ChatActor } from '@/services/messaging/chatActor';
import type { ChatThread } from '@/services/messaging/chatThread';
import type { ChatPerson } from '@/services/messaging/directChat';
import { mapPageOf } from '@/services/messaging/placePages';
import { openExternal } from '@/services/openExternal';
import { BLOCKED_TEXTS, type Blocked, BlockedPanel } from './BlockedPanel';
import { DropArea } from './DropArea';
import { type Overlay, RoomOverlays } from './overlays/RoomOverlays';
import { authorOf, quotedLine } from './quoteWords';
import { RoomFoot } from './RoomFoot';
import { RoomHeader } from './RoomHeader';
import type { RowDeeds } from './RoomRow';
import { RoomThread } from './RoomThread';
import type { RoomRules } from './roomRules';
import { useChatSwitches } from './useChatSwitches';
import { useOpenAttachment } from './useOpenAttachment';
import { useReadWhileSeen } from './useReadWhileSeen';
import { useRoom } from './useRoom';
import { type RoomHead, useRoomHead } from './useRoomHead';
import { type Send, useSharing } from './useSharing';

const AttachMenu = onDemand(async () => ({ default: (await import('./AttachMenu')).AttachMenu }));
const MissingChat = onDemand(async () => ({ default: (await import('./MissingChat')).MissingChat }));

const MARKED_FOR = 2500; // the way to a quoted message, and a look at it

type RoomViewProps = {
  thread: ChatThread;
  me: ChatActor;
  rules: RoomRules;
  /** What the screen before knew of the other side of a direct chat. */
  opener?: ChatPerson;
  /** Whom the chat is with, where the screen around it knows all of that. */
  head?: RoomHead;
  onBack?: () => void;
  /** In place of muting and blocking. */
  menu?: readonly MenuItem[];
  /** The chat is over for the reader. */
  onGone: () => void;
};

/** One chat with its head, its messages and everything that can be done with them. */
export function RoomView({ thread, me, ...rest }: RoomViewProps) {
  // Until `useRoom` gives a room nothing is drawn, so the components below can count on having
  // one.
  const room = useRoom(thread, me, rest.rules);
  return room && <FoundRoom room={room} {...rest} />;
}

type OpenRoomProps = Omit<RoomViewProps, 'thread' | 'me'> & { room: ChatRoom };

/**
 * Subscribes to a single boolean, so that new messages do not draw this level again. OpenRoom is
 * unmounted once the chat is missing, and its state goes with it.
 */
function FoundRoom(props: OpenRoomProps) {
  const { room, opener, onBack, onGone } = props;
  const isMissing = useSyncExternalStore(room.subscribe, () => {
    const { isMissing, isLoading, summary, messages } = room.getState();
    // Nobody has ever written, and nothing tells who the other one would be.
    const isNobody = room.thread.kind === 'direct' && !opener && summary === null && messages.length === 0;
    // Having nobody counts only after loading, or a chat would flash as missing while its first
    // messages arrive.
    return isMissing || (isNobody && !isLoading);
  });
  return isMissing ? <MissingChat onBack={onBack} onGone={onGone} /> : <OpenRoom {...props} />;
}

function OpenRoom({ room, rules, opener, head: known, onBack, menu, onGone }: OpenRoomProps) {
  const { look } = rules;
  const isBeside = look === 'inbox';
  useReadWhileSeen(room);
  const { showAlert } = useAlert();
  // React compares snapshots by identity, so `getState` has to return the same object until
  // something changes.
  const state = useSyncExternalStore(room.subscribe, room.getState);
  const { summary } = state;
  const head = useRoomHead(room, summary, opener, known);
  const thread = useRef<ThreadHandle>(null);
  const field = useRef<HTMLTextAreaElement>(null);
  const [replyTo, setReplyTo] = useState<ShownMessage | null>(null);
  const [isMenuOpen, setMenuOpen] = useState(false);
  usePreload(AttachMenu);
  const [overlay, setOverlay] = useState<Overlay | null>(null);
  const [found, setFound] = useState<string>();

  const me = room.me.uid;
  const { kind } = room.thread;
  // With `ownsItsSide`, a message from any company sender in an application chat counts as the
  // reader's own, even if a colleague wrote it. Elsewhere only the sender's uid decides.
  const isOwn = useCallback(
    ({ senderId, senderType }: ShownMessage) =>
      senderId === me || (rules.ownsItsSide === true && kind === 'application' && senderType === 'company'),
    [me, kind, rules],
  );
  // Reads the summary from the store instead of this render's `state`, because `begin` calls it
  // again later, when that state may be out of date.
  const blockedNow = () => blockedBetween(room.getState().summary?.blockedBy, me, head.other?.uid);
  const blocked = blockedNow();
  // Its writer may take it back meanwhile.
  const isGone = state.messages.some(
    ({ id, deletedForEveryone }) => deletedForEveryone && id === replyTo?.id,
  );
  const answered = isGone ? null : replyTo;

  /** What takes its time, as a file, answers what was chosen when it began: the reader goes on meanwhile. */
  const begin = (answers = rules.answersWithFiles): Send => {
    // The quote is captured now and cleared from the composer, so an upload that ends later still
    // answers the right message. If files do not answer, it stays chosen for the next text.
    const quoted = (answers && answered) || undefined;
    if (answers) setReplyTo(null);
    setMenuOpen(false);
    return (content) => {
      // Asked at the moment of sending, since a block may have come while a file was on its way. A
      // refused message gets an alert and never reaches the room.
      const blocked = blockedNow();
      if (!blocked) return room.send(content, quoted, head.other);
      void showAlert({
        type: 'warning',
        cancelText: null,
        title: tx('Mesaj Gönderilemedi'),
        message: tx(BLOCKED_TEXTS[blocked]),
      });
    };
  };
  // Plain text has no `type`, so `{ text: 'hi' }` takes the quote under any rules. Content with a
  // type takes it only where `answersWithFiles` is set.
  const send: Send = (content) => begin(rules.answersWithFiles || !content.type)(content);
  const sharing = useSharing(room, rules.files, begin);
  const switches = useChatSwitches(room, head, rules.canUnfriend, onGone);
  const { openPhoto, openPaper } = useOpenAttachment(room, !isBeside, setOverlay);

  // Each row receives this object, so a new one would draw them all again. Refs and state setters
  // keep their identity and need no place among the dependencies; the two open functions must be
  // stable for the memo to hold.
  const deeds = useMemo<RowDeeds>(
    () => ({
      isOwn,
      reply: (message) => {
        setReplyTo(message);
        field.current?.focus();
      },
      openMenu: (message) => setOverlay({ kind: 'menu', message }),
      // Scrolls to the message and marks it; the effect on `found` takes the mark away again.
      showQuoted: (id) => {
        thread.current?.showMessage(id);
        setFound(id);
      },
      openPlace: (coords) =>
        rules.places.opens === 'outside'
          ? void openExternal(mapPageOf(coords))
          : setOverlay({ kind: 'place', coords }),
      openPhoto,
      openPaper,
    }),
    [rules, isOwn, openPhoto, openPaper],
  );
  // One press of Escape closes the overlay and drops the chosen quote together. The written text
  // stays.
  useEffect(() => {
    const hear = ({ key }: KeyboardEvent) => {
      if (key !== 'Escape') return;
      setOverlay(null);
      setReplyTo(null);
    };
    window.addEventListener('keydown', hear, true); // dialogs keep the key to themselves
    return () => window.removeEventListener('keydown', hear, true);
  }, []);

  // Choosing another quote clears the running timer, so the new mark gets its full 2.5 seconds.
  useEffect(() => {
    if (!found) return;
    const timer = setTimeout(() => setFound(undefined), MARKED_FOR);
    return () => clearTimeout(timer);
  }, [found]);

  // Beside a list one goes on writing at once; a keyboard on the screen would cover what is to be read.
  useEffect(() => {
    if (isBeside && matchMedia('(pointer: fine)').matches) field.current?.focus({ preventScroll: true });
  }, [isBeside]);

  // Without `onDrop` the area ignores files dragged over it, which is the case in the inbox look
  // and during a block. A block also removes the composer, so `field.current` can be null and is
  // reached with `?.`.
  return (
    <DropArea onDrop={blocked || isBeside ? undefined : sharing.drop}>
      <RoomHeader
        head={head}
        isComing={summary === undefined}
        look={look}
        isTyping={state.isOtherTyping}
        onBack={onBack}
        menu={menu}
        {...switches}
      />
      <RoomGround icons={rules.icons}>
        <RoomThread ref={thread} {...{ room, state, rules, head, deeds, found }} uploads={sharing.uploads} />
        {blocked ? (
          <BlockedPanel blocked={blocked} onUnblock={switches.onBlock} />
        ) : (
          <RoomFoot
            ref={field}
            room={room}
            rules={rules}
            send={send}
            sendClip={sharing.sendClip}
            uploads={sharing.uploads}
            reply={
              answered && {
                author: authorOf(answered, { me, kind, name: head.title, words: rules.answered }),
                text: quotedLine(answered, rules),
              }
            }
            onCancelReply={() => setReplyTo(null)}
            isMenuOpen={isMenuOpen}
            onToggleMenu={() => setMenuOpen(!isMenuOpen)}
            menu={
              <AttachMenu
                {...{ room, rules, send }}
                onChoose={{
                  ...{ paper: sharing.pickPaper, camera: sharing.pickPhoto, photo: sharing.pickPhoto },
                  // The menu is closed by hand because `begin`, which otherwise does it, has not
                  // been called at this point: the overlay receives it for later.
                  place() {
                    setMenuOpen(false);
                    setOverlay({ kind: 'choosePlace' });
                  },
                }}
              />
            }
          />
        )}
      </RoomGround>
      <RoomOverlays
        overlay={overlay}
        onClose={() => setOverlay(null)}
        room={room}
        rules={rules}
        isOwn={isOwn}
        onReply={deeds.reply}
        begin={begin}
      />
    </DropArea>
  );
}

function blockedBetween(
  blockedBy: Record<string, boolean> | undefined,
  me: string,
  other: string | undefined,
): Blocked | undefined {
  // The reader's own block goes first. If both have blocked each other the result is 'byMe', so
  // the reader can lift their own; after that 'byOther' shows.
  if (blockedBy?.[me]) return 'byMe';
  return other && blockedBy?.[other] ? 'byOther' : undefined;
}
