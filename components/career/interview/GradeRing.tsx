/*
 * Draws a score as an arc around a grade, both in the colour that scoreColor gives, since the
 * stroke uses currentColor. The quarter turn back makes the arc begin at the top.
 */
import { scoreColor } from './scoreColors';

type GradeRingProps = { grade: string; score: number; caption: string };

/**
 * With pathLength 100 a score of 72 is a dash of 72. At 0 the arc is left out, because its round
 * cap would still paint a dot.
 */
const CIRCLE = { cx: 64, cy: 64, r: 58, fill: 'none', stroke: 'currentColor', strokeWidth: 9 };

/** The grade in a ring, the figure beneath. */
export const GradeRing = ({ grade, score, caption }: GradeRingProps) => (
  <div className="grid justify-items-center text-center">
    <span className="relative grid size-32 place-items-center" style={{ color: scoreColor(score) }}>
      <svg viewBox="0 0 128 128" aria-hidden="true" className="absolute inset-0 -rotate-90">
        <circle {...CIRCLE} strokeOpacity={0.18} />
        {score > 0 && (
          <circle {...CIRCLE} strokeLinecap="round" pathLength={100} strokeDasharray={`${score} 100`} />
        )}
      </svg>
      <b className="font-extrabold text-[48px]/none tracking-[-2px]">{grade}</b>
    </span>
    <b className="mt-4 font-extrabold text-[34px]/9 tabular-nums tracking-[-1px]">{score}</b>
    <span className="mt-1 text-ink-sub text-sm">{caption}</span>
  </div>
);
