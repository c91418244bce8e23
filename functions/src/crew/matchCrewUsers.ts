import type { UserRecord } from 'firebase-admin/auth';
import type { ContactItem, MatchOrder } from '@/services/crew/matchedAccount';
import { isEmail } from '@/utils/text/isEmail';
import { phoneKey } from '@/utils/text/phoneDigits';
import { auth, db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { withId } from '../shared/documentsOf';
import { invalid, readTexts } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';
import { hasProvenAddress, isSeafarer, noteKnownAccounts } from './knownAccounts';
import { emailKey, type KnownAccount, matchContact } from './matchContact';

const MOST_ITEMS = 50;
const VALUES_PER_QUERY = 30;

/** Enough for several large crew lists; whoever tries out numbers gets no further. */
const LIMIT = {
  ...{ action: 'matchCrewUsers', times: 6000, per: DAY },
  message: 'Bugün çok fazla kişi için Keldo hesabı aradınız. Lütfen yarın tekrar deneyin.',
};

function readQuestion(data: unknown) {
  const { items, order } = (data ?? {}) as { items?: unknown; order?: unknown };
  if (!Array.isArray(items) || items.length > MOST_ITEMS)
    throw invalid(`Bir seferde en fazla ${MOST_ITEMS} kişi aranabilir.`);
  if (order !== 'phone-first' && order !== 'email-first') throw invalid('Eksik veya hatalı bilgi: order');
  return { order: order as MatchOrder, items: items.map((item) => readTexts(item, 'email', 'phone')) };
}

/** Whom others find by one of these numbers. */
async function findByPhone(items: readonly ContactItem[]): Promise<string[]> {
  const numbers = [...new Set(items.map(({ phone }) => phoneKey(phone)).filter(Boolean))];
  const groups = Array.from({ length: Math.ceil(numbers.length / VALUES_PER_QUERY) }, (_, at) =>
    numbers.slice(at * VALUES_PER_QUERY, (at + 1) * VALUES_PER_QUERY),
  );
  const found = await Promise.all(
    groups.map((group) => db.collection('playerSearch').where('phone', 'in', group).get()),
  );
  return found.flatMap(({ docs }) => docs.map(({ id }) => id));
}

/** The sign-ins with one of these addresses. */
async function findByAddress(items: readonly ContactItem[]): Promise<Map<string, UserRecord>> {
  const addresses = new Set(items.map(({ email }) => emailKey(email)).filter(isEmail));
  const { users } = await auth.getUsers([...addresses].map((email) => ({ email })));
  return new Map(users.map((signIn) => [signIn.uid, signIn]));
}

async function findAccounts(items: readonly ContactItem[], companyUid: string): Promise<KnownAccount[]> {
  const [signIns, byPhone] = await Promise.all([findByAddress(items), findByPhone(items)]);
  const uids = [...new Set([...signIns.keys(), ...byPhone])];
  if (uids.length === 0) return [];
  const stored = await db.getAll(...uids.map((uid) => db.doc(`users/${uid}`)));
  return stored
    .filter(({ exists }) => exists)
    .map((found) => {
      const account = { ...withId<KnownAccount>(found), uid: found.id };
      const signIn = signIns.get(found.id);
      const isProven = signIn && hasProvenAddress(account, signIn, companyUid);
      return { ...account, email: isProven ? signIn.email : undefined };
    })
    .filter((account) => isSeafarer(account) && account.status !== 'banned');
}

/** Which of these people have a seafarer's account already, before a company has new ones made for them. */
export const matchCrewUsers = callable(readQuestion, async ({ items, order }, caller) => {
  const { companyUid } = await companyOf(caller, 'crew', 'jobs');
  await countUse(LIMIT, companyUid, items.length);
  const accounts = await findAccounts(items, companyUid);
  const matches = items.map((item) => matchContact(item, order, accounts));
  await noteKnownAccounts(companyUid, [...new Set(matches.flatMap((match) => match?.uid ?? []))]);
  return { matches };
});
