/*
 * Draws a percentage as an arc around a centred figure. A faint full circle is the track, and a
 * second one over it is dashed to the share; the quarter turn back makes the arc begin at the top.
 * Both use `currentColor`, so the tone's text class colours them.
 */
import type { ReactNode } from 'react';

type ProgressRingProps = {
  /** 0 to 100. */
  value: number;
  /** What is measured, for screen readers. */
  label: string;
  tone?: keyof typeof TONES;
  /** 48, 64, 96 or 128 px. */
  size?: keyof typeof SIZES;
  /** In the middle; the value itself if left out. */
  children?: ReactNode;
};

const TONES = {
  ok: 'text-emerald-600 dark:text-emerald-400',
  blue: 'text-blue-600 dark:text-blue-400',
  warn: 'text-amber-500',
  danger: 'text-red-500',
  neutral: 'text-slate-400',
  /** What stands around it has the colour. */
  given: '',
};
const SIZES = {
  sm: 'size-[3rem] text-section',
  md: 'size-[4rem] text-[17px]',
  lg: 'size-[6rem] text-h3',
  xl: 'size-[8rem] text-display',
};

export function ProgressRing({ value, label, tone = 'ok', size = 'md', children }: ProgressRingProps) {
  // Rounded before use, so arc, figure and announced value agree; 0.4 becomes 0 and draws no arc.
  const share = Math.round(Math.min(100, Math.max(0, value)));
  // Radius 28 plus half the stroke is 31, just inside the 32 units to the edge.
  const circle = { cx: 32, cy: 32, r: 28, fill: 'none', stroke: 'currentColor', strokeWidth: 6 };
  // `pathLength` makes the dashes count in percent: 40 gives "40 60", and 100 gives "100 1".
  return (
    <span
      role="progressbar"
      aria-label={label}
      aria-valuenow={share}
      className={`relative inline-grid shrink-0 place-items-center ${SIZES[size]} ${TONES[tone]}`}
    >
      <svg viewBox="0 0 64 64" aria-hidden="true" className="absolute inset-0 -rotate-90">
        <circle {...circle} strokeOpacity={0.18} />
        {share > 0 && (
          <circle
            {...circle}
            strokeLinecap="round"
            pathLength={100}
            strokeDasharray={`${share} ${100 - share || 1}`}
          />
        )}
      </svg>
      <span className="font-extrabold text-ink tracking-tight">{children ?? share}</span>
    </span>
  );
}
