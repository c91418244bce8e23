/*
 * Follows one game live and shows it as a card while it is active.
 */
import { ActiveGameCard } from '@/components/chess/lobby/ActiveGameCard';
import { Bones } from '@/components/ui/Bones';
import { useLive } from '@/services/backend/useLive';
import { gameSource } from '@/services/chess/chessLobby';

type OwnGameProps = { gameId: string; myUid: string; onOpen: () => void };

/** The viewer's own game of the round in play. */
export function OwnGame({ gameId, myUid, onOpen }: OwnGameProps) {
  const { game } = useLive(gameSource, gameId);
  // Undefined means no answer yet. A null game has to pass on to the next line, or the placeholder
  // would stay for good.
  if (game === undefined) return <Bones count={1} className="h-38 rounded-card" />;
  if (game?.status !== 'active') return null;
  return <ActiveGameCard heading="h2" game={game} myUid={myUid} onPress={onOpen} />;
}
