import { useEffect, useState } from 'react';
import type { ChessOpponent } from '@/services/chess/tournament';
import { searchChessOpponents } from '@/services/chess/tournamentService';

const LEAST_LETTERS = 2;
const PAUSE = 400;

/** Finds players once the typing pauses. Null while the text is too short to search by. */
export function useOpponentSearch(text: string, ownUid: string | null) {
  const wanted = text.trim();
  const isActive = wanted.length >= LEAST_LETTERS;
  const [found, setFound] = useState<{ by: string; players: ChessOpponent[] } | null>(null);
  useEffect(() => {
    if (!isActive) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      const players = await searchChessOpponents(wanted).catch(() => []);
      if (isWanted) setFound({ by: wanted, players });
    }, PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [wanted, isActive]);

  if (!isActive) return null;
  const isSearching = found?.by !== wanted;
  return { isSearching, players: isSearching ? [] : found.players.filter(({ uid }) => uid !== ownUid) };
}
