/*
 * Debounces a search text and keeps one answer together with the text it belongs to. What is
 * returned is worked out on each render from the wanted text and that answer, so a stale one is
 * never shown for another text.
 */
import { useEffect, useState } from 'react';
import { askAgain } from '@/services/backend/askAgain';
import type { ChessOpponent } from '@/services/chess/tournament';
import { searchChessOpponents } from '@/services/chess/tournamentService';
import type { LoadStatus } from '@/utils/loading';

type Found = { by: string; players: ChessOpponent[]; status: LoadStatus };

const LEAST_LETTERS = 2;
const PAUSE = 400;

/** Finds players once the typing pauses. Null while the text is too short to search by. */
export function useOpponentSearch(text: string, ownUid: string | null) {
  const wanted = text.trim();
  const isActive = wanted.length >= LEAST_LETTERS;
  const [found, setFound] = useState<Found | null>(null);
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same
  useEffect(() => {
    if (!isActive) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      const answer = await askAgain(() => searchChessOpponents(wanted)).then(
        (players): Found => ({ by: wanted, players, status: 'ready' }),
        (): Found => ({ by: wanted, players: [], status: 'failed' }),
      );
      if (isWanted) setFound(answer);
    }, PAUSE);
    // Clearing the timer stops a search not yet begun; the flag drops the answer of one already
    // under way.
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [wanted, isActive, attempt]);

  if (!isActive) return null;
  // An answer for 'ab' counts as nothing once 'abc' is wanted, so the status is 'loading' from the
  // first render with the new text.
  const { players, status }: Found =
    found?.by === wanted ? found : { by: wanted, players: [], status: 'loading' };
  return {
    status,
    items: players.filter(({ uid }) => uid !== ownUid),
    reload() {
      setFound(null);
      // The text is unchanged, so only this count makes the effect run again.
      setAttempt(attempt + 1);
    },
  };
}
