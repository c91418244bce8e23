import { tx } from '@/i18n/tx';
import type { ChessPlayer } from '@/services/chess/chessGame';

/** Under a player's name. */
export const playerLine = ({ rank, vessel }: Partial<Pick<ChessPlayer, 'rank' | 'vessel'>>) =>
  [tx(rank), vessel].filter(Boolean).join(' · ') || tx('Denizci');
