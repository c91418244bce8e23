import { ActiveGameCard } from '@/components/chess/lobby/ActiveGameCard';
import { gameSource } from '@/services/chess/chessLobby';
import { useLive } from '@/services/liveData/useLive';

type OwnGameProps = { gameId: string; myUid: string; onOpen: () => void };

/** The viewer's own game of the round in play. */
export function OwnGame({ gameId, myUid, onOpen }: OwnGameProps) {
  const { game } = useLive(gameSource, gameId);
  if (game?.status !== 'active') return null;
  return <ActiveGameCard game={game} myUid={myUid} onPress={onOpen} />;
}
