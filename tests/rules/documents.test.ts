import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { type Client, LocalBackend } from '../support/localBackend';
import { addressOf, moveIn, tidyUp } from '../support/people';
import {
  accounts,
  activation,
  companyVerification,
  registration,
  returning,
  secondForm,
} from './cases/accounts';
import { answering, applying, jobMarketOfTheAccount } from './cases/applications';
import { career, news } from './cases/career';
import { chats, staff, staffInCharge } from './cases/chats';
import { chess, oneChallenge, playing, tournaments } from './cases/chess';
import { companies, companysOwn, staffOfNobody } from './cases/companies';
import { contact } from './cases/contact';
import { documents, wallet } from './cases/documents';
import { crew, ships } from './cases/fleet';
import { gamification } from './cases/gamification';
import { logs } from './cases/logs';
import { feedback, messages, surveys } from './cases/messages';
import { applicants, companyMoves, eachStatus, home, posts } from './cases/recruiting';
import { type Cases, type Deed, list, write } from './deeds';

const TABLES: Record<string, Cases> = {
  registration,
  'registration once more': secondForm,
  'registration after a ban': returning,
  'the own account': accounts,
  activation,
  'company verification': companyVerification,
  'what a company has': companies,
  'what it keeps for itself': companysOwn,
  'staff whose company may do nothing': staffOfNobody,
  applying,
  'answering a company': answering,
  'saved and seen posts, documents': jobMarketOfTheAccount,
  'messages from Keldo': messages,
  feedback,
  surveys,
  'home and profile': home,
  posts,
  'what a company does with an application': companyMoves,
  'whom it rejects or hires': eachStatus,
  'what a company learns and notes': applicants,
  "a company's card and staff": staff,
  'staff who look after the staff': staffInCharge,
  'chats and friends': chats,
  crew,
  ships,
  'documents and exams': documents,
  "a seafarer's papers": wallet,
  'mentor and career profile': career,
  news,
  'points, days and badges': gamification,
  'chess profiles and challenges': chess,
  'one challenge at a time': oneChallenge,
  'a game of chess': playing,
  tournaments,
  contact,
  logs,
  'everything else': {
    'company may not': {
      'read an unknown collection': list('secrets'),
      'write there': write('secrets/s', {}),
    },
  },
};

let backend: LocalBackend;
const clients = new Map<string, Client>();

beforeAll(async () => {
  // The rules alone: server functions would add to what a case is given.
  backend = await LocalBackend.start({}, ['--functions', 'none'], false);
  await moveIn(backend.admin);
});
beforeEach(() => tidyUp(backend.admin));
afterAll(() => backend?.stop());

async function moveInAlso(given: NonNullable<Cases['given']>) {
  const batch = backend.admin.db.batch();
  for (const [path, data] of Object.entries(given)) {
    if (data) batch.set(backend.admin.db.doc(path), data);
    else batch.delete(backend.admin.db.doc(path));
  }
  await batch.commit();
}

async function outcomeOf(deed: Deed, visitor: string): Promise<string> {
  const known = clients.get(visitor);
  const client = known ?? (visitor === 'guest' ? backend.visit() : await backend.signIn(addressOf(visitor)));
  clients.set(visitor, client);
  return deed(client.db).then(
    () => 'allowed',
    (error) => error.code,
  );
}

// Never a second try: what the first one has left behind can refuse what the rules allow.
describe.each(Object.entries(TABLES))('%s', { retry: 0 }, (_, { given = {}, ...cases }) => {
  beforeEach(() => moveInAlso(given));
  afterAll(() => moveInAlso(Object.fromEntries(Object.keys(given).map((path) => [path, null]))));
  const deeds = Object.entries(cases).flatMap(([who, table]) =>
    Object.entries(table).map(([what, deed]) => ({ who, what, deed })),
  );
  it.each(deeds)('$who $what', async ({ who, deed }) => {
    const expected = who.endsWith('may') ? 'allowed' : 'permission-denied';
    expect(await outcomeOf(deed, who.split(' ')[0]!)).toBe(expected);
  });
});

it('leaves room for more rules: no request above came near what the hosted backend works out', () => {
  expect(backend.log).not.toContain('Access rules:');
});
