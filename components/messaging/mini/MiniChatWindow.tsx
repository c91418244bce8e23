/*
 * Draws a small chat window for two people. `useMiniChat` delivers the messages and the typing
 * state and holds the open chat in a ref; `useChatText` holds the draft. Typing goes to both,
 * while sending takes the text out of the draft and puts it back if the chat refuses it. The
 * chat's code loads after the first drawing, so the window has to work while the ref is still
 * empty.
 */
import { Maximize2, SendHorizontal, X } from 'lucide-react';
import { type FormEvent, useEffect, useLayoutEffect, useRef } from 'react';
import { timeLabel } from '@/components/conversation/bubble/dayLabel';
import { useBusy } from '@/components/core/useBusy';
import { useChatText } from '@/components/messaging/chatDrafts';
import { Avatar } from '@/components/ui/Avatar';
import { IconButton } from '@/components/ui/IconButton';
import { LAYERS } from '@/components/ui/overlays/layers';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import type { ChatSide, MessageKind, ReceivedMessage } from '@/services/messaging/chatMessage';
import { type ChatPerson, directChatId } from '@/services/messaging/directChat';
import { useMiniChat } from './useMiniChat';

export type MiniChatWindowProps = {
  /** Under the id under which the signed-in account acts. */
  me: ChatPerson;
  other: ChatPerson;
  senderType: ChatSide;
  onClose: () => void;
  /** Shows the button to the inbox. */
  onExpand?: () => void;
};

/**
 * Kinds missing here, such as plain text, fall back to the message's own text in `Bubble`.
 */
const ATTACHMENTS: Partial<Record<MessageKind, string>> = {
  image: '📷 Fotoğraf',
  document: '📄 Belge',
  audio: '🎵 Ses mesajı',
  location: '📍 Konum',
};
const HEAD_BUTTON = 'text-white hover:bg-white/15 hover:text-white';

/** A text-only chat over the current page, which stays where it is. */
export function MiniChatWindow({ me, other, senderType, onClose, onExpand }: MiniChatWindowProps) {
  const { messages, isOtherTyping, chat } = useMiniChat({ ...me, side: senderType }, other);
  // The draft belongs to the pair of people, by the id of their direct chat, and not to this
  // window.
  const { draft, change } = useChatText(directChatId(me.uid, other.uid));
  const { text } = draft;
  const { busy, run } = useBusy();
  // Also governs Enter: browsers do not submit a form from a field while its submit button is
  // disabled.
  const canSend = text.trim() !== '' && !busy;
  const field = useRef<HTMLInputElement>(null);
  // The empty list limits this to the first drawing; later ones must not pull the focus back from
  // elsewhere.
  useEffect(() => field.current?.focus(), []);

  // Before the chat is open only the draft takes the words, and nobody is told of the typing.
  const write = (words: string) => {
    change({ text: words });
    chat.current?.type(words);
  };
  // Sends the trimmed text, so '  Selam! ' leaves as 'Selam!'. Blank text, or a chat that is not
  // open yet, ends it early with the draft untouched.
  const send = (event: FormEvent) => {
    event.preventDefault();
    const words = text.trim();
    // Held in a constant because the ref is emptied when the window closes or the people change,
    // and the send below runs on with the chat it began with.
    const open = chat.current;
    if (!words || !open) return;
    void run(async () => {
      // Emptied before the wait, so that what is typed during the send is a new text and is not
      // wiped when the send succeeds.
      change({ text: '' });
      try {
        await open.send(words);
      } catch {
        // The failed words go before what has been typed since: 'Orada mısın?' and 'Alo' become
        // 'Orada mısın? Alo'. With nothing typed, the filter drops the empty part and no space
        // trails. The function form is needed to see the present draft, as `text` here is still
        // the one from before the send.
        change((since) => ({ text: [words, since.text].filter(Boolean).join(' ') }));
      }
    });
  };

  return (
    <section
      lang="tr"
      aria-label={`${other.name} ile sohbet`}
      className="fixed right-4 bottom-4 flex h-115 max-h-[calc(100%-32px)] w-85 max-w-[calc(100%-32px)] flex-col overflow-hidden rounded-2xl border border-line bg-surface text-ink shadow-panel"
      style={{ zIndex: LAYERS.miniChat }}
    >
      <header className="flex items-center gap-2.5 bg-blue-600 py-2 pr-2 pl-3 text-white">
        <Avatar name={other.name} photoURL={other.photoURL} size={30} quiet />
        <div className="min-w-0 flex-1">
          <h2 className="truncate font-bold text-sm">{other.name}</h2>
          <p role="status" className="text-[11px]/3.5">
            {isOtherTyping && 'yazıyor…'}
          </p>
        </div>
        {onExpand && (
          <IconButton
            icon={Maximize2}
            label="Mesajlarda aç"
            size="sm"
            round
            className={HEAD_BUTTON}
            onClick={onExpand}
          />
        )}
        <IconButton icon={X} label="Kapat" size="sm" round className={HEAD_BUTTON} onClick={onClose} />
      </header>
      <Messages messages={messages} me={me.uid} />
      <form onSubmit={send} className="flex items-center gap-2 border-line border-t p-2.5">
        <input
          ref={field}
          value={text}
          onChange={(event) => write(event.target.value)}
          aria-label="Mesaj"
          placeholder="Mesaj yaz…"
          autoComplete="off"
          enterKeyHint="send"
          className="h-10 min-w-0 flex-1 rounded-full border border-line-strong bg-surface-alt px-4 text-ink text-sm placeholder:text-ink-sub"
        />
        <Pressable
          type="submit"
          aria-label="Gönder"
          disabled={!canSend}
          onMouseDown={(event) => event.preventDefault()} // the field keeps the focus
          className="press grid size-10 shrink-0 place-items-center rounded-full bg-blue-600 text-white hover:bg-blue-700 disabled:bg-surface-hover disabled:text-ink-muted"
        >
          <SendHorizontal aria-hidden className="size-4.5" />
        </Pressable>
      </form>
    </section>
  );
}

/**
 * Undefined messages mean that they have not come yet and show the spinner; an empty list shows
 * the invitation to write.
 */
function Messages({ messages, me }: { messages?: readonly ReceivedMessage[]; me: string }) {
  const list = useRef<HTMLDivElement>(null);
  // Filtered before the count, so a chat whose messages were all deleted for everyone looks like
  // one that has not begun.
  const shown = messages?.filter(({ deletedForEveryone }) => !deletedForEveryone);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every delivery leads to the end
  useLayoutEffect(() => {
    // Done before the browser paints, so the list does not appear at its old position first.
    // Typing draws the window again but leaves `messages` the same, so it does not scroll.
    list.current!.scrollTop = list.current!.scrollHeight;
  }, [messages]);
  return (
    <div ref={list} className="flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-contain bg-canvas p-3">
      {!shown && <Spinner label="Yükleniyor" className="m-auto size-5 text-blue-600" />}
      {shown?.length === 0 && <p className="m-auto text-ink-sub text-sm">Sohbeti başlat 👋</p>}
      <ul className="mt-auto space-y-1.5">
        {shown?.map((message) => (
          <Bubble key={message.id} message={message} isMine={message.senderId === me} />
        ))}
      </ul>
    </div>
  );
}

function Bubble({ message, isMine }: { message: ReceivedMessage; isMine: boolean }) {
  // A message without a type counts as text. The time below is left out unless `createdAt` is a
  // number.
  const { text, type = 'text', createdAt } = message;
  const look = isMine
    ? 'ml-auto rounded-br-md bg-blue-600 text-white'
    : 'rounded-bl-md border border-line bg-white dark:bg-card';
  return (
    <li
      className={`wrap-anywhere w-fit max-w-[85%] whitespace-pre-wrap rounded-2xl px-3 py-2 text-sm ${look}`}
    >
      {ATTACHMENTS[type] ?? text}
      <span className={`block text-right text-[10px]/3.5 ${isMine ? 'text-white' : 'text-ink-sub'}`}>
        {typeof createdAt === 'number' && timeLabel(createdAt)}
      </span>
    </li>
  );
}
