/**
 * The opening position, the first rating and the tournament size limits.
 */
export const CHESS_START_FEN = 'rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1';
export const CHESS_DEFAULT_RATING = 1200;
export const MIN_TOURNAMENT_PARTICIPANTS = 4;
export const MAX_TOURNAMENT_PARTICIPANTS = 512;
