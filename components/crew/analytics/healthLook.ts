/*
 * Turns a health score into the tone, word and colours of its band.
 */
import { txk } from '@/i18n/tx';

/**
 * Highest first, because the first band whose `from` is reached wins: 80 is ok, 79 warn, 49
 * danger. A score below 0 reaches none and falls back to the last.
 */
const LOOKS = [
  { from: 80, tone: 'ok', word: txk('İyi'), color: '#10b981', ink: 'text-emerald-700 dark:text-emerald-400' },
  { from: 50, tone: 'warn', word: txk('Orta'), color: '#f59e0b', ink: 'text-amber-700 dark:text-amber-400' },
  { from: 0, tone: 'danger', word: txk('Düşük'), color: '#ef4444', ink: 'text-red-700 dark:text-red-400' },
] as const;

/** How a fleet's health, 0 to 100, is called and coloured. */
export const healthLook = (health: number) => LOOKS.find(({ from }) => health >= from) ?? LOOKS[2];
