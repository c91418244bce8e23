/*
 * Picks what stands at a game's address: the game, its placeholder or a notice that it is absent.
 */
import { AbsentPage } from '@/components/chess/AbsentPage';
import { useChessGame } from '@/components/chess/useChessGame';
import { useAuthUser } from '@/components/core/useAuth';
import { tx } from '@/i18n/tx';
import { useHead, useParams } from '@/router';
import { GameComing } from './GameComing';
import { GameView } from './GameView';

export function ChessGameScreen() {
  useHead({ title: `${tx('Satranç')} - Keldo` });
  const { id = '' } = useParams<{ id: string }>();
  // The key gives each id a fresh `GameOf`, so no state of one game is carried into the next, as
  // after a rematch.
  return <GameOf key={id} id={id} />;
}

function GameOf({ id }: { id: string }) {
  const uid = useAuthUser()?.uid ?? null;
  const chess = useChessGame(id, uid);
  // Asked before `loading`, so a game already in hand stays on screen while loading is reported.
  if (chess.game) return <GameView chess={chess} game={chess.game} uid={uid} />;
  if (chess.loading) return <GameComing />;
  return (
    <AbsentPage
      title={tx('Oyun bulunamadı')}
      description={tx('Bu oyun silinmiş ya da bağlantı hatalı olabilir.')}
    />
  );
}
