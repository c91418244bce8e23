/*
 * Draws one running game as a large card: a strip that says whose turn it is, the opponent with
 * picture and details, the time left, and a pill that invites to play or to look at the board.
 * Whose turn it is picks one of two looks, and the texts follow the same flag, so colour and
 * wording cannot disagree. The clock is a component of its own that gets its value from a hook and
 * draws nothing while there is none. The click belongs to the card as a whole; the pill is a plain
 * span.
 */
import './turnDot.css';
import { ChevronRight, Clock, Swords, Trophy } from 'lucide-react';
import { playerLine } from '@/components/chess/playerLine';
import { useTimeLeft } from '@/components/chess/useTimeLeft';
import { Avatar } from '@/components/ui/Avatar';
import { Card } from '@/components/ui/Card';
import { type ChessGame, isMyTurn, opponentOf } from '@/services/chess/chessGame';
import { formatRemaining } from '@/utils/chess/turnClock';

export type GameCardProps = { game: ChessGame; myUid: string; onPress: () => void };

/**
 * In the unit of useTimeLeft, whose value is compared with it by a strict less-than: 59999 is
 * drawn in red, 60000 is not.
 */
const HURRY = 60_000;

/**
 * The trailing exclamation mark is Tailwind's important flag, which lets border and background win
 * over the classes that Card brings along. For the opponent's turn the string is empty and Card
 * keeps its own look.
 */
const LOOKS = {
  mine: {
    card: 'border-green-600! bg-green-50! dark:bg-[#0b1a10]!',
    strip: 'bg-green-700 text-white',
    pill: 'bg-green-700 text-white',
  },
  theirs: { card: '', strip: 'bg-surface-hover text-ink-sub', pill: 'bg-surface-hover' },
};

type ActiveGameCardProps = GameCardProps & {
  /** The opponent's name, where no section has a title above it. */
  heading?: 'h2' | 'h3';
};

/** The running game that needs its player first. */
export function ActiveGameCard({ game, myUid, onPress, heading: Name = 'h3' }: ActiveGameCardProps) {
  // May be missing or have no name. The label and the heading then say 'Rakip', and because they
  // use || an empty name is covered too.
  const opponent = opponentOf(game, myUid);
  const mine = isMyTurn(game, myUid);
  const look = LOOKS[mine ? 'mine' : 'theirs'];
  return (
    <Card
      padding="none"
      onClick={onPress}
      label={`${opponent?.name || 'Rakip'} ile oyun`}
      className={look.card}
    >
      <p
        className={`flex min-h-10 items-center gap-2.5 rounded-t-card px-4 py-1.5 font-bold text-[13px] ${look.strip}`}
      >
        {mine && <i aria-hidden className="turn-dot relative size-2.5 shrink-0 rounded-full bg-white" />}
        <span className="min-w-0 flex-1">{mine ? 'Sıra sende — hamleni yap' : 'Rakip düşünüyor'}</span>
        {game.type === 'tournament' && (
          <span className="flex items-center gap-1.5">
            <Trophy aria-hidden className="size-4" /> {game.roundNumber}. TUR
          </span>
        )}
      </p>
      <div className="flex items-center gap-3.5 p-4 footless:flex-wrap">
        <Avatar name={opponent?.name} photoURL={opponent?.photoURL} size={56} />
        <div className="min-w-0 flex-1 footless:basis-3/5">
          <p className="flex items-center gap-1.5 text-caption text-ink-sub">
            <Swords aria-hidden className="size-3.5" /> Rakibin
          </p>
          <Name className="mt-0.5 truncate font-bold text-h4">{opponent?.name || 'Rakip'}</Name>
          <p className="line-clamp-2 cramped:line-clamp-none text-[13px]/4.5 text-ink-sub">
            {playerLine(opponent ?? {})}
          </p>
        </div>
        <div className="flex shrink-0 flex-col items-end gap-2.5">
          <TimeLeft game={game} />
          <span
            className={`flex min-h-9 items-center gap-1 rounded-full pr-2.5 pl-3.5 font-bold text-[13px] ${look.pill}`}
          >
            {mine ? 'Oyna' : 'Tahtaya bak'} <ChevronRight aria-hidden className="size-4" />
          </span>
        </div>
      </div>
    </Card>
  );
}

function TimeLeft({ game }: { game: ChessGame }) {
  const left = useTimeLeft(game);
  // Compared with null and not by truthiness: 0 is a time like others and must still be shown, in
  // red.
  if (left === null) return null;
  return (
    <span
      className={`flex items-center gap-1.5 font-bold text-[15px] tabular-nums ${left < HURRY ? 'text-danger' : ''}`}
    >
      <Clock aria-hidden className="size-4" /> {formatRemaining(left)}
    </span>
  );
}
