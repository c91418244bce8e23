/**
 * Draws the gauge in a 240 by 120 box: a pale half circle, the same path again in a strong colour
 * up to the share, and a needle turning about the shared centre.
 */
const CENTRE = { x: 120, y: 100 };
const RADIUS = 80;
const NEEDLE = 65;
/**
 * Runs from (40, 100) over the top to (200, 100); the sweep flag 1 picks the upper half.
 */
const ARC = `M ${CENTRE.x - RADIUS} ${CENTRE.y} A ${RADIUS} ${RADIUS} 0 0 1 ${CENTRE.x + RADIUS} ${CENTRE.y}`;
/**
 * One dash as long as the arc, pushed back by the part not reached: at share 0.5 the offset is
 * about 125.7 of 251.3, so half is coloured.
 */
const LENGTH = Math.PI * RADIUS;

/** A half circle from the lowest salary to the highest; `share` says how far the needle has come, 0 to 1. */
export function SalaryGauge({ share }: { share: number }) {
  const arc = { d: ARC, fill: 'none', strokeWidth: 16, strokeLinecap: 'round' } as const;
  // Measured from the left end, hence the minus signs: share 0 points to (55, 100), 0.5 straight
  // up to (120, 35) and 1 to (185, 100).
  const angle = Math.PI * share;
  return (
    <svg viewBox="0 0 240 120" aria-hidden="true" className="mx-auto block w-full max-w-70">
      <path {...arc} className="stroke-blue-100 dark:stroke-blue-500/20" />
      <path
        {...arc}
        strokeDasharray={LENGTH}
        strokeDashoffset={LENGTH * (1 - share)}
        className="stroke-blue-600 dark:stroke-blue-500"
      />
      <line
        x1={CENTRE.x}
        y1={CENTRE.y}
        x2={CENTRE.x - NEEDLE * Math.cos(angle)}
        y2={CENTRE.y - NEEDLE * Math.sin(angle)}
        strokeWidth={4}
        strokeLinecap="round"
        className="stroke-ink"
      />
      <circle cx={CENTRE.x} cy={CENTRE.y} r={6} className="fill-ink" />
    </svg>
  );
}
