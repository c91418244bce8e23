import { tx } from '@/i18n/tx';
import type { ChessPlayer } from '@/services/chess/chessGame';
import { asName } from '@/utils/text/asName';

/** Under a player's name. */
export const playerLine = ({ rank, vessel }: Partial<Pick<ChessPlayer, 'rank' | 'vessel'>>) =>
  [tx(asName(rank)), asName(vessel)].filter(Boolean).join(' · ') || tx('Denizci');
