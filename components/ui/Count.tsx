type CountProps = {
  /** Nothing is drawn for 0; without a value it is a dot. */
  value?: number | string;
  tone?: keyof typeof TONES;
  /** Over the upper right corner of the piece that holds it, whose name must tell the number too. */
  corner?: boolean;
  className?: string;
};

const TONES = {
  red: 'bg-red-600 text-white',
  blue: 'bg-blue-600 text-white',
  accent: 'bg-accent text-white dark:text-neutral-950',
};

export function Count({ value, tone = 'red', corner, className = '' }: CountProps) {
  if (value === 0) return null;
  const dot = value === undefined;
  const size = dot ? 'size-2' : 'min-h-[max(20px,1.6em)] min-w-[max(20px,1.6em)] px-1.5';
  const place = !corner
    ? ''
    : `absolute ring-2 ring-ground ${dot ? 'top-2.5 right-2.5' : '-top-1.5 -right-1.5'}`;
  return (
    <span
      className={`inline-grid shrink-0 place-items-center rounded-full font-bold tabular-nums tracking-normal ${corner ? 'text-[min(11px,4vw)]/none' : 'text-[11px]/none'} ${size} ${place} ${TONES[tone]} ${className}`}
    >
      {typeof value === 'number' && value > 99 ? '99+' : value}
    </span>
  );
}
