import type { ReactNode } from 'react';

/** How much a paper's date asks for. Each screen has its own days for "soon". */
export type PaperState = 'expired' | 'soon' | 'fine';

/** Days left until its date; a paper without a limit is fine. */
export function paperState(daysLeft: number, soonWithin: number): PaperState {
  if (daysLeft < 0) return 'expired';
  return daysLeft <= soonWithin ? 'soon' : 'fine';
}

const LOOKS = {
  expired: 'bg-red-700 text-white',
  soon: 'bg-warn-soft text-warn ring-1 ring-warn-line',
  later: 'bg-yellow-100 text-yellow-900 dark:bg-yellow-500/15 dark:text-yellow-300',
  fine: 'bg-surface-hover text-ink-sub',
  /** Fine, where that is what one looks for. */
  good: 'bg-ok-soft text-ok',
};
/** Where papers are told apart more finely, "later" stands between "soon" and "good". */
export type ValidityLook = keyof typeof LOOKS;

type ValidityChipProps = { state: ValidityLook; className?: string; children: ReactNode };

/** The days that a paper has left, in words. */
export const ValidityChip = ({ state, className = '', children }: ValidityChipProps) => (
  <span
    className={`rounded-md px-2 py-0.5 font-bold text-[11.5px]/4 tabular-nums ${LOOKS[state]} ${className}`}
  >
    {children}
  </span>
);
