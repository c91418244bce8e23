import type { ReactNode } from 'react';
import { Count } from '@/components/ui/Count';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';

type CountTileProps = Omit<PressableProps, 'value'> & {
  icon: Icon;
  /** A number, or the icon itself where there is none to count. */
  value?: ReactNode;
  label: string;
  tone: keyof typeof TONES;
  /** Something new behind it. */
  news?: number;
};

const TONES = {
  plain: 'border border-line bg-card text-ink shadow-card dark:bg-[#1a1a1a]',
  blue: 'bg-blue-700 text-white dark:bg-blue-900',
  violet: 'bg-violet-700 text-white dark:bg-violet-900',
  green: 'bg-green-700 text-white dark:bg-green-900',
  orange: 'bg-orange-700 text-white dark:bg-orange-900',
  indigo: 'bg-indigo-700 text-white dark:bg-indigo-900',
};

/** A figure on solid colour, for the few counts that a home begins with. */
export const CountTile = ({
  icon: Glyph,
  value = <Glyph aria-hidden className="size-7" />,
  label,
  tone,
  news = 0,
  className = '',
  ...press
}: CountTileProps) => (
  <Pressable
    className={`press relative flex min-h-25 flex-col justify-between gap-2 rounded-card bg-linear-to-br from-white/12 to-60% to-transparent p-4 text-left dark:from-white/5 ${TONES[tone]} ${className}`}
    {...press}
  >
    <span aria-hidden className="absolute inset-0 overflow-hidden rounded-[inherit]">
      <Glyph strokeWidth={1.4} className="-top-3 -right-3 absolute size-19 opacity-20" />
    </span>
    <b className="relative font-extrabold text-h2 tabular-nums">{value}</b>
    <span
      className={`relative font-bold text-[11px]/3.5 uppercase tracking-[.05em] ${tone === 'plain' ? 'text-ink-sub' : ''}`}
    >
      {label}
    </span>
    <Count value={news} className="absolute top-3 right-3" />
  </Pressable>
);
