/*
 * Loads the crew of the user's ship, with the ship's chess profiles as a second source if the crew
 * call fails.
 */
import { useAuthData } from '@/components/core/useAuth';
import { useLoaded } from '@/services/backend/useLoaded';
import { getShipChessProfiles } from '@/services/chess/chessProfileService';
import type { ChessOpponent } from '@/services/chess/tournament';
import { getCrewmates } from '@/services/chess/tournamentService';
import { readWorkplace } from '@/services/crew/readWorkplace';

type Shipmates = {
  players: ChessOpponent[];
  /** Only those who have played before: the crew itself could not be asked for. */
  isFallback: boolean;
  isAboard: boolean;
};

/** Who is aboard with the user. */
export function useShipmates(uid: string | null) {
  const { userData, loading } = useAuthData();
  return useLoaded(loading ? null : uid, async (uid): Promise<Shipmates> => {
    // A failed crew call becomes null instead of rejecting, so the fallback can start. A failure
    // of `readWorkplace` still fails the whole load.
    const [crew, { companyUid, vessel }] = await Promise.all([
      getCrewmates().catch(() => null),
      readWorkplace(uid, userData),
    ]);
    const isAboard = Boolean(vessel);
    // An empty crew is an answer too and ends here; only null goes on.
    if (crew) return { players: crew, isFallback: false, isAboard };
    if (!companyUid || !vessel) return { players: [], isFallback: false, isAboard };
    // Needs both company and vessel, hence the check before it.
    return { players: await getShipChessProfiles(companyUid, vessel, uid), isFallback: true, isAboard };
  });
}
