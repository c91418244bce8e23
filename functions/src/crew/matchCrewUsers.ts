import type { ContactItem, MatchOrder } from '@/services/crew/matchedAccount';
import { phoneKey } from '@/utils/text/phoneDigits';
import type { PlayerSearch } from '../chess/keepPlayerSearch';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { withId } from '../shared/documentsOf';
import { invalid, readTexts } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';
import { isSeafarer, noteKnownAccounts } from './knownAccounts';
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

/** Seafarers whom others find by one of these values. */
async function findBy(field: keyof PlayerSearch, values: readonly string[]): Promise<string[]> {
  const wanted = [...new Set(values.filter(Boolean))];
  const groups = Array.from({ length: Math.ceil(wanted.length / VALUES_PER_QUERY) }, (_, at) =>
    wanted.slice(at * VALUES_PER_QUERY, (at + 1) * VALUES_PER_QUERY),
  );
  const found = await Promise.all(
    groups.map((group) => db.collection('playerSearch').where(field, 'in', group).get()),
  );
  return found.flatMap(({ docs }) => docs.map(({ id }) => id));
}

async function findAccounts(items: readonly ContactItem[]): Promise<KnownAccount[]> {
  const found = await Promise.all([
    findBy(
      'email',
      items.map(({ email }) => emailKey(email)),
    ),
    findBy(
      'phone',
      items.map(({ phone }) => phoneKey(phone)),
    ),
  ]);
  const uids = [...new Set(found.flat())];
  if (uids.length === 0) return [];
  const stored = await db.getAll(...uids.map((uid) => db.doc(`users/${uid}`)));
  return stored
    .filter(({ exists }) => exists)
    .map((account) => ({ ...withId<KnownAccount>(account), uid: account.id }))
    .filter(isSeafarer);
}

/** Which of these people have a seafarer's account already, before a company has new ones made for them. */
export const matchCrewUsers = callable(readQuestion, async ({ items, order }, caller) => {
  const { companyUid } = await companyOf(caller, 'crew', 'jobs');
  await countUse(LIMIT, companyUid, items.length);
  const accounts = await findAccounts(items);
  const matches = items.map((item) => matchContact(item, order, accounts));
  await noteKnownAccounts(companyUid, [...new Set(matches.flatMap((match) => match?.uid ?? []))]);
  return { matches };
});
