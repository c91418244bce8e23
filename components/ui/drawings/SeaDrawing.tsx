import type { ReactNode } from 'react';

const COLORS =
  '[--sea-ink:var(--color-blue-900)] [--sea-line:var(--color-slate-400)] [--sea-paper:#fff] [--sea-shade:var(--color-slate-300)] dark:[--sea-ink:var(--color-blue-500)] dark:[--sea-line:var(--color-slate-500)] dark:[--sea-paper:var(--color-slate-200)] dark:[--sea-shade:var(--color-slate-400)]';

/**
 * The sea of a screen that has nothing else to show; what drifts on it stands in the files beside this one. They draw
 * on 240 × 176 and use the colours that turn over with the scheme.
 */
export const SeaDrawing = ({ children }: { children: ReactNode }) => (
  <span
    aria-hidden
    className={`mx-4 my-2 block h-40 w-52 shrink-0 overflow-hidden rounded-[50%] bg-sky-100 dark:bg-sky-950 ${COLORS}`}
  >
    <svg viewBox="16 12 208 160" strokeLinecap="round" strokeLinejoin="round" aria-hidden="true">
      <path
        d="M10 116q17-8 34 0t34 0 34 0 34 0 34 0 34 0 34 0v70H10z"
        className="fill-sky-300 dark:fill-sky-800"
      />
      <g className="bob">{children}</g>
      <path
        d="M0 140q15-8 30 0t30 0 30 0 30 0 30 0 30 0 30 0 30 0v50H0z"
        className="fill-[#4bc2fa] dark:fill-sky-700"
      />
    </svg>
  </span>
);
