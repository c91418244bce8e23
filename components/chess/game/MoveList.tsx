import { memo, useEffect, useMemo, useRef } from 'react';
import { tx } from '@/i18n/tx';
import { movesToSan } from '@/utils/chess/chessRules';

/** A row on phones, a table beside the board on desktops; the newest move is in view. */
export const MoveList = memo(function MoveList({ moves }: { moves: readonly string[] }) {
  // Every delivery of the game brings a new list, and replaying a long game takes its time.
  const played = moves.join(' ');
  const sans = useMemo(() => (played ? movesToSan(played.split(' ')) : []), [played]);
  const box = useRef<HTMLOListElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new move makes the list longer
  useEffect(() => {
    const list = box.current;
    list?.scrollTo({ left: list.scrollWidth, top: list.scrollHeight });
  }, [sans]);

  if (sans.length === 0)
    return (
      <p className="rounded-2xl border border-line bg-card px-4 py-3.5 text-ink-sub text-sm">
        {tx('Henüz hamle yapılmadı')}
      </p>
    );
  const pairs = Array.from({ length: Math.ceil(sans.length / 2) }, (_, pair) =>
    sans.slice(2 * pair, 2 * pair + 2),
  );
  return (
    <ol
      ref={box}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it
      tabIndex={0}
      aria-label={tx('Hamleler')}
      className="scroll-x gap-1 rounded-2xl border border-line bg-card p-2 text-sm lg:block lg:max-h-74 lg:overflow-y-auto"
    >
      {pairs.map(([white, black], pair) => (
        <li
          // biome-ignore lint/suspicious/noArrayIndexKey: moves never change their place
          key={pair}
          className="flex shrink-0 items-center gap-2 rounded-lg px-2 py-1.5 font-semibold lg:grid lg:grid-cols-[32px_1fr_1fr]"
        >
          <span className="font-normal text-ink-sub tabular-nums">{pair + 1}.</span>
          <span>{white}</span>
          {black && <span>{black}</span>}
        </li>
      ))}
    </ol>
  );
});
