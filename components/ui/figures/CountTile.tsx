import type { ReactNode } from 'react';
import { Count } from '@/components/ui/Count';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';

type CountTileProps = Omit<PressableProps, 'value'> & {
  icon: Icon;
  /** A number, or the icon itself where there is none to count. */
  value?: ReactNode;
  label: string;
  tone: CountTone;
  /** Something new behind it; `newsLabel` says what. */
  news?: number | string;
  newsLabel?: string;
};
export type CountTone = keyof typeof TONES;

const SHEEN = 'from-white/12 to-60% to-transparent dark:from-white/5';
/** Bright grounds grow darker towards the label. */
const SHADE = 'from-black/10 to-black/35 text-white dark:from-transparent dark:to-transparent';

const TONES = {
  plain: `border border-line bg-card text-ink shadow-card dark:bg-[#1a1a1a] ${SHEEN}`,
  blue: `bg-blue-700 text-white dark:bg-blue-900 ${SHEEN}`,
  violet: `bg-violet-700 text-white dark:bg-violet-900 ${SHEEN}`,
  orange: `bg-orange-700 text-white dark:bg-orange-900 ${SHEEN}`,
  indigo: `bg-indigo-700 text-white dark:bg-indigo-900 ${SHEEN}`,
  green: `bg-green-600 dark:bg-green-900 ${SHADE}`,
  yellow: `bg-yellow-600 dark:bg-yellow-900 ${SHADE}`,
  amber: `bg-orange-600 dark:bg-orange-900 ${SHADE}`,
  red: `bg-red-500 dark:bg-red-900 ${SHADE}`,
};
/** The others are as white as their figure. */
const LABELS: Partial<Record<CountTone, string>> = {
  plain: 'text-ink-sub',
  green: 'text-green-50',
  yellow: 'text-yellow-50',
  amber: 'text-orange-50',
  red: 'text-red-50',
};

/** A figure on solid colour, for the few counts that a home begins with. */
export const CountTile = ({
  icon: Glyph,
  value = <Glyph aria-hidden className="size-7" />,
  label,
  tone,
  news = 0,
  newsLabel,
  className = '',
  ...press
}: CountTileProps) => (
  <Pressable
    className={`press relative flex min-h-25 flex-col justify-between gap-2 rounded-card bg-linear-to-br p-4 text-left ${TONES[tone]} ${className}`}
    {...press}
  >
    <span aria-hidden className="absolute inset-0 overflow-hidden rounded-[inherit]">
      <Glyph strokeWidth={1.4} className="-top-3 -right-3 absolute size-19 opacity-20" />
    </span>
    <b className="relative font-extrabold text-h2 tabular-nums">{value}</b>
    <span className={`relative font-bold text-[11px]/3.5 uppercase tracking-[.05em] ${LABELS[tone] ?? ''}`}>
      {label}
    </span>
    {news !== 0 && (
      <span role="img" aria-label={newsLabel ?? String(news)} className="absolute top-3 right-3">
        <Count value={news} />
      </span>
    )}
  </Pressable>
);
