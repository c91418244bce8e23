import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { getShipChessProfiles } from '@/services/chess/chessProfileService';
import type { ChessOpponent } from '@/services/chess/tournament';
import { getCrewmates } from '@/services/chess/tournamentService';
import { readWorkplace } from '@/services/crew/readWorkplace';

type Shipmates = {
  uid: string;
  players: ChessOpponent[];
  /** Only those who have played before: the crew itself could not be asked for. */
  isFallback: boolean;
  isAboard: boolean;
};

/** Who is aboard with the user; null while that is on its way. */
export function useShipmates(uid: string | null): Shipmates | null {
  const { userData, loading } = useAuthData();
  const [shipmates, setShipmates] = useState<Shipmates | null>(null);

  const load = useEffectEvent(async (uid: string): Promise<Shipmates> => {
    const [crew, { companyUid, vessel }] = await Promise.all([
      getCrewmates().catch(() => null),
      readWorkplace(uid, userData),
    ]);
    const known = { uid, isAboard: Boolean(vessel) };
    if (crew) return { ...known, players: crew, isFallback: false };
    if (!companyUid || !vessel) return { ...known, players: [], isFallback: false };
    const profiles = await getShipChessProfiles(companyUid, vessel, uid).catch(() => []);
    return { ...known, players: profiles, isFallback: true };
  });
  useEffect(() => {
    if (!uid || loading) return;
    let isWanted = true;
    void load(uid).then((loaded) => isWanted && setShipmates(loaded));
    return () => {
      isWanted = false;
    };
  }, [uid, loading]);

  return shipmates?.uid === uid ? shipmates : null;
}
