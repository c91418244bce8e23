type WaveformProps = {
  /** 0 to 1 each. */
  bars: readonly number[];
  /** How many of them have been played. */
  played: number;
  /** Pixels of a whole bar. */
  height: number;
  onBlue?: boolean;
  className?: string;
};

const COLORS = {
  blue: { played: 'bg-white', open: 'bg-white/40' },
  plain: { played: 'bg-blue-600 dark:bg-blue-400', open: 'bg-slate-300 dark:bg-neutral-600' },
};

export function Waveform({ bars, played, height, onBlue, className = '' }: WaveformProps) {
  const color = COLORS[onBlue ? 'blue' : 'plain'];
  const width = bars.length > 28 ? 'w-0.5' : 'w-[3px]';
  return (
    <span aria-hidden className={`flex items-center justify-between ${className}`} style={{ height }}>
      {bars.map((value, bar) => (
        <i
          // biome-ignore lint/suspicious/noArrayIndexKey: a recording's bars never change
          key={bar}
          className={`min-h-[3px] rounded-full ${width} ${bar < played ? color.played : color.open}`}
          style={{ height: height * value }}
        />
      ))}
    </span>
  );
}
