/*
 * Tests the callable functions `searchTalentPool` and `inviteCandidateFromPool` against one local
 * backend that serves the whole file. Tests write documents through the admin database and call
 * the functions as one of four signed-in clients. They then compare the answer, and for
 * invitations also the stored application and its notices. `callFunction` turns a rejected call
 * into its error code, so a refusal is compared as a plain string. `tidyUp` runs before each test,
 * and clients keep their sign-in from `beforeAll`.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { type Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, moveIn, tidyUp } from '../tests/support/people';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
/**
 * Empty until `beforeAll` has signed everybody in, so read it only inside tests. The default
 * parameters of `search` and `invite` may name it because they are evaluated at each call.
 */
const clients = {} as Record<'company' | 'staff' | 'rival' | 'seafarer', Client>;

const PARTIES = { companyUid: 'company', candidateUid: 'seafarer' };
const COOK = 'Aşçı (Cook)';
/**
 * The first test picks these by position: 0 phone, 1 email, 2 `tckn`, 3 links, 4 document number,
 * 5 push token. Add new ones at the end, or the stored profile gets the wrong values.
 */
const SECRETS = [
  '+905321112233',
  addressOf('seafarer'),
  '10000000146',
  'https://dosya.example',
  'U1',
  'token',
];
/**
 * Replaces the whole document, so fields it had before are gone; tests that change a single field
 * use `update` instead.
 */
const store = (path: string, data: object) => backend.admin.db.doc(path).set(data);

beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
  for (const visitor of ['company', 'staff', 'rival', 'seafarer'] as const)
    clients[visitor] = await backend.signIn(addressOf(visitor));
});
beforeEach(() => tidyUp(backend.admin));
// `backend` is still undefined if the start failed, and `?.` keeps that from raising a second
// error here.
afterAll(() => backend?.stop());

describe('searchTalentPool', () => {
  const search = (question: object = {}, client = clients.company) =>
    callFunction(client, 'searchTalentPool', { positions: [COOK], onlyAvailable: false, ...question });
  // A refused search answers with a string, which has no `rows`, so this throws instead of passing
  // for an empty page.
  const idsOf = ({ rows }: { rows: { id: string }[] }) => rows.map(({ id }) => id);

  it('tells what a company may know before it has met somebody, and nothing to reach them by', async () => {
    // The date is 22:00 UTC on 14 January, which is 01:00 on the 15th in Turkey, hence
    // `15.01.2027` in the answer. A date formatted in UTC would be a day early.
    await store('users/seafarer', {
      ...{ role: 'candidate', name: 'Deniz Akıntı', position: COOK, phone: SECRETS[0], email: SECRETS[1] },
      ...{ tckn: SECRETS[2], pushToken: SECRETS[5], pushTokens: [SECRETS[5]] },
      availableFrom: new Date('2027-01-14T22:00:00Z'),
      certificates: ['Hijyen', { name: 'Servis', url: SECRETS[3] }],
      documents: {
        passport: { expiryDate: '02.02.2031', hasFile: true, url: SECRETS[3], documentNumber: SECRETS[4] },
      },
      gemiadamiData: {
        personalInfo: { name: 'DENİZ', birthDate: '01.01.1990', nationality: 'TC' },
        competences: [{ stcwRule: 'II/2', definitions: ['Aşçı'] }],
      },
    });
    const answer = await search({}, clients.rival); // to whom the seafarer never applied
    // `toEqual` refuses any further field that has a value, so a newly exposed one fails here even
    // if it is not among `SECRETS`.
    expect(answer).toEqual({
      rows: [
        {
          ...{ id: 'seafarer', name: 'Deniz Akıntı', position: COOK, availableFrom: '15.01.2027' },
          certificates: ['Hijyen', { name: 'Servis' }],
          documents: { passport: { expiryDate: '02.02.2031', hasFile: true } },
          gemiadamiData: {
            rank: 'Aşçı',
            competences: [{ stcwRule: 'II/2', definitions: ['Aşçı'] }],
            personalInfo: { nationality: 'TC' },
          },
        },
      ],
    });
    // Searches the whole answer as text, at any depth. Short entries such as `U1` match inside
    // longer words too, so harmless sample data must not contain them.
    for (const secret of SECRETS) expect(JSON.stringify(answer)).not.toContain(secret);
  });

  it('goes page by page, past those who have applied', async () => {
    // The padding makes the order of the ids as text the same as their order as numbers, in which
    // the pages are expected.
    const cooks = Array.from({ length: 60 }, (_, at) => `cook${String(at).padStart(2, '0')}`);
    const applicants = cooks.slice(10, 20);
    // For even numbers `at % 2` is 0, and spreading 0 adds nothing: `cook00` lacks the field
    // altogether, `cook01` has it set to true.
    for (const [at, uid] of cooks.entries())
      await store(`users/${uid}`, { position: COOK, ...(at % 2 && { availableForWork: true }) });
    for (const uid of applicants)
      await store(`applications/j1-${uid}`, { companyUid: 'company', candidateUid: uid, status: 'pending' });
    // An invitation sent by the company itself does not count as an application, nor does one made
    // to another company: `cook00` and `cook01` both stay in the expected rows.
    const invited = { companyUid: 'company', candidateUid: 'cook00', source: 'pool_invite' };
    await store('applications/j1-cook00', invited);
    await store('applications/j9-cook01', { companyUid: 'rival', candidateUid: 'cook01' });
    await store('users/cook60', { position: COOK, role: 'company' });
    await store('users/cook61', { position: COOK, status: 'banned' });

    // Of 60 cooks 10 have applied, which leaves 50. The first page is filled up past the gap, with
    // `cook00` to `cook09` and `cook20` to `cook34`; the second holds the last 25 and gives no
    // cursor.
    const first = await search();
    const second = await search({ cursor: first.nextCursor });
    expect(first.rows).toHaveLength(25);
    expect(second.nextCursor).toBeUndefined();
    const others = cooks.filter((uid) => !applicants.includes(uid));
    expect([...idsOf(first), ...idsOf(second)]).toEqual(others);
    // Of the 30 odd numbers five have applied, so 25 remain and just fit the single page asked for
    // here. More cooks would need a second search.
    const ready = others.filter((uid) => Number(uid.slice(4)) % 2);
    expect(idsOf(await search({ onlyAvailable: true }))).toEqual(ready);
  });

  it('is for the staff of approved companies, and for questions that can be asked', async () => {
    expect(await search({}, clients.staff)).toHaveProperty('rows');
    expect(await search({}, clients.seafarer)).toBe('functions/permission-denied');
    // `update` replaces the whole `permissions` map, so `jobs` is the only one left. The refusal
    // must follow without a new sign-in.
    await backend.admin.db.doc('users/staff').update({ permissions: { jobs: true } });
    expect(await search({}, clients.staff)).toBe('functions/permission-denied');
    await backend.admin.db.doc('users/rival').update({ status: 'Pending' });
    expect(await search({}, clients.rival)).toBe('functions/permission-denied');
    // Each entry spoils one field of an otherwise valid question, asked by a company that may
    // search, so the code can only come from that field.
    for (const wrong of [
      { positions: [] },
      { positions: COOK },
      { positions: [''] },
      { positions: Array(31).fill(COOK) },
      { onlyAvailable: 'evet' },
      { cursor: 'users/a' },
    ])
      expect(await search(wrong), JSON.stringify(wrong)).toBe('functions/invalid-argument');
  });
});

describe('inviteCandidateFromPool', () => {
  // The id joins job and candidate, so there is one application for each pair and a new invitation
  // lands on the old document.
  const INVITATION = 'applications/j1-seafarer';
  const invite = (more: object = {}, client = clients.staff) =>
    callFunction(client, 'inviteCandidateFromPool', {
      ...{ candidateUid: 'seafarer', jobId: 'j1', note: ' Merhaba ' },
      ...more,
    });
  beforeEach(() => backend.admin.db.doc('jobs/j1').update({ status: 'active' }));

  it('asks the seafarer, who hears of it', async () => {
    await backend.admin.db.doc('users/seafarer').update({ position: COOK });
    expect(await invite()).toEqual({ candidateName: 'Deniz Akıntı', jobTitle: 'Kaptan' });
    const stored = (await backend.admin.db.doc(INVITATION).get()).data()!;
    // The times depend on when the test runs, so they are taken out and checked on their own;
    // everything else must match exactly.
    const { appliedAt, requestedAt, createdAt, updatedAt, ttlExpiry, ...told } = stored;
    expect(told).toEqual({
      ...{ jobId: 'j1', jobTitle: 'Kaptan', companyUid: 'company', companyName: 'Mavi Ufuk' },
      ...{ candidateUid: 'seafarer', candidateName: 'Deniz Akıntı', candidatePosition: COOK },
      ...{
        status: 'interview_requested',
        source: 'pool_invite',
        inviteNote: 'Merhaba',
        initiatedBy: 'company',
      },
      ...{ contactUnlocked: false, applicationLocked: false, reminderSent: false },
    });
    for (const time of [requestedAt, createdAt, updatedAt]) expect(time).toEqual(appliedAt);
    // 72 hours are 259,200,000 ms, and divided by 3,600,000 that gives 72. Rounding forgives less
    // than half an hour.
    expect(Math.round((ttlExpiry.toMillis() - appliedAt.toMillis()) / 3_600_000)).toBe(72);
    const notices = backend.admin.db.collection('users/seafarer/notifications');
    const [notice] = (await notices.where('applicationId', '==', 'j1-seafarer').get()).docs;
    expect(notice!.data()).toMatchObject({ type: 'interview_requested', userId: 'seafarer', read: false });
  });

  it.each([
    ['pending', false],
    ['interview_requested', false],
    ['interview_confirmed', false],
    ['joined', false],
    ['rejected_by_candidate', false],
    ['timed_out', true],
    ['company_cancelled', true],
    ['rejected', true],
  ])('where an application is %s, invites anew: %s', async (status, isAsked) => {
    // `handshakeDetails` serves as a marker: it survives a refusal, and is gone once an invitation
    // has replaced the document instead of merging into it.
    await store(INVITATION, { ...PARTIES, status, handshakeDetails: {} });
    const answer = await invite();
    // `expect.anything()` takes any answer but null and undefined, so the stored document below
    // has to show that the invitation went through.
    expect(answer).toEqual(isAsked ? expect.anything() : 'functions/failed-precondition');
    const stored = (await backend.admin.db.doc(INVITATION).get()).data()!;
    expect(stored.status).toBe(isAsked ? 'interview_requested' : status);
    expect('handshakeDetails' in stored).toBe(!isAsked);
    const notices = backend.admin.db.collection('users/seafarer/notifications');
    // One notice is expected in both outcomes, so a repeated invitation must not leave a second
    // one.
    expect((await notices.where('applicationId', '==', 'j1-seafarer').get()).size).toBe(1);
  });

  it("takes the company's own open posts, and seafarers only", async () => {
    expect(await invite({}, clients.rival)).toBe('functions/failed-precondition');
    expect(await invite({ jobId: 'j3' })).toBe('functions/failed-precondition');
    expect(await invite({ candidateUid: 'rival' })).toBe('functions/failed-precondition');
    expect(await invite({ candidateUid: 'nobody' })).toBe('functions/failed-precondition');
    // `jobs/a/b` would have three segments, which in Firestore names a collection and not a
    // document. Malformed input has its own code, apart from well-formed ids that do not fit.
    expect(await invite({ jobId: 'a/b' })).toBe('functions/invalid-argument');
    expect(await invite({ note: 'x'.repeat(2000) })).toBe('functions/invalid-argument');
    expect(await invite({}, clients.seafarer)).toBe('functions/permission-denied');
  });
});
