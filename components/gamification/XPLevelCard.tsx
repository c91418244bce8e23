/*
 * Shows a level with its name, the points still missing and a bar towards the next one. The level
 * number picks the colour and the following record, while the bar is worked out from the points.
 * On the highest level there is no following record, and the goal gives way to a MAX pill.
 */
import { ChevronRight, Star, Zap } from 'lucide-react';
import type { CSSProperties } from 'react';
import { springTransition } from '@/components/ui/motion/spring';
import { readableOn } from '@/components/ui/theme/readableOn';
import { getLevelProgressPercent, LEVELS, levelOfNumber } from '@/utils/gamification/levels';

/**
 * level and totalXP are not checked against each other: the first gives colour and names, the
 * second the bar. The caller has to pass values that belong together.
 */
type XPLevelCardProps = { totalXP: number; level: number; levelName: string; xpToNextLevel: number };

/**
 * Colours just the pill; ring and bar keep the colour of the level.
 */
const MAX_COLOR = '#f59e0b';
/**
 * Moves the fill from zero width when it first appears, and from the old share to the new one when
 * points are added.
 */
const SLIDE = springTransition('width', { stiffness: 20, damping: 8 });
/** From this percent on the fill has room for its label. */
const ROOM_INSIDE = 20;

/**
 * Turkish grouping sets a point between thousands: 1250 becomes 1.250.
 */
const grouped = (value: number) => value.toLocaleString('tr-TR');

/** How far the present level has come. */
export function XPLevelCard({ totalXP, level, levelName, xpToNextLevel }: XPLevelCardProps) {
  const { color } = levelOfNumber(level);
  // Found by its number, not by its place in the list. Undefined means that no higher level
  // exists, and four parts of the card depend on that: the pill's colour, its icon and text, the
  // next name and the goal.
  const next = LEVELS.find((record) => record.level === level + 1);
  const pillColor = next ? color : MAX_COLOR;
  const PillIcon = next ? Zap : Star;
  return (
    <section style={{ '--level': color } as CSSProperties}>
      <div className="flex items-center gap-3.5 cramped:flex-wrap">
        <span className="grid size-14 shrink-0 place-items-center rounded-full border-[3px] border-(--level) bg-[color-mix(in_srgb,var(--level)_14%,transparent)] font-black text-(--level) text-[26px]/none">
          {level}
        </span>
        <div className="min-w-0 flex-1 cramped:basis-auto">
          <h2 className="font-extrabold text-h4">{levelName}</h2>
          {next && (
            <p className="flex items-center text-[13px]/5 text-ink-sub">
              <ChevronRight aria-hidden className="-ml-1 size-4" /> {next.name}
            </p>
          )}
        </div>
        <span
          className="flex min-h-8 items-center gap-1.5 rounded-full px-3 font-bold text-[13px] tabular-nums cramped:ml-auto"
          style={{ backgroundColor: pillColor, color: readableOn(pillColor) }}
        >
          <PillIcon aria-hidden className="size-3.5 fill-current" />
          {next ? `${xpToNextLevel} XP` : 'MAX'}
        </span>
      </div>
      <LevelBar percent={getLevelProgressPercent(totalXP)} />
      <p className="mt-2 flex justify-between font-medium text-[13px]/5 text-ink-sub tabular-nums">
        <span>{grouped(totalXP)} XP</span>
        {next && <span>{grouped(next.minXP)} XP</span>}
      </p>
    </section>
  );
}

/**
 * The label lies inside the fill from 20 percent on and beside it below that: 12 percent puts it
 * at 14% from the left. At 0 there is no label, and the minimum width is dropped as well, so that
 * the bar looks empty. The percent is printed without rounding.
 */
const LevelBar = ({ percent }: { percent: number }) => (
  <div
    role="progressbar"
    aria-label="Seviye"
    aria-valuenow={percent}
    className="relative mt-4 h-5.5 overflow-hidden rounded-full bg-surface-selected/70"
  >
    <div
      className={`relative flex h-full w-(--share) items-center justify-end overflow-hidden rounded-full bg-(--level) starting:w-0 ${percent > 0 ? 'min-w-2' : ''}`}
      style={{ '--share': `${percent}%`, transition: SLIDE } as CSSProperties}
    >
      <i className="absolute inset-x-2 top-1 h-1 rounded-full bg-white/30" />
      <i className="absolute inset-x-0 bottom-0 h-1 bg-black/12" />
      {percent >= ROOM_INSIDE && (
        <span className="relative pr-2.5 font-extrabold text-[11px] text-white/90 tabular-nums">
          %{percent}
        </span>
      )}
    </div>
    {percent > 0 && percent < ROOM_INSIDE && (
      <span
        className="absolute inset-y-0 flex items-center font-bold text-[11px] text-ink-sub tabular-nums"
        style={{ left: `${percent + 2}%` }}
      >
        %{percent}
      </span>
    )}
  </div>
);
