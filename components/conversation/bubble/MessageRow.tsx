import { CircleMinus } from 'lucide-react';
import type { ReactNode } from 'react';
import { tx } from '@/i18n/tx';
import '../conversation.css';
import { FOCUSED_BY_ARROWS } from '../thread/messageFocus';
import { DayLine } from './DayLine';
import { Quote, type QuoteProps } from './Quote';
import { type Reaction, Reactions } from './Reactions';
import { RowActions } from './RowActions';
import type { Run } from './runs';
import { type RoomLook, Stamp, type StampProps } from './Stamp';
import { UnreadLine } from './UnreadLine';
import { useLongPress } from './useLongPress';

type MessageRowProps = Omit<StampProps, 'onBlue' | 'look'> & {
  run: Run;
  mine: boolean;
  /** Who speaks, for screen readers; others see it by side and picture. */
  author: string;
  look?: RoomLook;
  /** Texts of the lines above; none, no line. */
  day?: string;
  unread?: number;
  /** Stands beside the last message of somebody else's run. */
  avatar?: ReactNode;
  isDeleted?: boolean;
  /** The thread has just gone to it. */
  isFound?: boolean;
  quote?: QuoteProps;
  text?: string;
  /** What is sent in place of a text. Fills the bubble to its edge. */
  children?: ReactNode;
  /** The attachment's last line has room for the time at its right. */
  isLastLineFree?: boolean;
  reactions?: readonly Reaction[];
  onReact?: (emoji: string) => void;
  onReply?: () => void;
  onMenu?: () => void;
};

const LOOKS = {
  room: {
    bubble: 'max-w-[75%]',
    avatar: 'w-8',
    theirs: 'border-slate-300/70 bg-white dark:border-neutral-800 dark:bg-[#171717]',
  },
  inbox: {
    bubble: 'max-w-[85%]',
    avatar: 'w-7',
    theirs: 'border-slate-300 bg-slate-50 dark:border-neutral-800 dark:bg-neutral-900',
  },
};
const MINE = 'bg-blue-600 text-white forced-colors:outline';
/** Towards its own run a bubble has small corners. */
const cornersOf = (mine: boolean, { continues, goesOn }: Run) =>
  mine
    ? `${continues ? 'rounded-tr-md' : ''} ${goesOn ? 'rounded-br-md' : ''}`
    : `${continues ? 'rounded-tl-md' : ''} ${goesOn ? 'rounded-bl-md' : ''}`;

/** One message of a conversation between people, with the lines that begin a day or the unread ones. */
export function MessageRow(props: MessageRowProps) {
  const { run, mine, look = 'room', day, unread = 0, avatar, isDeleted, isFound, onReply, onMenu } = props;
  const isNear = day || unread > 0 || run.continues;
  return (
    <>
      {day && <DayLine>{day}</DayLine>}
      {unread > 0 && <UnreadLine count={unread} />}
      <div
        className={`group flex items-end gap-2 px-4 ${isNear ? 'pt-1' : 'pt-4'} ${mine ? 'flex-row-reverse' : ''} ${isFound ? 'found' : ''}`}
      >
        {!mine && <span className={`shrink-0 ${LOOKS[look].avatar}`}>{!run.goesOn && avatar}</span>}
        {isDeleted ? <DeletedNote /> : <Bubble {...props} />}
        {!isDeleted && (onReply || onMenu) && <RowActions onReply={onReply} onMenu={onMenu} />}
      </div>
    </>
  );
}

function Bubble({
  run,
  mine,
  author,
  look = 'room',
  quote,
  text,
  children,
  isLastLineFree,
  reactions = [],
  onReact,
  onMenu,
  time,
  status,
}: MessageRowProps) {
  const press = useLongPress(onMenu);
  const isTile = look === 'inbox' && text === undefined;
  const onBlue = mine && !isTile;
  const theirs = LOOKS[isTile ? 'room' : look].theirs;
  const stamp = time !== undefined && <Stamp time={time} status={status} onBlue={onBlue} look={look} />;
  return (
    <div className={`flex min-w-0 flex-col ${LOOKS[look].bubble} ${mine ? 'items-end' : 'items-start'}`}>
      <article
        {...press}
        {...FOCUSED_BY_ARROWS}
        className={`relative max-w-full rounded-[18px] transition-transform duration-200 pointer-coarse:select-none pointer-coarse:active:scale-[.98] pointer-coarse:active:delay-150 ${cornersOf(mine, run)} ${onBlue ? MINE : `border text-ink ${theirs}`} ${text === undefined ? 'p-1' : `px-3.5 pt-2 ${reactions.length ? 'pb-3' : 'pb-2'}`}`}
      >
        <span className="sr-only">{author}: </span>
        {quote && <Quote {...quote} onBlue={onBlue} />}
        {text === undefined ? (
          <>
            {children}
            {look === 'room' && (
              <span className={isLastLineFree ? 'absolute right-2.5 bottom-2' : 'flow-root px-1.5 pb-0.5'}>
                {stamp}
              </span>
            )}
          </>
        ) : (
          <p className="wrap-break-word flow-root whitespace-pre-line text-[15px]/[22px]">
            {text}
            {look === 'room' && stamp}
          </p>
        )}
      </article>
      {reactions.length > 0 && <Reactions reactions={reactions} look={look} onReact={onReact} />}
      {look === 'inbox' && (mine || !run.goesOn) && stamp}
    </div>
  );
}

const DeletedNote = () => (
  <p className="flex items-center gap-2 rounded-full border border-slate-400/60 border-dashed px-3.5 py-1.5 text-[13px]/5 text-slate-600 italic dark:border-neutral-700 dark:text-ink-sub">
    <CircleMinus aria-hidden className="size-4" />
    {tx('Bu mesaj silindi')}
  </p>
);
