import type { AccountDocument } from '@/services/account/accountDocument';
import type { ChessPlayer } from '@/services/chess/chessGame';
import type { ChessProfile } from '@/services/chess/chessProfile';
import type { CrewMember } from '@/services/crew/crewMember';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';
import { readTime } from '@/utils/dates/readTime';
import { asName } from '@/utils/text/asName';
import { db } from '../shared/backend';
import { documentsOf } from '../shared/documentsOf';

const MOST_IN_QUERY = 30;

const createdAt = (member: CrewMember) => readTime(member.createdAt) ?? 0;

/** The newest crew record of each of these accounts: what a company says of them, not they themselves. */
export async function crewRecordsOf(uids: readonly string[]): Promise<Map<string, CrewMember>> {
  const parts = Array.from({ length: Math.ceil(uids.length / MOST_IN_QUERY) }, (_, part) =>
    uids.slice(part * MOST_IN_QUERY, (part + 1) * MOST_IN_QUERY),
  );
  const found = await Promise.all(
    parts.map((part) => documentsOf<CrewMember>(db.collection('crew').where('userUid', 'in', part))),
  );
  const records = found.flat().sort((one, other) => createdAt(one) - createdAt(other));
  return new Map(records.map((record) => [record.userUid!, record]));
}

const readAll = async (collection: string, uids: readonly string[]) =>
  uids.length ? db.getAll(...uids.map((uid) => db.doc(`${collection}/${uid}`))) : [];

/** Player cards of these accounts, in their order; whose account is gone is left out. */
export async function playersOf(uids: readonly string[]): Promise<ChessPlayer[]> {
  const [accounts, profiles, crew] = await Promise.all([
    readAll('users', uids),
    readAll('chessProfiles', uids),
    crewRecordsOf(uids),
  ]);
  return accounts.flatMap((stored, index) => {
    const account: AccountDocument | undefined = stored.data();
    if (!account) return [];
    const profile = profiles[index]!.data() as ChessProfile | undefined;
    const member = crew.get(stored.id);
    return {
      uid: stored.id,
      name: asName(account.name) || asName(member?.name) || 'Denizci',
      photoURL: account.photoURL || null,
      rank: account.rank || account.position || member?.rank || null,
      vessel: member?.vessel || null,
      companyUid: member?.companyUid ?? null,
      rating: profile?.rating ?? CHESS_DEFAULT_RATING,
    };
  });
}
