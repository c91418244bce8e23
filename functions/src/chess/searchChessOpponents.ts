import type { Query } from 'firebase-admin/firestore';
import { phoneKey } from '@/utils/text/phoneDigits';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid, readTexts } from '../shared/input';
import { countUse, HOUR } from '../shared/rateLimit';
import type { PlayerSearch } from './keepPlayerSearch';
import { playersOf } from './playersOf';
import { wordsOf } from './wordsOf';

const MOST_RESULTS = 20;
/** Some of those who share one word of the name lack the others. */
const MOST_CANDIDATES = 300;
const LIMIT = {
  ...{ action: 'searchChessOpponents', times: 300, per: HOUR },
  message: 'Çok fazla arama yaptınız. Lütfen biraz sonra tekrar deneyin.',
};

function readSearch(data: unknown): string {
  const { q } = readTexts(data, 'q');
  if (q.length < 2 || q.length > 60) throw invalid('Aramak için 2 ile 60 karakter arasında bir metin yazın.');
  return q;
}

/** By a part of the name, or by a complete address or telephone number, so that nobody can feel their way to one. */
async function findPlayers(text: string): Promise<string[]> {
  const players = db.collection('playerSearch');
  const [longest = '', ...others] = wordsOf(text).sort((one, other) => other.length - one.length);
  const phone = phoneKey(text);
  const queries: Query[] = [players.where('email', '==', text.toLowerCase()).limit(MOST_RESULTS)];
  if (phone) queries.push(players.where('phone', '==', phone).limit(MOST_RESULTS));
  const named = players.where('beginnings', 'array-contains', longest).limit(MOST_CANDIDATES);
  const [byName, ...complete] = await Promise.all([named, ...queries].map((query) => query.get()));
  const fitting = byName!.docs.filter((found) => {
    const { beginnings } = found.data() as PlayerSearch;
    return others.every((word) => beginnings.includes(word));
  });
  return [...new Set([...complete.flatMap(({ docs }) => docs), ...fitting].map(({ id }) => id))];
}

export const searchChessOpponents = callable(readSearch, async (text, { uid }) => {
  await countUse(LIMIT, uid);
  const found = (await findPlayers(text)).filter((player) => player !== uid);
  return { results: await playersOf(found.slice(0, MOST_RESULTS)) };
});
