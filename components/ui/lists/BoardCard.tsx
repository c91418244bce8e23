/*
 * Draws one person of a board as a list item whose upper part opens the person and whose foot
 * moves them a column back or on. The card holds no state and moves nothing itself: a press only
 * hands -1 or 1 to `onMove`, and the caller supplies the titles, the busy flag and the new place.
 * A closed person loses the foot altogether but can still be opened.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Pressable } from '@/components/ui/Pressable';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';

export type BoardPerson = {
  id: string;
  name: string;
  photoURL?: string | null;
  subtitle?: string;
  /** Right behind the name: a seal. */
  mark?: ReactNode;
  /** Beneath: how the person stands. */
  note?: ReactNode;
  /** Stands out by its frame. */
  framed?: boolean;
  /** Pale, and moves no more. */
  closed?: boolean;
};

type BoardCardProps = {
  person: BoardPerson;
  /** Titles of the neighbouring columns. */
  before?: string;
  after?: string;
  /**
   * Goes to both halves at once, so a move under way in one direction also marks the other as
   * busy.
   */
  busy: boolean;
  onOpen: () => void;
  onMove: (step: -1 | 1) => void;
};

/** Who it is, and two halves that lead to the neighbouring columns. */
export function BoardCard({ person, before, after, busy, onOpen, onMove }: BoardCardProps) {
  const { id, name, photoURL, subtitle, mark, note, framed, closed } = person;
  // A missing title passes through untranslated, and that is how `Half` learns that there is no
  // column on this side. Otherwise the whole sentence, with person and column, becomes its title.
  const half = (title: string | undefined, step: -1 | 1) => (
    <Half
      title={title && tx('{name}, {column} sütununa taşı', { name, column: title })}
      step={step}
      busy={busy}
      onMove={onMove}
    />
  );
  return (
    <li
      data-card={id}
      className={`shrink-0 rounded-xl border bg-surface [contain-intrinsic-height:auto_124px] [content-visibility:auto] shadow-[0_1px_2px_rgba(15,23,42,.05)] dark:bg-surface-hover ${framed ? 'border-orange-400 lg:border-accent-line' : 'border-line'} ${closed ? 'opacity-50' : ''}`}
    >
      <div className="relative rounded-[inherit] p-3">
        <PressLayer marksInside aria-label={name} onClick={onOpen} />
        <div className="flex items-center gap-2.5">
          <Avatar name={name} photoURL={photoURL} size={36} quiet />
          <div className="min-w-0 flex-1">
            <div className="flex items-center gap-1">
              <b className="truncate font-semibold text-section">{name}</b>
              {mark}
            </div>
            {subtitle && (
              <div title={subtitle} className="truncate font-normal text-caption text-ink-sub">
                {subtitle}
              </div>
            )}
          </div>
        </div>
        {note && <div className="mt-2.5 text-caption text-ink-sub">{note}</div>}
      </div>
      {!closed && (
        <div className="grid grid-cols-2 divide-x divide-line border-line border-t">
          {half(before, -1)}
          {half(after, 1)}
        </div>
      )}
    </li>
  );
}

type HalfProps = { title?: string; step: -1 | 1; busy: boolean; onMove: (step: -1 | 1) => void };

function Half({ title, step, busy, onMove }: HalfProps) {
  const Arrow = step < 0 ? ChevronLeft : ChevronRight;
  // Only the outer lower corner is rounded, to follow the card's own `rounded-xl`.
  const place = `grid h-9 place-items-center text-ink-sub ${step < 0 ? 'rounded-bl-xl' : 'rounded-br-xl'}`;
  const arrow = <Arrow aria-hidden className="size-4" />;
  // Still fills its cell of the two-column grid, or the other half would slip to the wrong side.
  // In the first column `before` is undefined: the left arrow is pale and cannot be pressed, the
  // right one works.
  if (!title) return <span className={`${place} opacity-20`}>{arrow}</span>;
  return (
    <Pressable
      data-step={step}
      aria-label={title}
      title={title}
      busy={busy}
      onClick={() => onMove(step)}
      className={`-outline-offset-2 transition-colors duration-150 hover:bg-surface-selected hover:text-ink ${place} ${busy ? 'cursor-progress opacity-50' : ''}`}
    >
      {arrow}
    </Pressable>
  );
}
