/**
 * Draws a labelled bar whose figure and filling share one colour. The figure beside the label is
 * the share itself unless another text is given.
 */
type ScoreBarProps = {
  /**
   * The share goes straight into the width as a percentage; the track hides what would stick out.
   */
  label: string;
  /** Length of the bar, 0 to 100. */
  share: number;
  color?: string;
  /** In place of the share. */
  figure?: string;
};

const SKY = '#38bdf8';

export const ScoreBar = ({ label, share, color = SKY, figure }: ScoreBarProps) => (
  <div>
    <p className="flex items-baseline justify-between gap-3 text-[14px]/5">
      <span className="min-w-0 text-balance">{label}</span>
      <b className="font-bold tabular-nums" style={{ color }}>
        {figure ?? share}
      </b>
    </p>
    <div aria-hidden className="mt-1.5 h-1.5 overflow-hidden rounded-full bg-white/12">
      <div className="h-full rounded-full" style={{ width: `${share}%`, backgroundColor: color }} />
    </div>
  </div>
);
