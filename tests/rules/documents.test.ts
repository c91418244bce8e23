import {
  addDoc,
  arrayUnion,
  collection,
  deleteDoc,
  doc,
  type Firestore,
  getCountFromServer,
  getDocFromServer,
  getDocsFromServer,
  limit,
  orderBy,
  type QueryConstraint,
  query,
  serverTimestamp,
  setDoc,
  updateDoc,
  where,
} from 'firebase/firestore';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { type Client, LocalBackend } from './localBackend';
import { addressOf, gemiadamiData, LONG_AGO, moveIn, type Person, tidyUp } from './people';

let backend: LocalBackend;
const clients = new Map<string, Client>();

beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
});
beforeEach(() => tidyUp(backend.admin));
afterAll(() => backend?.stop());

async function clientOf(person: Person | 'guest'): Promise<Client> {
  const client =
    clients.get(person) ?? (person === 'guest' ? backend.visit() : await backend.signIn(addressOf(person)));
  clients.set(person, client);
  return client;
}

type Deed = (db: Firestore) => Promise<unknown>;
type Fields = Record<string, unknown>;
const read =
  (path: string): Deed =>
  (db) =>
    getDocFromServer(doc(db, path));
const list =
  (path: string, ...filters: QueryConstraint[]): Deed =>
  (db) =>
    getDocsFromServer(query(collection(db, path), ...filters));
const count =
  (path: string, ...filters: QueryConstraint[]): Deed =>
  (db) =>
    getCountFromServer(query(collection(db, path), ...filters));
const write =
  (path: string, data: Fields): Deed =>
  (db) =>
    setDoc(doc(db, path), data);
const update =
  (path: string, data: Fields): Deed =>
  (db) =>
    updateDoc(doc(db, path), data);
const add =
  (path: string, data: Fields): Deed =>
  (db) =>
    addDoc(collection(db, path), data);
const remove =
  (path: string): Deed =>
  (db) =>
    deleteDoc(doc(db, path));

const YES = true;
const NO = false;
type Case = [may: boolean, who: Person | 'guest', what: string, deed: Deed];

function cases(title: string, table: Case[]) {
  describe(title, () => {
    it.each(table.map(([may, who, what, deed]) => ({ may, who, what, deed, verb: may ? 'may' : 'may not' })))(
      '$who $verb $what',
      async ({ may, who, deed }) => {
        const outcome = await deed((await clientOf(who)).db).then(
          () => 'allowed',
          (error) => error.code,
        );
        expect(outcome).toBe(may ? 'allowed' : 'permission-denied');
      },
    );
  });
}

const registration = (who: string, more: Fields = {}) => ({
  uid: who,
  email: addressOf(who),
  role: 'candidate',
  createdAt: new Date().toISOString(),
  termsAcceptedAt: new Date().toISOString(),
  aydinlatmaSurumu: '2026-10-07',
  analyticsConsent: false,
  analyticsConsentAt: null,
  isAuthorizedRepresentative: null,
  isAuthorizedRepresentativeAt: null,
  providers: ['password'],
  ...more,
});
const person = {
  name: 'Ada Kıyı',
  firstName: 'Ada',
  lastName: 'Kıyı',
  phone: '+905320000000',
  position: 'Fitter',
  availableForWork: true,
};

cases('registration', [
  [YES, 'newcomer', 'create a seafarer account', write('users/newcomer', registration('newcomer', person))],
  [
    YES,
    'newcomer',
    'type the address in capitals',
    write('users/newcomer', registration('newcomer', { email: 'NEWCOMER@keldo.example' })),
  ],
  [
    YES,
    'newcomer',
    'create a company account',
    write('users/newcomer', registration('newcomer', { role: 'company', companyName: '' })),
  ],
  [
    NO,
    'newcomer',
    'register as staff',
    write('users/newcomer', registration('newcomer', { role: 'sub-user' })),
  ],
  [
    NO,
    'newcomer',
    'arrive approved',
    write('users/newcomer', registration('newcomer', { role: 'company', status: 'Chosen' })),
  ],
  [
    NO,
    'newcomer',
    'use another address',
    write('users/newcomer', registration('newcomer', { email: addressOf('seafarer') })),
  ],
  [
    NO,
    'newcomer',
    'date the account back',
    write('users/newcomer', registration('newcomer', { createdAt: LONG_AGO })),
  ],
  [NO, 'newcomer', 'register another person', write('users/somebody', registration('somebody'))],
  [
    NO,
    'seafarer',
    'register again over the own account',
    write('users/seafarer', registration('seafarer', person)),
  ],
]);

cases('the own account', [
  [YES, 'newcomer', 'look for an account that is not there', read('users/newcomer')],
  [YES, 'unverified', 'read it', read('users/unverified')],
  [YES, 'banned', 'read it', read('users/banned')],
  [NO, 'banned', 'write anything to it', update('users/banned', { lastActiveAt: serverTimestamp() })],
  [
    YES,
    'unverified',
    'note the sign-in',
    update('users/unverified', { lastActiveAt: serverTimestamp(), pushTokens: [] }),
  ],
  [
    NO,
    'unverified',
    'do more before the address is verified',
    update('users/unverified', { activationSkipped: true }),
  ],
  [
    YES,
    'veteran',
    'go on with an old unverified address',
    update('users/veteran', { activationSkipped: true }),
  ],
  ...['role', 'companyUid', 'status', 'profileViews', 'isPhoneVerified'].map(
    (field): Case => [NO, 'seafarer', `write its ${field}`, update('users/seafarer', { [field]: 'company' })],
  ),
  [NO, 'staff', 'extend the own permissions', update('users/staff', { 'permissions.profile': true })],
  [YES, 'staff', 'keep its language', update('users/staff', { dil: 'en' })],
  [NO, 'seafarer', 'keep a language', update('users/seafarer', { dil: 'en' })],
  [
    YES,
    'seafarer',
    'link a Google account',
    update('users/seafarer', { providers: arrayUnion('google.com'), photoURL: 'https://p.example/1' }),
  ],
  [
    NO,
    'seafarer',
    'claim another way of signing in',
    update('users/seafarer', { providers: arrayUnion('admin') }),
  ],
  [
    YES,
    'seafarer',
    'leave the analytics question open',
    update('users/seafarer', { analyticsConsent: false, analyticsConsentAt: null }),
  ],
  [NO, 'seafarer', 'delete it', remove('users/seafarer')],
]);

cases('activation', [
  [
    YES,
    'seafarer',
    'take over what the registry answered',
    update('users/seafarer', {
      gemiadamiData,
      cuzdanNo: 'S00000001',
      isVerified: true,
      activationSkipped: false,
    }),
  ],
  [
    NO,
    'seafarer',
    'change a word of it',
    update('users/seafarer', { gemiadamiData: { ...gemiadamiData, competences: [] } }),
  ],
  [NO, 'seafarer', 'call itself verified without it', update('users/seafarer', { isVerified: true })],
  [NO, 'colleague', "take over another person's record", update('users/colleague', { gemiadamiData })],
  [YES, 'seafarer', 'skip it', update('users/seafarer', { activationSkipped: true })],
  [
    YES,
    'seafarer',
    'correct the name',
    update('users/seafarer', { firstName: 'Deniz', lastName: 'Akın', name: 'Deniz Akın' }),
  ],
  [NO, 'seafarer', 'write the registry answer', write('registryAnswers/seafarer', { record: {} })],
  [NO, 'seafarer', 'read the registry answer', read('registryAnswers/seafarer')],
]);

cases('company verification', [
  [
    YES,
    'rival',
    'send documents again',
    update('users/rival', {
      documentPath: 'companies/rival/vergi_levhasi.pdf',
      status: 'Pending',
      isVerified: false,
    }),
  ],
  [NO, 'rival', 'approve itself', update('users/rival', { documentPath: 'x', isVerified: true })],
  [NO, 'seafarer', 'ask for it', update('users/seafarer', { testRequest: true, status: 'Pending' })],
]);

const ofCompany = where('companyUid', '==', 'company');
cases('what a company has', [
  ...(['ships', 'crew', 'jobs', 'applications'] as const).flatMap((name): Case[] => [
    [YES, 'company', `list its ${name}`, list(name, ofCompany, limit(100))],
    [YES, 'staff', `list their company's ${name}`, list(name, ofCompany, limit(100))],
    [NO, 'rival', `list another company's ${name}`, list(name, ofCompany)],
    [NO, 'company', `list all ${name}`, list(name)],
    [NO, 'guest', `list ${name}`, list(name, ofCompany)],
  ]),
  [YES, 'staff', 'count the posts', count('jobs', ofCompany)],
  [YES, 'staff', 'list the newest posts', list('jobs', ofCompany, orderBy('createdAt', 'desc'), limit(100))],
  [
    YES,
    'staff',
    'list unread applications',
    list('applications', ofCompany, where('unreadCompany', '==', true), limit(500)),
  ],
  [YES, 'staff', "read their company's account", read('users/company')],
  [NO, 'rival', "read another company's account", read('users/company')],
  [NO, 'staff', "read a stranger's account", read('users/seafarer')],
  [
    YES,
    'seafarer',
    'list the own applications',
    list('applications', where('candidateUid', '==', 'seafarer'), orderBy('appliedAt', 'desc'), limit(100)),
  ],
  [
    YES,
    'company',
    'look for applications of its own',
    list('applications', where('candidateUid', '==', 'company'), orderBy('appliedAt', 'desc')),
  ],
  [
    NO,
    'colleague',
    "list another seafarer's applications",
    list('applications', where('candidateUid', '==', 'seafarer')),
  ],
  [YES, 'seafarer', 'find the own crew records', list('crew', where('userUid', '==', 'seafarer'))],
  [YES, 'seafarer', 'carry a new name into them', update('crew/c1', { name: 'Deniz Akın' })],
  [
    NO,
    'seafarer',
    'change more than the name there',
    update('crew/c1', { name: 'Deniz', vessel: 'Mavi Yıldız' }),
  ],
  [NO, 'colleague', "rename another's crew record", update('crew/c1', { name: 'Poyraz' })],
  [NO, 'banned', 'find crew records', list('crew', where('userUid', '==', 'banned'))],
]);

cases('notifications and messages from Keldo', [
  [
    YES,
    'staff',
    "read their company's notifications",
    list('users/company/notifications', orderBy('createdAt', 'desc'), limit(5)),
  ],
  [YES, 'staff', 'mark them as read', update('users/company/notifications/n1', { read: true, isRead: true })],
  [NO, 'staff', 'mark them as unread', update('users/company/notifications/n1', { read: false })],
  [NO, 'company', 'rewrite them', update('users/company/notifications/n1', { read: true, title: 'x' })],
  [NO, 'rival', "read another company's notifications", list('users/company/notifications')],
  [YES, 'seafarer', 'read the own favorites', list('users/seafarer/favorites')],
  [YES, 'seafarer', 'read the newest broadcast', list('broadcasts', orderBy('createdAt', 'desc'), limit(1))],
  [NO, 'seafarer', 'publish a broadcast', add('broadcasts', { title: 'x' })],
  [NO, 'guest', 'read broadcasts', list('broadcasts')],
  [NO, 'banned', 'read broadcasts', list('broadcasts')],
  [YES, 'seafarer', 'read the own support chat', read('support_chats/seafarer')],
  [NO, 'colleague', "read another's support chat", read('support_chats/seafarer')],
  [NO, 'seafarer', 'read the outbox', list('outbox')],
  [NO, 'seafarer', 'reset a rate limit', remove('rateLimits/r1')],
]);

const note = {
  text: 'Harita',
  page: 'fleet',
  authorName: 'Ada',
  status: 'beklemede',
  createdAt: serverTimestamp(),
};
cases('feedback', [
  [YES, 'staff', 'leave a note for their company', add('feedback/company/notes', note)],
  [YES, 'staff', 'raise the flag of their company', update('users/company', { hasPendingFeedback: true })],
  [NO, 'staff', 'lower the flag', update('users/company', { hasPendingFeedback: false })],
  [YES, 'staff', 'read the notes', list('feedback/company/notes', orderBy('createdAt', 'desc'), limit(20))],
  [NO, 'company', 'answer itself', add('feedback/company/notes', { ...note, status: 'cozuldu' })],
  [NO, 'company', 'date a note', add('feedback/company/notes', { ...note, createdAt: new Date(0) })],
  [NO, 'company', 'rewrite a note', update('feedback/company/notes/f1', { text: 'x' })],
  [NO, 'rival', 'leave a note for others', add('feedback/company/notes', note)],
]);

const vote = (options: Fields[], voters: unknown = ['colleague', 'seafarer'], id = 'open') =>
  update(`surveys/${id}`, { options, voters });
const a = { id: 'a', text: 'A', votes: 2 };
const b = { id: 'b', text: 'B' };
cases('surveys', [
  [YES, 'seafarer', 'find the active one', list('surveys', where('isActive', '==', true), limit(1))],
  [YES, 'seafarer', 'vote', vote([{ ...a, votes: 3 }, b])],
  [YES, 'seafarer', 'give the first vote of an option', vote([a, { ...b, votes: 1 }])],
  [
    NO,
    'seafarer',
    'vote for two options',
    vote([
      { ...a, votes: 3 },
      { ...b, votes: 1 },
    ]),
  ],
  [NO, 'seafarer', 'vote twice at once', vote([{ ...a, votes: 4 }, b])],
  [
    NO,
    'seafarer',
    "take another's vote away",
    vote([
      { ...a, votes: 1 },
      { ...b, votes: 2 },
    ]),
  ],
  [NO, 'seafarer', 'reword an option', vote([{ ...a, text: 'Z', votes: 3 }, b])],
  [NO, 'seafarer', 'vote in silence', vote([{ ...a, votes: 3 }, b], ['colleague'])],
  [NO, 'seafarer', "vote in another's name", vote([{ ...a, votes: 3 }, b], ['colleague', 'company'])],
  [NO, 'colleague', 'vote again', vote([{ ...a, votes: 3 }, b], ['colleague', 'colleague'])],
  [NO, 'seafarer', 'vote after the end', vote([{ id: 'a', text: 'A', votes: 1 }], ['seafarer'], 'closed')],
]);

const log = {
  context: 'email_auth',
  errorMessage: 'Ağ hatası',
  errorCode: 'UNKNOWN_CODE',
  userId: 'unauthenticated',
  extraData: { mode: 'login', email: 'biri@keldo.example' },
  platform: 'web',
  createdAt: serverTimestamp(),
  appVersion: '1.3.0',
  status: 'new',
};
const activity = {
  userId: 'seafarer',
  action: 'login',
  details: null,
  platform: 'web',
  createdAt: serverTimestamp(),
};
cases('logs', [
  [YES, 'guest', 'report a failed sign-in', add('error_logs', log)],
  [
    YES,
    'seafarer',
    'report a crash',
    add('error_logs', { ...log, severity: 'fatal', extraData: { stack: null } }),
  ],
  [NO, 'guest', 'fill the log', add('error_logs', { ...log, errorMessage: 'x'.repeat(6000) })],
  [
    NO,
    'guest',
    'hide a long text in it',
    add('error_logs', { ...log, extraData: { stack: 'x'.repeat(6000) } }),
  ],
  [NO, 'guest', 'add fields of its own', add('error_logs', { ...log, more: 1 })],
  [NO, 'banned', 'report anything', add('error_logs', log)],
  [NO, 'company', 'read the log', list('error_logs')],
  [YES, 'seafarer', 'log the own sign-in', add('activity_logs', activity)],
  [
    YES,
    'seafarer',
    'say where',
    add('activity_logs', { ...activity, details: { context: 'app_layout_init' } }),
  ],
  [NO, 'colleague', "log another's sign-in", add('activity_logs', activity)],
  [NO, 'guest', 'log an activity', add('activity_logs', activity)],
]);

cases('everything else', [
  [NO, 'company', 'read an unknown collection', list('secrets')],
  [NO, 'company', 'write an unknown collection', add('secrets', { a: 1 })],
]);
