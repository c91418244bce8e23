import { tx } from '@/i18n/tx';
import type { RoomLook } from './Stamp';

export type Reaction = {
  emoji: string;
  /** How many have given it, and whether the reader is one of them. */
  count: number;
  mine: boolean;
};

type ReactionsProps = {
  reactions: readonly Reaction[];
  look: RoomLook;
  /** Gives or takes back one's own; without it they can only be looked at. */
  onReact?: (emoji: string) => void;
};

/** Hang over the lower edge of a bubble. */
export const Reactions = ({ reactions, look, onReact }: ReactionsProps) => (
  <span className="relative -mt-1.5 flex flex-wrap gap-1 px-2">
    {reactions.map(({ emoji, count, mine }) => {
      const Chip = onReact ? 'button' : 'span';
      return (
        <Chip
          key={emoji}
          type={onReact && 'button'}
          aria-pressed={onReact && mine}
          title={onReact && tx(mine ? 'Tepkini geri al' : 'Sen de tepki ver')}
          onClick={onReact && (() => onReact(emoji))}
          className={`flex min-h-6.5 items-center gap-1 rounded-full border bg-card px-2 text-[13px]/none text-ink shadow-card ${mine ? 'border-blue-600 dark:border-blue-500' : 'border-slate-300/70 dark:border-neutral-700'}`}
        >
          {emoji}
          {(look === 'room' || count > 1) && (
            <b className="font-semibold text-[11px] tabular-nums">{count}</b>
          )}
        </Chip>
      );
    })}
  </span>
);
