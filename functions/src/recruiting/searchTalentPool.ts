import { FieldPath } from 'firebase-admin/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { PoolPage, PoolQuestion } from '@/services/talentPool/poolCandidate';
import { isSeafarer } from '../crew/knownAccounts';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { invalid, isPathSegment } from '../shared/input';
import { POOL_FIELDS, poolCandidateOf } from './poolCandidateOf';

const PAGE = 25;
/** One more tells whether another page follows. */
const READ_AT_ONCE = PAGE + 1;
/** Also as many as one query compares. */
const MOST_POSITIONS = 30;
const LONGEST_POSITION = 200;

function readQuestion(data: unknown): PoolQuestion & { cursor?: string } {
  const { positions, onlyAvailable, cursor } = (data ?? {}) as Record<string, unknown>;
  const isPosition = (text: unknown) =>
    typeof text === 'string' && text !== '' && text.length <= LONGEST_POSITION;
  if (!Array.isArray(positions) || positions.length === 0 || !positions.every(isPosition))
    throw invalid('Aramak için bir pozisyon seçin.');
  if (positions.length > MOST_POSITIONS)
    throw invalid(`Bir seferde en fazla ${MOST_POSITIONS} pozisyon aranabilir.`);
  if (typeof onlyAvailable !== 'boolean') throw invalid('Eksik veya hatalı bilgi: onlyAvailable');
  if (cursor !== undefined && !isPathSegment(cursor)) throw invalid('Eksik veya hatalı bilgi: cursor');
  return { positions, onlyAvailable, cursor };
}

/** Those of these seafarers who applied to the company themselves. Whom it only invited has not. */
async function applicantsAmong(uids: readonly string[], companyUid: string): Promise<Set<string>> {
  if (uids.length === 0) return new Set();
  const { docs } = await db
    .collection('applications')
    .where('companyUid', '==', companyUid)
    .where('candidateUid', 'in', uids)
    .select('candidateUid', 'source')
    .get();
  const own = docs
    .map((stored) => stored.data() as Partial<Application>)
    .filter(({ source }) => source !== 'pool_invite');
  return new Set(own.map(({ candidateUid }) => candidateUid!));
}

/** Seafarers of some ranks who have not applied to the company, a page at a time, in the order of their ids. */
export const searchTalentPool = callable(
  readQuestion,
  async ({ positions, onlyAvailable, cursor }, caller): Promise<PoolPage> => {
    const { companyUid } = await companyOf(caller, 'crew');
    const ofRank = db.collection('users').where('position', 'in', positions);
    const pool = (onlyAvailable ? ofRank.where('availableForWork', '==', true) : ofRank)
      .orderBy(FieldPath.documentId())
      .select(...POOL_FIELDS)
      .limit(READ_AT_ONCE);

    const rows: PoolPage['rows'] = [];
    let after = cursor;
    while (rows.length <= PAGE) {
      const { docs } = await (after ? pool.startAfter(after) : pool).get();
      const seafarers = docs.filter((stored) => {
        const account = stored.data() as AccountDocument;
        return isSeafarer(account) && account.status !== 'banned';
      });
      const applicants = await applicantsAmong(
        seafarers.map(({ id }) => id),
        companyUid,
      );
      rows.push(
        ...seafarers
          .filter(({ id }) => !applicants.has(id))
          .map((stored) => poolCandidateOf(stored.id, stored.data())),
      );
      after = docs.at(-1)?.id;
      if (docs.length < READ_AT_ONCE) break;
    }
    const page = rows.slice(0, PAGE);
    return { rows: page, ...(rows.length > PAGE && { nextCursor: page.at(-1)!.id }) };
  },
);
