import type { ScreenWeight } from './screenWeights.ts';

/** One sentence for each limit that is passed. */
export function pictureFaults(file: string, html: string): string[];
export function scriptFaults(weights: Record<string, ScreenWeight>, forGuests: ReadonlySet<string>): string[];
