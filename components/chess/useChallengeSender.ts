import { useAuth } from '@/components/core/useAuth';
import type { Profile } from '@/services/account/accountDocument';
import type { ChessPlayer } from '@/services/chess/chessGame';
import { ensureChessProfile, readChessProfile } from '@/services/chess/chessProfileService';
import { createChallenge } from '@/services/chess/gameService';
import type { ChessOpponent } from '@/services/chess/tournament';
import { readWorkplace } from '@/services/crew/readWorkplace';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';
import { asName } from '@/utils/text/asName';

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

  async function sendChallengeTo(opponent: ChessOpponent, moveTimeLimitHours: number): Promise<string> {
    if (!user) throw new Error('Oturum bulunamadı.');
    const [workplace, opponentCard] = await Promise.all([
      readWorkplace(user.uid, userData),
      cardOf(opponent),
    ]);
    const profile = await ensureChessProfile(user.uid, {
      name: userData?.name,
      photoURL: userData?.photoURL || user.photoURL,
      rank: rankOf(userData),
      ...workplace,
    });
    const { uid, name, photoURL, rank, vessel, companyUid, rating } = profile;
    const ownCard = { uid, name, photoURL, rank, vessel, companyUid, rating };
    return createChallenge(ownCard, opponentCard, moveTimeLimitHours);
  }

  return { sendChallengeTo };
}
