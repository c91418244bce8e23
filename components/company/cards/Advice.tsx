/**
 * Shows short lines with a mark before them, either as a bare list or as the same list inside a
 * titled, coloured box. Both take missing lines as none and then draw nothing, so a caller can
 * pass an optional field without testing it first.
 */
type AdviceProps = {
  title: string;
  /** Before each line. */
  mark: string;
  tone: keyof typeof TONES;
  lines: readonly string[] | undefined;
};

/**
 * The keys are the tones a caller may name: one added here widens the type of the `tone` prop by
 * itself.
 */
const TONES = {
  amber: 'bg-amber-50 text-amber-950 dark:bg-amber-500/12 dark:text-amber-100',
  orange: 'bg-orange-50 text-orange-950 dark:bg-orange-500/12 dark:text-orange-100',
};

/** What to do next, in a box of its own. */
export const Advice = ({ title, mark, tone, lines = [] }: AdviceProps) =>
  lines.length > 0 && (
    <div className={`mt-4 rounded-xl p-3.5 ${TONES[tone]}`}>
      <h3 className="font-bold text-[13px]/5">{title}</h3>
      <MarkedLines mark={mark} lines={lines} />
    </div>
  );

type MarkedLinesProps = Pick<AdviceProps, 'mark' | 'lines'> & { className?: string };

export const MarkedLines = ({ mark, lines = [], className = 'mt-1 space-y-1' }: MarkedLinesProps) =>
  lines.length > 0 && (
    <ul className={className}>
      {lines.map((line) => (
        <li key={line} className="flex gap-2">
          <b aria-hidden>{mark}</b>
          <span className="wrap-anywhere min-w-0">{line}</span>
        </li>
      ))}
    </ul>
  );
