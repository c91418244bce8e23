import { Timestamp } from 'firebase-admin/firestore';
import type { AdminServices } from '../../operator/connect';
import { pause } from '../../utils/pause';
import { LocalBackend, PASSWORD } from './localBackend';

export const LONG_AGO = '2026-01-05T08:00:00.000Z';
const RECENTLY = '2026-12-01T08:00:00.000Z';

/** Who meets the rules; the id is also the name in the table of cases. Nobody has a document of their own but these. */
const PEOPLE = {
  seafarer: { verified: true, account: { role: 'candidate', name: 'Deniz Akıntı' } },
  colleague: {
    verified: true,
    account: {
      role: 'candidate',
      name: 'Poyraz Kumsal',
      activeApplicationLock: { applicationId: 'requested-colleague', companyName: 'Mavi Ufuk' },
    },
  },
  company: { verified: true, account: { role: 'company', status: 'Chosen', companyName: 'Mavi Ufuk' } },
  staff: {
    verified: true, // their company vouches for the address
    account: { role: 'sub-user', companyUid: 'company', permissions: { crew: true } },
  },
  rival: { verified: true, account: { role: 'company', status: 'Chosen' } },
  banned: { verified: true, account: { role: 'candidate', status: 'banned' } },
  unverified: { verified: false, account: { role: 'candidate' } },
  veteran: { verified: false, account: { role: 'candidate', createdAt: LONG_AGO } },
  newcomer: { verified: false, account: null },
  // Whose sign-in still says so, for up to an hour.
  formerStaff: { verified: true, account: null, claims: { companyUid: 'company' } },
};
export type Person = keyof typeof PEOPLE;

export const addressOf = (person: string) => `${person}@keldo.example`;

const REGISTRY_RECORD = {
  personalInfo: { name: 'DENİZ', surname: 'AKINTI' },
  walletInfo: { number: 'S00000001', statusId: 1 },
  competences: [{ stcwRule: 'II/2', definitions: ['Kaptan'], operations: [] }],
};
export const gemiadamiData = {
  ...REGISTRY_RECORD,
  source: 'cloud-function',
  verifiedAt: '2026-12-31T10:00:00.000Z',
};

const DOCUMENTS = {
  'registryAnswers/seafarer': { record: REGISTRY_RECORD },
  'users/company/notifications/n1': { title: 'Yeni başvuru', read: false },
  'users/seafarer/notifications/n1': { title: 'İlan', read: false },
  'feedback/company/notes/f1': { text: 'Öneri' },
  'support_chats/seafarer': { unreadUser: false },
  'broadcasts/b1': { title: 'Duyuru', createdAt: Timestamp.fromMillis(0) },
  'surveys/open': {
    question: 'Hangisi?',
    isActive: true,
    options: [
      { id: 'a', text: 'A', votes: 2 },
      { id: 'b', text: 'B' },
    ],
    voters: ['colleague'],
  },
  'surveys/closed': { isActive: false, options: [{ id: 'b', text: 'B' }], voters: [] },
  'ships/s1': { companyUid: 'company', name: 'Mavi Yıldız' },
  'jobs/j1': { companyUid: 'company', title: 'Kaptan', createdAt: Timestamp.fromMillis(0) },
  'jobs/j3': { companyUid: 'company', title: 'Aşçı', createdAt: Timestamp.fromMillis(0) },
  'crew/c1': { companyUid: 'company', userUid: 'seafarer', name: 'Deniz' },
  'applications/a1': {
    companyUid: 'company',
    candidateUid: 'seafarer',
    unreadCompany: true,
    appliedAt: Timestamp.fromMillis(0),
  },
  ...applicationsIn({
    requested: { status: 'interview_requested', contactUnlocked: false },
    questions: { status: 'async_interview' },
    offered: { status: 'offer_sent', offerSalary: '4000' },
    called: { status: 'approved', opShip: 'Mavi Yıldız', opPort: 'Mersin' },
    accepted: { status: 'candidate_accepted' },
    hired: { status: 'joined' },
    'requested-colleague': { status: 'interview_requested', candidateUid: 'colleague' },
    'j3-seafarer': { status: 'withdrawn_by_candidate', jobId: 'j3' },
  }),
  'users/seafarer/favorites/j1': { savedAt: Timestamp.fromMillis(0) },
  'metadata/active_companies': { companies: [] },
  'contact_messages/m1': { message: 'Merhaba, yardım eder misiniz?', status: 'new' },
  'outbox/l1': { to: 'biri@keldo.example' },
  'rateLimits/r1': { uses: 1 },
};

function applicationsIn(states: Record<string, object>) {
  const parties = { jobId: 'j1', companyUid: 'company', candidateUid: 'seafarer' };
  return Object.fromEntries(
    Object.entries(states).map(([id, state]) => [`applications/${id}`, { ...parties, ...state }]),
  );
}

export async function moveIn({ auth }: AdminServices): Promise<void> {
  await Promise.all(
    Object.entries(PEOPLE).map(async ([uid, { verified, ...person }]) => {
      await auth.createUser({ uid, email: addressOf(uid), password: PASSWORD, emailVerified: verified });
      if ('claims' in person) await auth.setCustomUserClaims(uid, person.claims);
    }),
  );
}

/** Puts every document back as the cases expect it. */
export async function tidyUp({ db }: AdminServices): Promise<void> {
  const batch = db.batch();
  for (const [uid, { account }] of Object.entries(PEOPLE)) {
    if (account) batch.set(db.doc(`users/${uid}`), { uid, createdAt: RECENTLY, ...account });
    else batch.delete(db.doc(`users/${uid}`));
  }
  for (const [path, data] of Object.entries(DOCUMENTS)) batch.set(db.doc(path), data);
  // What a case may have left behind.
  for (const path of [
    'crew/called',
    'crew/hired',
    'applications/j1-seafarer',
    'users/company/notifications/new',
  ])
    batch.delete(db.doc(path));
  await batch.commit();
}

/** The server functions have started and have followed `tidyUp`: on a busy machine that takes a first test's whole time. */
export async function functionsAwake({ auth }: AdminServices): Promise<void> {
  while (!(await auth.getUser('staff')).customClaims?.companyUid) await pause(100);
}

/** A backend of its own, in which all of them are at home. */
export async function startWithPeople(...how: Parameters<typeof LocalBackend.start>): Promise<LocalBackend> {
  const backend = await LocalBackend.start(...how);
  await moveIn(backend.admin);
  await tidyUp(backend.admin);
  return backend;
}
