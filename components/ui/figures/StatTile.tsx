import { ChevronRight } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { IconTile } from '@/components/ui/IconTile';
import { PressLayer } from '@/components/ui/PressLayer';
import type { Icon, Tone } from '@/components/ui/theme/tones';

type StatTileProps = {
  icon: Icon;
  tone: Tone;
  value: ReactNode;
  label: string;
  /** Third line, in the tone's colour. */
  detail?: string;
  /** A red dot: something has to be done. */
  alert?: boolean;
  /** Icon above the figure, for a page full of them. */
  tall?: boolean;
  /** Either one leads to what is behind the figure. */
  href?: string;
  onClick?: () => void;
  /** For a figure that filters the list beneath. */
  selected?: boolean;
};

const DETAILS: Record<Tone, string> = {
  neutral: 'text-ink-sub',
  blue: 'text-blue-700 dark:text-blue-400',
  accent: 'text-accent-ink',
  ok: 'text-emerald-700 dark:text-emerald-400',
  warn: 'text-amber-700 dark:text-amber-400',
  danger: 'text-red-700 dark:text-red-400',
  violet: 'text-violet-700 dark:text-violet-400',
  orange: 'text-orange-700 dark:text-orange-400',
  gold: 'text-gold',
};

/** One figure of a dashboard; it stands in a grid with its like and fits their width. */
export function StatTile({
  icon,
  tone,
  value,
  label,
  detail,
  alert,
  tall,
  href,
  onClick,
  selected,
}: StatTileProps) {
  const textId = useId();
  const isPressable = Boolean(href || onClick);
  const frame = selected
    ? 'border-accent ring-1 ring-accent'
    : `border-line shadow-card ${isPressable ? 'hover:border-line-strong' : ''}`;
  return (
    <div
      className={`@container relative min-w-0 rounded-2xl border bg-card text-ink transition-[border-color,box-shadow] duration-150 ${frame}`}
    >
      {isPressable && (
        <PressLayer aria-labelledby={textId} aria-pressed={selected} href={href} onClick={onClick} />
      )}
      <div
        className={
          tall
            ? 'p-4'
            : 'flex flex-col gap-3 p-3 @min-[140px]:flex-row @min-[140px]:items-center @min-[260px]:gap-4 @min-[260px]:p-5'
        }
      >
        <IconTile
          icon={icon}
          tone={tone}
          size={tall ? 'md' : 'sm'}
          className={tall ? '' : '@min-[260px]:size-12 @min-[260px]:[&>svg]:size-5.5'}
        />
        <div id={textId} className={`min-w-0 ${tall ? 'mt-3.5' : ''}`}>
          <b
            className={`block font-extrabold tabular-nums ${tall ? 'text-h2' : 'text-h3 @min-[260px]:text-h2'}`}
          >
            {value}
          </b>
          <span className="block font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]">
            {label}
          </span>
          {detail && (
            <span className={`mt-1.5 block font-semibold text-caption ${DETAILS[tone]}`}>{detail}</span>
          )}
        </div>
      </div>
      {tall && (
        <span aria-hidden className="absolute top-4 right-3.5 flex items-center gap-1.5">
          {alert && <i className="size-2.5 rounded-full bg-red-500" />}
          {isPressable && <ChevronRight className="size-4.5 text-ink-muted" />}
        </span>
      )}
    </div>
  );
}
