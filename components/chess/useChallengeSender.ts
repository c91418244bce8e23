import { useEffect, useRef } from 'react';
import { useAuth } from '@/components/core/useAuth';
import type { Profile } from '@/services/account/accountDocument';
import { listSource, useLive } from '@/services/backend/useLive';
import type { ChessPlayer } from '@/services/chess/chessGame';
import { ensureChessProfile, readChessProfile } from '@/services/chess/chessProfileService';
import { createChallenge, respondToChallenge, watchInvitations } from '@/services/chess/gameService';
import type { ChessOpponent } from '@/services/chess/tournament';
import { readWorkplace } from '@/services/crew/readWorkplace';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';
import { quietly } from '@/utils/quietly';
import { asName } from '@/utils/text/asName';

const INVITATIONS = listSource(async () => watchInvitations);

/** Only older registry records name the rank. */
type RegistryRank = { gemiadamiData?: { rank?: string } | null };

const rankOf = (account: Profile | null) =>
  account?.rank || account?.position || (account as RegistryRank | null)?.gemiadamiData?.rank || null;

/** A card as friends and search results have it; friends come without a rating. */
async function cardOf({
  uid,
  name,
  photoURL,
  rank,
  vessel,
  companyUid,
  rating,
}: ChessOpponent): Promise<ChessPlayer> {
  return {
    ...{ uid, name: asName(name) || 'Denizci', photoURL: photoURL ?? null, rank: rank ?? null },
    ...{ vessel: vessel ?? null, companyUid: companyUid ?? null },
    rating: rating ?? (await readChessProfile(uid))?.rating ?? CHESS_DEFAULT_RATING,
  };
}

/** The one way in which screens invite somebody to a game. */
export function useChallengeSender() {
  const { user, userData } = useAuth();
  const { items: invitations } = useLive(INVITATIONS, user?.uid ?? null);
  const newest = useRef(invitations);
  useEffect(() => {
    newest.current = invitations;
  }, [invitations]);

  async function sendChallengeTo(opponent: ChessOpponent, moveTimeLimitHours: number): Promise<string> {
    if (!user) throw new Error('Oturum bulunamadı.');
    /** Who is invited to the same game already begins it, by a single request. */
    async function acceptOpen() {
      const wanted = newest.current.find(
        (game) => game.createdBy === opponent.uid && game.moveTimeLimitHours === moveTimeLimitHours,
      );
      // One that was withdrawn this moment is answered by an invitation of one's own.
      return wanted && respondToChallenge(wanted, user!.uid, true).then(() => wanted.id, quietly);
    }
    const begun = await acceptOpen();
    if (begun) return begun;
    const shown = async () => ({
      name: userData?.name,
      photoURL: userData?.photoURL || user.photoURL,
      rank: rankOf(userData),
      ...(await readWorkplace(user.uid, userData)),
    });
    // What needs no other answer is asked for together: each wait is long at sea.
    const [profile, opponentCard] = await Promise.all([
      ensureChessProfile(user.uid, shown()),
      cardOf(opponent),
    ]);
    const { uid, name, photoURL, rank, vessel, companyUid, rating } = profile;
    const ownCard = { uid, name, photoURL, rank, vessel, companyUid, rating };
    return (await acceptOpen()) || createChallenge(ownCard, opponentCard, moveTimeLimitHours);
  }

  return { sendChallengeTo };
}
