import type { Validity } from '@/utils/documents/validity';

type Look = {
  /** The card's border. */
  frame: string;
  /** Ground and colour of its icon. */
  icon: string;
  /** The line at its foot, and counters. */
  strip: string;
  /** A large number on the card itself. */
  figure: string;
};

const VALID: Look = {
  frame: 'border-line',
  icon: 'bg-emerald-100 text-emerald-800 dark:bg-emerald-500/15 dark:text-emerald-300',
  strip: 'bg-blue-50 text-blue-700 dark:bg-blue-500/12 dark:text-blue-300',
  figure: 'text-blue-700 dark:text-blue-300',
};

/** How long a paper is good for, in the colours of every screen that shows it. */
export const VALIDITY_LOOKS: Record<Validity | 'missing', Look> = {
  expired: {
    frame: 'border-red-300 dark:border-red-500/45',
    icon: 'bg-red-100/80 text-red-700 dark:bg-red-500/15 dark:text-red-300',
    strip: 'bg-red-50 text-red-700 dark:bg-red-500/12 dark:text-red-300',
    figure: 'text-red-700 dark:text-red-300',
  },
  expiring_3m: {
    frame: 'border-orange-300 dark:border-orange-500/45',
    icon: 'bg-orange-100 text-orange-800 dark:bg-orange-500/15 dark:text-orange-300',
    strip: 'bg-orange-50 text-orange-800 dark:bg-orange-500/12 dark:text-orange-300',
    figure: 'text-orange-700 dark:text-orange-300',
  },
  expiring_6m: {
    frame: 'border-amber-300 dark:border-amber-500/40',
    icon: 'bg-amber-100 text-amber-800 dark:bg-amber-500/15 dark:text-amber-300',
    strip: 'bg-amber-50 text-amber-800 dark:bg-amber-500/12 dark:text-amber-300',
    figure: 'text-amber-700 dark:text-amber-300',
  },
  expiring_9m: {
    frame: 'border-yellow-300 dark:border-yellow-500/35',
    icon: 'bg-yellow-100 text-yellow-800 dark:bg-yellow-500/15 dark:text-yellow-300',
    strip: 'bg-yellow-50 text-yellow-800 dark:bg-yellow-500/12 dark:text-yellow-300',
    figure: 'text-yellow-700 dark:text-yellow-300',
  },
  valid: VALID,
  no_date: { ...VALID, figure: 'text-emerald-700 dark:text-emerald-300' },
  missing: {
    frame: 'border-line',
    icon: 'bg-surface-hover text-ink-sub',
    strip: 'bg-surface-hover text-ink-sub',
    figure: 'text-ink-sub',
  },
};
