import type { LucideIcon } from 'lucide-react';

/** What a colour says. Every piece that takes `tone` understands these names. */
export type Tone = 'neutral' | 'blue' | 'accent' | 'ok' | 'warn' | 'danger' | 'violet' | 'gold' | 'orange';
export type Size = 'sm' | 'md' | 'lg';
/** Pieces take the icon's component and choose its size themselves: `icon={Plus}`. */
export type Icon = LucideIcon;

/** Border, ground and text of one role, light and dark; add `border` where the line shall show. */
export const TINTS: Record<Tone, string> = {
  neutral: 'border-chip-line bg-chip text-chip-ink',
  blue: 'border-transparent bg-blue-50 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300',
  accent: 'border-accent-line bg-accent-soft text-accent-ink',
  ok: 'border-ok-line bg-ok-soft text-ok',
  warn: 'border-warn-line bg-warn-soft text-warn',
  danger: 'border-danger-line bg-danger-soft text-danger',
  violet:
    'border-violet-200 bg-violet-50 text-violet-700 dark:border-violet-400/30 dark:bg-violet-500/15 dark:text-violet-300',
  orange: 'border-orange-500/30 bg-orange-500/12 text-orange-800 dark:text-orange-300',
  gold: 'border-gold-line bg-gold-soft text-gold',
};
