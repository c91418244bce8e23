import { memo, useEffect, useMemo, useRef } from 'react';
import { useRowEnds } from '@/components/ui/useRowEnds';
import { tx } from '@/i18n/tx';
import { movesToSan } from '@/utils/chess/chessRules';

/** A row on phones, a table beside the board on desktops; the newest move is in view. */
export const MoveList = memo(function MoveList({ moves }: { moves: readonly string[] }) {
  // Every delivery of the game brings a new list, and replaying a long game takes its time.
  const played = moves.join(' ');
  const sans = useMemo(() => (played ? movesToSan(played.split(' ')) : []), [played]);
  return (
    <div className="rounded-2xl border border-line bg-card text-sm">
      {sans.length > 0 ? (
        <Moves sans={sans} />
      ) : (
        <p className="px-4 py-3.5 text-ink-sub">{tx('Henüz hamle yapılmadı')}</p>
      )}
    </div>
  );
});

function Moves({ sans }: { sans: readonly string[] }) {
  const box = useRef<HTMLOListElement>(null);
  const { before, after, measure } = useRowEnds(box);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new move makes the list longer
  useEffect(() => {
    const list = box.current!;
    list.scrollTo({ left: list.scrollWidth, top: list.scrollHeight });
  }, [sans]);
  const pairs = Array.from({ length: Math.ceil(sans.length / 2) }, (_, pair) =>
    sans.slice(2 * pair, 2 * pair + 2),
  );
  return (
    <ol
      ref={box}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it
      tabIndex={0}
      aria-label={tx('Hamleler')}
      onScroll={measure}
      className={`-outline-offset-2 scroll-x fade-ends gap-1 rounded-2xl p-2 lg:block lg:max-h-74 lg:overflow-y-auto ${before ? '[--before:40px]' : ''} ${after ? '[--after:40px]' : ''}`}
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
}
