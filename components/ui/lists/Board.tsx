/*
 * Lays out people as cards in columns and lets a card step to a neighbouring column. `columns`
 * alone decides where a card stands: a press ends in `onMove`, and the card changes place once the
 * parent passes new `columns`. `useArrival` is told of the step beforehand, and the text it
 * returns goes into the live region.
 */
import { User } from 'lucide-react';
import { type CSSProperties, type ReactElement, useRef, useState } from 'react';
import { BoardCard } from './BoardCard';
import type { BoardColumn } from './boardColumn';
import { useArrival } from './useArrival';

type BoardProps = {
  /** Names the board for screen readers. */
  label: string;
  columns: readonly BoardColumn[];
  /** In a column without people. */
  empty: string;
  onOpen: (id: string) => void;
  /** A card waits with its next step until the promise ends, and moves when `columns` say so. */
  onMove: (id: string, columnId: string) => unknown;
};

/** People on their way through the columns, one step at a time. A moved card keeps the focus and is announced. */
export function Board({ label, columns, empty, onOpen, onMove }: BoardProps) {
  const board = useRef<HTMLElement>(null);
  // Holds one id, so only the card moved last shows as busy.
  const [moving, setMoving] = useState<string>();
  const { arrival, awaitArrival } = useArrival(columns, board);

  // `at` is the index of the card's present column, and the column at `at + step` must exist: from
  // index 0 a step of 1 leads to index 1, while -1 would find nothing and throw.
  const move = async (id: string, at: number, step: -1 | 1) => {
    // Comes before `onMove`, since the parent may change `columns` during that call.
    awaitArrival({ id, from: columns[at]!.id, step });
    setMoving(id);
    try {
      await onMove(id, columns[at + step]!.id);
    } finally {
      // Runs after a rejection too, so a failed move does not leave the card busy.
      setMoving(undefined);
    }
  };

  // Cards in the first column get no `before` title and those in the last no `after`. The live
  // region stays in the page even while empty, because screen readers announce changes to a region
  // that is already there.
  return (
    <section
      ref={board}
      aria-label={label}
      className="-mx-5 flex h-full items-start gap-2 overflow-x-auto scroll-px-5 px-5 max-lg:[scrollbar-width:none] lg:mx-0 lg:max-h-[610px] lg:items-stretch lg:px-0"
    >
      {columns.map((column, at) => (
        <Column key={column.id} column={column} empty={empty}>
          {column.people.map((person) => (
            <BoardCard
              key={person.id}
              person={person}
              before={columns[at - 1]?.title}
              after={columns[at + 1]?.title}
              busy={person.id === moving}
              onOpen={() => onOpen(person.id)}
              onMove={(step) => void move(person.id, at, step)}
            />
          ))}
        </Column>
      ))}
      <p aria-live="polite" className="sr-only">
        {arrival}
      </p>
    </section>
  );
}

/**
 * `children` has to be an array: its length gives the count in the heading and decides between the
 * list and the empty text.
 */
type ColumnProps = { column: BoardColumn; empty: string; children: readonly ReactElement[] };

function Column({ column: { title, dot, color, bg, darkBg }, empty, children }: ColumnProps) {
  // Custom properties let the classes choose a tint by width and theme, which an inline background
  // could not do. The cast is needed because `CSSProperties` does not know these names.
  const colors = { '--tone': color, '--tint': bg, '--dark-tint': darkBg } as CSSProperties;
  return (
    <section
      aria-label={`${title}, ${children.length}`}
      style={colors}
      className="flex min-h-40 w-[230px] shrink-0 flex-col rounded-2xl border border-transparent p-2.5 max-lg:bg-(--tint) lg:w-auto lg:min-w-[236px] lg:max-w-[420px] lg:flex-1 lg:border-line lg:bg-surface-alt dark:max-lg:bg-(--dark-tint)"
    >
      <h3 className="mb-2.5 flex items-center gap-2 px-1.5 pt-1 text-section">
        <i className="size-2 shrink-0 rounded-full" style={{ backgroundColor: dot }} />
        <span className="max-lg:text-[color-mix(in_srgb,var(--tone)_60%,var(--ink))] max-lg:uppercase">
          {title}
        </span>
        <span className="ml-auto grid min-h-5.5 min-w-5.5 place-items-center rounded-full border border-line bg-surface px-1.5 font-semibold text-[11.5px] text-ink-sub tabular-nums">
          {children.length}
        </span>
      </h3>
      {children.length > 0 ? (
        <ul className="-m-1 flex max-h-120 flex-col gap-2 overflow-y-auto p-1 lg:max-h-140">{children}</ul>
      ) : (
        <p className="grid flex-1 content-center justify-items-center gap-2 py-8 text-caption text-ink-sub">
          <User aria-hidden strokeWidth={1.5} className="size-7" />
          {empty}
        </p>
      )}
    </section>
  );
}
