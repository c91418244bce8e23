/*
 * Turns a game into the text, tone and icon shown for it, as seen by one viewer. gameStatus
 * branches on the status and leaves a finished game to outcomeOf and a running one to turnOf; both
 * tell an onlooker names where a player is spoken to directly. Nothing is stored, so the same
 * game, uid and language give the same answer.
 */
import { Clock, Flag, Handshake, Trophy } from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import { type ChessGame, isMyTurn, opponentOf } from '@/services/chess/chessGame';
import type { ResultReason } from '@/utils/chess/gameEnd';
import { formatMoveTime } from '@/utils/chess/tempo';

/**
 * The Record type demands a label for each reason, so a new ResultReason does not compile until it
 * has one here. txk marks the texts; tx translates them on use.
 */
export const RESULT_REASON_LABELS: Record<ResultReason, string> = {
  checkmate: txk('Şah mat'),
  resignation: txk('Terk'),
  timeout: txk('Süre aşımı'),
  draw_agreement: txk('Anlaşmalı beraberlik'),
  stalemate: txk('Pat'),
  insufficient_material: txk('Yetersiz materyal'),
  threefold: txk('Üç tekrar'),
  fifty_move: txk('50 hamle kuralı'),
  abandoned: txk('Oynanmadı'),
};

export type GameStatus = {
  tone: 'neutral' | 'good' | 'bad';
  icon?: Icon;
  isGold?: boolean;
  text: string;
};

const DRAW = { tone: 'neutral', icon: Handshake, text: txk('Beraberlik') } as const;

function outcomeOf(
  { result, winnerUid, white, black }: ChessGame,
  uid: string,
  spectating: boolean,
): GameStatus {
  // Has to come first: a draw has no winner, and a player would otherwise fall through to the
  // losing branch.
  if (result === '1/2-1/2') return { ...DRAW, text: tx(DRAW.text) };
  if (spectating) {
    // Finds nobody when winnerUid is null or belongs to neither player; the name is then a dash.
    const winner = [white, black].find((player) => player.uid === winnerUid);
    const text = tx('Kazanan: {name}', { name: winner?.name ?? '—' });
    return { tone: 'neutral', icon: Trophy, isGold: true, text };
  }
  // Whatever is not the viewer's own win counts as a loss here, so onlookers must have been dealt
  // with above.
  return winnerUid === uid
    ? { tone: 'good', icon: Trophy, text: tx('Kazandın!') }
    : { tone: 'bad', icon: Flag, text: tx('Kaybettin') };
}

function turnOf(game: ChessGame, uid: string, spectating: boolean): GameStatus {
  if (spectating) {
    const { name } = game.turn === 'w' ? game.white : game.black;
    return { tone: 'neutral', text: tx('Sıra: {name}', { name }) };
  }
  if (isMyTurn(game, uid)) return { tone: 'good', text: tx('Sıra sende!') };
  const name = opponentOf(game, uid)?.name ?? tx('Rakip');
  return { tone: 'neutral', text: tx('{name} düşünüyor…', { name }) };
}

/** Whose turn it is, or how it ended. `uid` is empty when nobody is signed in. */
export function gameStatus(game: ChessGame, uid: string, spectating: boolean): GameStatus {
  switch (game.status) {
    case 'pending':
      // The creator and onlookers read that an answer is awaited; the one invited reads the time
      // per move, which matters for the decision.
      return {
        tone: 'neutral',
        icon: Clock,
        text:
          spectating || game.createdBy === uid
            ? tx('Davet yanıtı bekleniyor')
            : `Hamle başına ${formatMoveTime(game.moveTimeLimitHours)}`,
      };
    case 'declined':
      return { tone: 'neutral', text: tx('Davet reddedildi') };
    case 'cancelled':
      return {
        tone: 'neutral',
        text: tx(game.type === 'tournament' ? 'Oyun iptal edildi' : 'Davet geri çekildi'),
      };
    case 'finished': {
      const outcome = outcomeOf(game, uid, spectating);
      // A draw by 'abandoned' leaves its reason out and reads 'Beraberlik · 1/2-1/2'. With any
      // other result the reason stays.
      const isUnplayed = game.result === '1/2-1/2' && game.resultReason === 'abandoned';
      const reason = game.resultReason && !isUnplayed && tx(RESULT_REASON_LABELS[game.resultReason]);
      // Parts that are null or false drop out together with their separator: a win on time gives
      // 'Kazandın! · Süre aşımı · 1-0', and without a reason 'Kazandın! · 1-0'.
      return { ...outcome, text: [outcome.text, reason, game.result].filter(Boolean).join(' · ') };
    }
    // An active game ends up here.
    default:
      return turnOf(game, uid, spectating);
  }
}
