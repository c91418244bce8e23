// @vitest-environment jsdom
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { LocalBackend } from '@/tests/support/localBackend';
import type { Application } from './application';

let backend: LocalBackend | undefined;
let company: typeof import('./companyMoves');
let seafarer: typeof import('./seafarerMoves');

// The engine is tested here, not who may move what: only one seafarer's list is closed to everybody.
const RULES = `rules_version = '2';
service cloud.firestore {
  match /databases/{database}/documents {
    match /applications/{id} { allow read: if resource != null; allow write; }
    match /users/{uid} { allow read; }
    match /users/{uid}/notifications/{id} { allow write: if uid != 'closed'; }
  }
}`;

const folder = mkdtempSync(join(tmpdir(), 'keldo-rules-'));

beforeAll(async () => {
  const rules = join(folder, 'open.rules');
  writeFileSync(rules, RULES);
  backend = await LocalBackend.start({}, ['--firestore-rules', rules]);
  globalThis.keldoBackend = `127.0.0.1:${backend.port}`; // read once, when the backend's client is loaded
  company = await import('./companyMoves');
  seafarer = await import('./seafarerMoves');
}, 30_000);
afterAll(async () => {
  await backend?.stop();
  rmSync(folder, { recursive: true });
});

const ID = 'ilan-deniz';
const application = () => backend!.admin.db.doc(`applications/${ID}`);
const store = (fields: Partial<Application>) =>
  application().set({ candidateUid: 'deniz', companyUid: 'pruva', ...fields });
const stored = async () => (await application().get()).data()!;
const noticesOf = async (uid: string) => {
  const { docs } = await backend!.admin.db.collection(`users/${uid}/notifications`).get();
  return docs.map((notice) => notice.data());
};
/** A screen's application may be out of date: the moves go by its id alone. */
const shown: Application = { id: ID };

beforeEach(async () => {
  const { docs } = await backend!.admin.db.collectionGroup('notifications').get();
  await Promise.all(docs.map(({ ref }) => ref.delete()));
});

test('a company confirms the proposed time once, whatever is pressed twice', async () => {
  const { COMPANY_MOVES, moveAsCompany } = company;
  await store({ status: 'reschedule_requested', suggestedDate: '15 Haziran', handshakeDetails: {} });
  await backend!.admin.db.doc('users/pruva').set({ companyName: 'Pruva' });
  for (const _press of [1, 2]) await moveAsCompany(shown, COMPANY_MOVES.confirmInterview);
  await backend!.admin.db.doc('users/pruva').delete();
  expect(await stored()).toMatchObject({
    ...{ status: 'interview_confirmed', agreedDate: '15 Haziran', acceptedDate: '15 Haziran' },
  });
  expect(await noticesOf('deniz')).toEqual([
    expect.objectContaining({
      ...{ userId: 'deniz', type: 'interview_confirmed', applicationId: ID, read: false },
      body: 'Pruva görüşmeyi onayladı. İletişim bilgileriniz paylaşıldı.',
    }),
  ]);
});

test.each([
  [{}, 'rejected', ['Başvurunuz Şirket tarafından olumsuz değerlendirildi.']],
  [{ status: 'candidate_accepted' }, 'company_cancelled', ['Şirket mülakat sürecini iptal etti.']],
  [{ status: 'timed_out', source: 'pool_invite' }, 'company_cancelled', []], // has never applied
] as const)('a company turns down an application with %o: %s', async (fields, to, told) => {
  const { COMPANY_MOVES, moveAsCompany } = company;
  await store(fields);
  for (const _press of [1, 2]) await moveAsCompany(shown, COMPANY_MOVES.rejectOrCancelApplicant);
  expect((await stored()).status).toBe(to);
  expect((await noticesOf('deniz')).map((notice) => notice.body)).toEqual(told);
});

test('a request that lapsed can be sent again, an invitation that nobody took up cannot', async () => {
  const { requestInterview } = await import('./interviewRequest');
  const { EMPTY_PLAN } = await import('./interviewPlan');
  const { MovedOn } = await import('./moveApplication');
  const now = Date.now();
  const again = () =>
    company.moveAsCompany(shown, [requestInterview({ now, plan: EMPTY_PLAN, earliest: new Date(now) })]);
  await store({ status: 'timed_out', source: 'pool_invite' });
  await expect(again()).rejects.toBeInstanceOf(MovedOn);
  await store({ status: 'timed_out', reminderSent: true });
  await again();
  expect(await stored()).toMatchObject({ status: 'interview_requested', reminderSent: false });
});

test('whoever comes too late changes nothing and is told', async () => {
  const { COMPANY_MOVES, moveAsCompany } = company;
  const { MovedOn } = await import('./moveApplication');
  // An invitation that was accepted has no time yet; who was hired or has left is not turned down.
  for (const [status, move] of [
    ['candidate_accepted', COMPANY_MOVES.confirmInterview],
    ['joined', COMPANY_MOVES.rejectOrCancelApplicant],
    ['withdrawn_by_candidate', COMPANY_MOVES.rejectOrCancelApplicant],
    ['timed_out', COMPANY_MOVES.confirmInterview],
  ] as const) {
    await store({ status });
    await expect(moveAsCompany(shown, move), status).rejects.toBeInstanceOf(MovedOn);
  }
  const late = await seafarer.rejectInterview(shown).catch(seafarer.moveErrorMessage);
  expect(late).toContain('Bu başvurunun durumu değişti.');
  expect([(await stored()).status, await noticesOf('deniz')]).toEqual(['timed_out', []]);

  await application().delete(); // with the seafarer's account
  await expect(moveAsCompany(shown, COMPANY_MOVES.rejectOrCancelApplicant)).rejects.toBeInstanceOf(MovedOn);
});

test('both sides at once: one is first, and each notice belongs to a move that was made', async () => {
  const { COMPANY_MOVES, moveAsCompany } = company;
  await store({ status: 'interview_requested' });
  const [accepted] = await Promise.allSettled([
    seafarer.acceptInterview(shown, null),
    moveAsCompany(shown, COMPANY_MOVES.rejectOrCancelApplicant),
  ]);
  expect((await stored()).status).toBe('company_cancelled');
  expect(await noticesOf('deniz')).toHaveLength(1);
  expect(await noticesOf('pruva')).toHaveLength(accepted.status === 'fulfilled' ? 1 : 0);
});

test('without its notice a move is not made', async () => {
  const { COMPANY_MOVES, moveAsCompany } = company;
  await store({ status: 'candidate_accepted', handshakeDetails: {}, candidateUid: 'closed' });
  await expect(moveAsCompany(shown, COMPANY_MOVES.confirmInterview)).rejects.toThrow();
  expect((await stored()).status).toBe('candidate_accepted');
});

test('a change counts as made only when the application shows it, lists and removed values too', async () => {
  const { moveApplication } = await import('./moveApplication');
  const { serverTimestamp } = await import('firebase/firestore');
  await store({ handshakeDetails: { dates: ['a', 'b'] }, candidateVisibleStamp: 'document_check' });
  const changes: Partial<Application>[] = [
    { handshakeDetails: { dates: ['a', 'c'] } },
    { candidateVisibleStamp: null },
  ];
  for (const change of changes)
    await moveApplication('company', ID, [{ from: () => true, change: () => change }]);
  expect(await stored()).toMatchObject({
    handshakeDetails: { dates: ['a', 'c'] },
    candidateVisibleStamp: null,
  });
  const view = { from: () => true, change: () => ({ lastViewedNotifAt: serverTimestamp() }) };
  await moveApplication('company', ID, [view]);
  const { lastViewedNotifAt } = await stored();
  await moveApplication('company', ID, [view]);
  expect((await stored()).lastViewedNotifAt.toMillis()).toBeGreaterThan(lastViewedNotifAt.toMillis());
});

test('a time that the company has withdrawn since cannot be accepted', async () => {
  const old = { id: ID, handshakeDetails: { dates: ['05.01.2027 10:00'] } };
  await store({ status: 'interview_requested', handshakeDetails: { dates: ['06.01.2027 10:00'] } });
  for (const seen of ['05.01.2027 10:00', undefined])
    await expect(seafarer.acceptInterview(old, null, seen)).rejects.toThrow();
  expect((await stored()).status).toBe('interview_requested');
  await seafarer.acceptInterview(old, null, '06.01.2027 10:00');
  expect(await stored()).toMatchObject({ status: 'candidate_accepted', acceptedDate: '06.01.2027 10:00' });
});

test('without a backend a move is not kept for later, and the person is told', async () => {
  const { COMPANY_MOVES, moveAsCompany } = company;
  await store({ status: 'candidate_accepted', handshakeDetails: {} });
  await backend!.stop();
  backend = undefined;
  const told = await moveAsCompany(shown, COMPANY_MOVES.confirmInterview).catch(seafarer.moveErrorMessage);
  expect(told).toBe('Sunucuya bağlanılamadı. İnternet bağlantınızı kontrol edin.');
}, 30_000);
