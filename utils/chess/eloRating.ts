import type { GameResult } from './chessRules';

const MOST_FOR_ONE_GAME = 32;

/** What white has scored: 1, ½ or 0. */
export const whitePoints = (result: GameResult) => ({ '1-0': 1, '1/2-1/2': 0.5, '0-1': 0 })[result];

/** How many rating points black hands to white; below 0 the other way round. */
export function ratingChange(white: number, black: number, result: GameResult): number {
  const expected = 1 / (1 + 10 ** ((black - white) / 400));
  return Math.round(MOST_FOR_ONE_GAME * (whitePoints(result) - expected));
}
