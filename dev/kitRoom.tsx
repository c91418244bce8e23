/*
 * Shows a working chat room in two looks, next to a long thread and the loading state. Each room
 * keeps its own messages, draft, reply and pending files, so what happens in one doesn't appear in
 * the other. Typed messages, voice clips and the test button all go through one function that
 * appends to the message list, and the thread is drawn again from that list. Picked files first
 * pass through a simulated upload and wait above the text field until the message is sent.
 */
import { FileText, Paperclip } from 'lucide-react';
import { useRef, useState } from 'react';
import { dayLabel, timeLabel } from '@/components/conversation/bubble/dayLabel';
import { LoadingBubbles } from '@/components/conversation/bubble/LoadingBubbles';
import { MessageRow } from '@/components/conversation/bubble/MessageRow';
import { runOf } from '@/components/conversation/bubble/runs';
import type { RoomLook } from '@/components/conversation/bubble/Stamp';
import { TypingBubble } from '@/components/conversation/bubble/TypingBubble';
import PendingFiles from '@/components/conversation/composer/PendingFiles';
import { ReplyBar } from '@/components/conversation/composer/ReplyBar';
import { usePendingFiles } from '@/components/conversation/composer/usePendingFiles';
import { VoiceComposer } from '@/components/conversation/composer/VoiceComposer';
import { RoomGround } from '@/components/conversation/RoomGround';
import { Thread, type ThreadHandle } from '@/components/conversation/thread/Thread';
import type { VoiceClip } from '@/components/conversation/voice/useVoiceRecorder';
import { VoicePlayer } from '@/components/conversation/voice/VoicePlayer';
import { Avatar } from '@/components/ui/Avatar';
import { Button } from '@/components/ui/Button';
import { IconButton } from '@/components/ui/IconButton';
import { toWebp } from '@/services/pictures/toWebp';
import { LongThread } from './longThread';
import selin from './pictures/selin.svg';
import { type RoomMessage, SAMPLE_MESSAGES } from './roomMessages';
import { Sample } from './Sample';
import { tone } from './tone';

/** Conversations between people. */
export const KitRoom = () => (
  <Sample title="Sohbet odası" className="grid items-start gap-6 lg:grid-cols-2">
    <Room look="room" />
    <Room look="inbox" />
    <LongThread />
    <RoomGround className="h-150 overflow-hidden rounded-3xl">
      <LoadingBubbles />
    </RoomGround>
  </Sample>
);

/**
 * The look changes more than colours: 'inbox' limits the text to 1000 characters, puts the paper
 * clip before the field and passes no onReact, while 'room' floats the composer and has no limit.
 */
function Room({ look }: { look: RoomLook }) {
  const isInbox = look === 'inbox';
  // Gives access to showMessage, which a pressed quote uses to go to the message it answers.
  const thread = useRef<ThreadHandle>(null);
  const [messages, setMessages] = useState<readonly RoomMessage[]>(SAMPLE_MESSAGES);
  const [text, setText] = useState('');
  const [clips, setClips] = useState<readonly VoiceClip[]>([]);
  // The message being answered, or undefined when the next one is no reply. It also decides
  // whether the ReplyBar is shown.
  const [answered, setAnswered] = useState<RoomMessage>();
  const [isTyping, setTyping] = useState(true);
  // Picked files go through slowUpload, so progress, failure and retry can be tried without a
  // server.
  const files = usePendingFiles(slowUpload);

  // The given fields are spread last, so they override the defaults: the test button sets another
  // senderId, and a voice clip brings its own id. The id counts from the current list, so 12
  // messages give m13. The updater form reads the newest list even when several calls come before
  // a render.
  const add = (message: Partial<RoomMessage>) =>
    setMessages((all) => [
      ...all,
      { id: `m${all.length + 1}`, senderId: 'ada', createdAt: Date.now(), status: 'sent', ...message },
    ]);
  // Typed text comes first; only if trimming leaves nothing do the file names stand in, so a.pdf
  // and b.png give "📎 a.pdf, b.png". Afterwards draft, reply and files are cleared together, so
  // nothing carries over into the next message.
  const send = () => {
    // Copies the id and text of the answered message; a message without text, such as a voice
    // clip, is quoted as an empty string.
    const replyTo = answered && { id: answered.id, text: answered.text ?? '' };
    add({ text: text.trim() || `📎 ${files.files.map(({ file }) => file.name).join(', ')}`, replyTo });
    setText('');
    setAnswered(undefined);
    files.clear();
  };
  // Rebuilds only the message with this id; the others keep their identity.
  const react = (id: string, emoji: string) =>
    setMessages((all) => all.map((one) => (one.id === id ? toggled(one, emoji) : one)));

  // The FileList is spread into an array before the first await, so Clip may reset its input right
  // after the call. A null list counts as empty. Images are converted to at most 1200 wide, other
  // files pass unchanged, and Promise.all keeps the picked order. If one conversion rejects,
  // nothing from that pick is added.
  const pick = async (list: FileList | null) => {
    const picked = await Promise.all(
      [...(list ?? [])].map((file) =>
        file.type.startsWith('image/') ? toWebp(file, { maxWidth: 1200, quality: 0.78 }) : file,
      ),
    );
    await files.add(picked);
  };
  return (
    <div className="grid gap-3">
      <div className="flex h-180 flex-col overflow-hidden rounded-3xl border border-line">
        <RoomGround icons={isInbox ? 24 : 80}>
          <Thread
            ref={thread}
            label="Poyraz Kapısı ile sohbet"
            items={messages}
            isOwn={({ senderId }) => senderId === 'ada'}
            spoken={(message) => `Poyraz Kapısı: ${message.text}`}
            foot={<div className="pb-4">{isTyping && <TypingBubble withText={isInbox} />}</div>}
          >
            {(message, index) => {
              const mine = message.senderId === 'ada';
              // The neighbours decide where a run of messages starts and ends. For the first and
              // last message one of them is undefined, which runOf has to accept. The day label is
              // filled only where run.startsDay is set.
              const run = runOf(message, messages[index - 1], messages[index + 1]);
              const { replyTo, voice } = message;
              // The player id carries the look because both rooms start from the same samples: one
              // clip becomes "room-…" in one and "inbox-…" in the other. onMenu toggles 👍 in both
              // looks, also where onReact is left out.
              return (
                <MessageRow
                  key={message.id}
                  look={look}
                  run={run}
                  mine={mine}
                  author={mine ? 'Sen' : 'Poyraz Kapısı'}
                  day={run.startsDay ? dayLabel(message.createdAt) : ''}
                  unread={message.id === 'm7' && !isInbox ? 2 : 0}
                  avatar={<Avatar name="Poyraz" photoURL={selin} size={isInbox ? 28 : 32} />}
                  isDeleted={message.isDeleted}
                  quote={
                    replyTo && {
                      author: 'Şirket',
                      text: replyTo.text,
                      // The assertion holds because a quote can be pressed only once the thread is
                      // mounted and the ref is set.
                      onPress: () => thread.current!.showMessage(replyTo.id),
                    }
                  }
                  text={message.text}
                  isLastLineFree={Boolean(voice)}
                  time={timeLabel(message.createdAt)}
                  status={mine ? message.status : undefined}
                  reactions={message.reactions}
                  onReact={isInbox ? undefined : (emoji) => react(message.id, emoji)}
                  onReply={() => setAnswered(message)}
                  onMenu={() => react(message.id, '👍')}
                >
                  {voice && (
                    <VoicePlayer
                      id={`${look}-${message.id}`}
                      seconds={voice}
                      findAddress={async () => tone(voice)}
                      onBlue={mine && !isInbox}
                    />
                  )}
                  {message.file && <File name={message.file} onBlue={mine && !isInbox} />}
                </MessageRow>
              );
            }}
          </Thread>
          <footer className={isInbox ? 'border-line border-t bg-surface p-4' : 'z-10 px-3 pt-2 pb-3'}>
            <VoiceComposer
              look={isInbox ? 'bar' : 'floating'}
              label="Mesaj"
              placeholder="Mesaj yazın..."
              maxLength={isInbox ? 1000 : undefined}
              text={text}
              onText={setText}
              onSend={send}
              hasFiles={files.files.length > 0}
              above={
                <>
                  {answered && (
                    <ReplyBar
                      author="Şirket"
                      text={answered.text ?? ''}
                      onCancel={() => setAnswered(undefined)}
                    />
                  )}
                  <PendingFiles files={files.files} onRemove={files.remove} onRetry={files.retry} />
                </>
              }
              before={isInbox && <Clip onPick={pick} />}
              trail={!isInbox && <Clip onPick={pick} />}
              voice={{
                clips,
                onClips: setClips,
                // Only the length of the recording is kept; the player later gets its sound from
                // tone(voice). The file name replaces the default id. It resolves to true at once,
                // since nothing is uploaded here.
                onSend: async ({ file, seconds }) => {
                  add({ voice: seconds, file: undefined, text: undefined, id: file.name });
                  return true;
                },
                // The notice appears as one's own message, because add fills in 'ada' as the
                // sender.
                onRefused: () => add({ text: 'Mikrofon izni yok.' }),
              }}
            />
          </footer>
        </RoomGround>
      </div>
      <div className="flex flex-wrap gap-2">
        <Button
          size="sm"
          tone="plain"
          onClick={() => add({ senderId: 'poyraz', text: 'Yeni bir mesaj geldi.' })}
        >
          Mesaj gelsin
        </Button>
        <Button size="sm" tone="plain" onClick={() => setTyping(!isTyping)}>
          Yazıyor
        </Button>
      </div>
    </div>
  );
}

/**
 * The file input is hidden and the icon button clicks it, so the browser's file dialog opens from
 * a button in the kit's own style.
 */
const Clip = ({ onPick }: { onPick: (files: FileList | null) => void }) => {
  const input = useRef<HTMLInputElement>(null);
  return (
    <>
      <input
        ref={input}
        type="file"
        multiple
        hidden
        onChange={({ target }) => {
          onPick(target.files);
          // Without this reset, picking the same file twice in a row would fire no change event.
          // It must come after onPick, which still needs the files.
          target.value = '';
        }}
      />
      <IconButton
        icon={Paperclip}
        label="Paylaş"
        round
        className="m-px"
        onClick={() => input.current!.click()}
      />
    </>
  );
};

/**
 * This constant hides the browser's File constructor within the module, but only as a value: the
 * type File in slowUpload still means the browser's file.
 */
const File = ({ name, onBlue }: { name: string; onBlue: boolean }) => (
  <span className="flex w-[220px] items-center gap-3 p-1.5">
    <span
      className={`grid size-10 shrink-0 place-items-center rounded-xl ${onBlue ? 'bg-white/18 text-white' : 'bg-blue-100/80 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300'}`}
    >
      <FileText aria-hidden className="size-5" />
    </span>
    <span className="wrap-break-word line-clamp-2 min-w-0 font-semibold text-[13.5px]/[18px]">{name}</span>
  </span>
);

/**
 * Adds or takes back one's own reaction and returns a new message, leaving the old one untouched.
 */
function toggled(message: RoomMessage, emoji: string): RoomMessage {
  // An emoji nobody has used yet starts at count 0 and not mine, so the next step makes it 1 and
  // mine.
  const given = message.reactions?.find((one) => one.emoji === emoji) ?? { emoji, count: 0, mine: false };
  // With count 2 and not mine, a press gives 3 and mine; a second press gives 2 and not mine
  // again.
  const now = { emoji, mine: !given.mine, count: given.count + (given.mine ? -1 : 1) };
  const others = message.reactions?.filter((one) => one.emoji !== emoji) ?? [];
  // A count of 0 removes the emoji. Otherwise the toggled one goes to the end, so reactions can
  // change places.
  return { ...message, reactions: now.count ? [...others, now] : others };
}

/** Fails for names with "hata", so that this can be seen too. */
async function slowUpload(file: File, onProgress: (percent: number) => void) {
  // Eleven steps of 200 ms, from 0 to 100 percent, take about 2.2 seconds.
  for (let percent = 0; percent <= 100; percent += 10) {
    await new Promise((later) => setTimeout(later, 200));
    // Throws before reporting 60, so the last progress seen is 50, about 1.4 seconds in.
    if (percent === 60 && file.name.includes('hata')) throw new Error('refused');
    onProgress(percent);
  }
  return file.name;
}
