/**
 * Draws a percentage as a filled strip. The fill ends at full width, so 130 looks like 100, and
 * screen readers pass over it.
 */
type ContractProgressBarProps = { percent: number; color: string; className?: string };

/** Decoration beside the days that are left. */
export const ContractProgressBar = ({ percent, color, className = '' }: ContractProgressBarProps) => (
  <span
    aria-hidden
    className={`block h-1.5 overflow-hidden rounded-full bg-surface-selected/60 ${className}`}
  >
    <span
      className="block h-full rounded-full"
      style={{ width: `${Math.min(100, percent)}%`, backgroundColor: color }}
    />
  </span>
);
