/**
 * Draws a horizontal bar filled to `value` percent, in the colour that `tone` picks; the same
 * limited number sets the width and what screen readers hear.
 */
type ProgressBarProps = {
  /** 0 to 100. */
  value: number;
  /** What is measured, for screen readers. */
  label: string;
  tone?: keyof typeof TONES;
  size?: 'sm' | 'md';
  className?: string;
};

const TONES = {
  ok: 'bg-emerald-500',
  blue: 'bg-blue-600',
  accent: 'bg-accent',
  warn: 'bg-amber-500',
  danger: 'bg-red-500',
  /** On a dark card. */
  white: 'bg-white',
};

export function ProgressBar({ value, label, tone = 'ok', size = 'md', className = '' }: ProgressBarProps) {
  // Values outside the range show as empty or full: -5 gives 0, 130 gives 100. Only the announced
  // number is rounded, so 66.6 is read as 67.
  const share = Math.min(100, Math.max(0, value));
  return (
    <div
      role="progressbar"
      aria-label={label}
      aria-valuenow={Math.round(share)}
      className={`overflow-hidden rounded-full ${tone === 'white' ? 'bg-white/22' : 'bg-surface-selected/60'} ${size === 'sm' ? 'h-1.5' : 'h-2'} ${className}`}
    >
      <div
        className={`h-full rounded-full transition-[width] duration-[420ms] ease-settle ${TONES[tone]}`}
        style={{ width: `${share}%` }}
      />
    </div>
  );
}
