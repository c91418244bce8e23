/*
 * Draws a sideways row of company tiles, led by one that stands for all, and lets the user choose
 * among them. The row grows in steps: an unseen marker after the last tile is watched, and its
 * coming near raises `count`, which draws more tiles and moves the marker on. The choice itself is
 * held by the caller, which gets the uid, or an empty string for all, through `onChoose`.
 */
import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { Picture } from '@/components/ui/Picture';
import { ScrollRow } from '@/components/ui/ScrollRow';
import type { ActiveCompany } from '@/services/jobs/activeCompanies';
import { firstInitialsOf } from '@/utils/text/initials';

type CompanyStripProps = {
  companies: readonly ActiveCompany[];
  /** Empty for all. */
  chosen: string;
  onChoose: (companyUid: string) => void;
};

/** So many at first, and as many more whenever the end comes near: there may be thousands. */
const STEP = 50;

/**
 * `memo` spares the row a new drawing only while `companies` and `onChoose` keep their identity,
 * so callers should hand in stable ones.
 */
export const CompanyStrip = memo(function CompanyStrip({ companies, chosen, onChoose }: CompanyStripProps) {
  const [count, setCount] = useState(STEP);
  const end = useRef<HTMLElement>(null);
  // With 120 companies `count` goes 50, 100, 150; at 150 nothing is cut, the marker is no longer
  // drawn and the watching ends.
  const isCut = count < companies.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new observer reports at once
  useEffect(() => {
    // Has to come first: without a cut there is no marker, and `end.current` would be null below.
    if (!isCut) return;
    // The root is the marker's parent, so the marker must stay a direct child of the element that
    // scrolls. The margin widens it by 600 pixels to the left and right. An observer reports
    // changes only, so a marker still within the margin after one step would go unnoticed by the
    // old one; hence `count` among the dependencies.
    const observer = new IntersectionObserver(
      (entries) => entries.at(-1)!.isIntersecting && setCount((last) => last + STEP),
      { root: end.current!.parentElement, rootMargin: '0px 600px' },
    );
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [isCut, count]);
  return (
    <ScrollRow label="Şirketler" className="items-start gap-3">
      <Tile name="Tümü" isChosen={chosen === ''} onPress={() => onChoose('')}>
        <span className="text-[22px]">🏢</span>
      </Tile>
      {companies.slice(0, count).map(({ uid, name, logo }) => (
        <Tile key={uid} name={name} isChosen={chosen === uid} onPress={() => onChoose(uid)}>
          <Picture
            src={logo}
            className="h-[39px] w-auto max-w-[56px] rounded-lg bg-white object-contain"
            fallback={<Initials name={name} />}
          />
        </Tile>
      ))}
      {isCut && <i ref={end} aria-hidden className="h-13 w-px shrink-0" />}
    </ScrollRow>
  );
});

export const CompanyStripSkeleton = () => (
  <div aria-hidden className="flex h-21 gap-3 overflow-hidden py-1">
    {Array.from({ length: 14 }, (_, tile) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
      <div key={tile} className="w-18 shrink-0">
        <div className="shimmer h-13 rounded-2xl" />
        <div className="shimmer mx-2 mt-2.5 h-2.5" />
      </div>
    ))}
  </div>
);

type TileProps = { name: string; isChosen: boolean; onPress: () => void; children: ReactNode };

const Tile = ({ name, isChosen, onPress, children }: TileProps) => (
  <button
    type="button"
    aria-pressed={isChosen}
    onClick={onPress}
    className="press w-[72px] cramped:w-32 shrink-0 rounded-2xl text-center"
  >
    <span
      className={`grid h-13 place-items-center rounded-2xl bg-card ${isChosen ? 'border-2 border-blue-600 shadow-[0_0_0_4px_rgba(37,99,235,.14)]' : 'border border-line'}`}
    >
      <span className="grid h-11 w-16 place-items-center overflow-hidden rounded-xl">{children}</span>
    </span>
    <span
      className={`mt-1.5 block truncate text-[11px]/[18px] ${isChosen ? 'rounded-full bg-blue-600 px-1.5 font-bold text-white' : 'font-medium text-ink-sub'}`}
    >
      {name}
    </span>
  </button>
);

const COLORS = ['#3b82f6', '#8b5cf6', '#06b6d4', '#f59e0b', '#10b981', '#ef4444', '#ec4899', '#64748b'];

/** A company without a logo keeps its colour everywhere. */
function Initials({ name }: { name: string }) {
  // An empty name gives NaN, which becomes 0 and so the first colour. 'A' has code 65, and 65 % 8
  // = 1 picks the second. Adding or reordering colours changes those of existing companies.
  const color = COLORS[(name.charCodeAt(0) || 0) % COLORS.length];
  return (
    <span
      className="grid size-full place-items-center font-bold text-body text-white"
      style={{ backgroundColor: color }}
    >
      {firstInitialsOf(name)}
    </span>
  );
}
