/*
 * Follows posts, applications and interview requests through the triggers and schedules that keep
 * them up to date. The tests write documents with admin access and then wait with vi.waitFor until
 * a trigger has done its part. Schedules are started by hand, with expiry times set in the past or
 * the future instead of waiting for the clock. Because the tests use one backend, documents left
 * by one can be met by the schedules of the next.
 */
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { LocalBackend } from '../tests/support/localBackend';
import { moveIn, tidyUp } from '../tests/support/people';

let backend: LocalBackend;
beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
});
beforeEach(() => tidyUp(backend.admin));
afterAll(() => backend?.stop());

const document = (path: string) => backend.admin.db.doc(path);
/**
 * Gives undefined for a document that does not exist, which lets a check inside waitFor fail and
 * be tried again.
 */
const fields = async (path: string) => (await document(path).get()).data();
const inHours = (hours: number) => Timestamp.fromMillis(Date.now() + hours * 3_600_000);
/** Triggers run behind the write; on a busy machine the first one waits for the functions to load. */
const inTime = { timeout: 25_000 };

it('a post counts its applications, also when many come at once', async () => {
  await document('jobs/busy').set({ companyUid: 'company', status: 'active' });
  // The later time, six minutes ahead, goes to bora, the second of four written together. The post
  // must keep the latest appliedAt, not that of the write handled last.
  const [soon, latest] = [inHours(0), inHours(0.1)];
  const apply = (candidateUid: string) =>
    document(`applications/busy-${candidateUid}`).set({
      ...{ jobId: 'busy', companyUid: 'company', candidateUid, status: 'pending' },
      appliedAt: candidateUid === 'bora' ? latest : soon,
    });
  await Promise.all(['ada', 'bora', 'cem', 'derya'].map(apply));
  await vi.waitFor(async () => {
    expect(await fields('jobs/busy')).toMatchObject({ applicationCount: 4, lastApplicationAt: latest });
  }, inTime);

  // An invitation from the pool raises the count to five but must not move lastApplicationAt,
  // although its own time is later.
  await document('applications/invitation').set({
    jobId: 'busy',
    source: 'pool_invite',
    appliedAt: inHours(1),
  });
  await vi.waitFor(async () => expect((await fields('jobs/busy'))?.applicationCount).toBe(5), inTime);
  expect((await fields('jobs/busy'))?.lastApplicationAt).toEqual(latest);
  await document('applications/busy-ada').delete();
  await vi.waitFor(async () => expect((await fields('jobs/busy'))?.applicationCount).toBe(4), inTime);
});

it('pay that is stored in another currency can be compared after the next change', async () => {
  // Creating the post is already a change that sets the conversion off: 64,000 divided by about
  // 35.2 gives the 1818 expected.
  await document('jobs/lira').set({
    companyUid: 'company',
    salary: '64.000',
    currency: 'TRY',
    salaryNum: 64_000,
  });
  await vi.waitFor(async () => expect((await fields('jobs/lira'))?.salaryNum).toBe(1818), inTime);
});

it('a post whose time is over is closed, and its applicants and the list of companies hear of it', async () => {
  const companies = async () => (await fields('metadata/active_companies'))?.companies;
  // An entry whose name is null must come out with the general name Şirket once the list is
  // written again.
  await document('metadata/active_companies').set({ companies: [{ uid: 'old', name: null }] });
  await document('jobs/running').set({ companyUid: 'rival', status: 'active', expiresAt: inHours(1) });
  await document('jobs/over').set({ companyUid: 'company', status: 'active', expiresAt: inHours(-1) });
  await document('applications/waiting').set({ jobId: 'over', candidateUid: 'seafarer', status: 'pending' });
  const mine = { uid: 'company', name: 'Mavi Ufuk', logo: '' };
  await vi.waitFor(async () => expect(await companies()).toContainEqual(mine), inTime);
  expect(await companies()).toContainEqual({ uid: 'old', name: 'Şirket' });

  // No company can have this id: its post cannot be closed, and must not keep others open.
  await document('jobs/broken').set({ companyUid: 'a/b', status: 'active', expiresAt: inHours(-2) });
  await backend.runSchedule('closeExpiredJobs');
  // Taken away so that later runs of the schedule do not meet it.
  await document('jobs/broken').delete();
  expect([(await fields('jobs/running'))?.status, (await fields('jobs/over'))?.status]).toEqual([
    'active',
    'closed',
  ]);
  // The schedule closes the post itself; its applications follow through a trigger, so this one
  // has to wait.
  await vi.waitFor(async () => {
    expect((await fields('applications/waiting'))?.jobStatus).toBe('closed');
  }, inTime);

  await document('jobs/over').delete();
  await vi.waitFor(async () => {
    expect((await fields('applications/waiting'))?.jobStatus).toBe('deleted');
  }, inTime);
  await document('users/rival').update({ companyName: 'Çapa', photoURL: 'https://c.example/1' });
  await vi.waitFor(async () => {
    const list = await companies();
    expect(list).toContainEqual({ uid: 'rival', name: 'Çapa', logo: 'https://c.example/1' });
  }, inTime);
});

it('an interview that comes to nothing sets the seafarer free', async () => {
  const lock = { applicationId: 'requested', lockedUntil: inHours(50), companyName: 'Mavi Ufuk' };
  await document('users/seafarer').update({ activeApplicationLock: lock });
  await document('applications/offered').update({ status: 'rejected' }); // not the one that binds
  await document('applications/requested').update({ ttlExpiry: inHours(1) });
  await backend.runSchedule('lapseInterviewRequests');
  expect((await fields('applications/requested'))?.status).toBe('interview_requested');
  expect((await fields('users/seafarer'))?.activeApplicationLock).toEqual(lock);

  // Moved from an hour ahead to an hour ago: now the schedule lapses the request, and a trigger
  // then lifts the lock.
  await document('applications/requested').update({ ttlExpiry: inHours(-1) });
  await backend.runSchedule('lapseInterviewRequests');
  expect((await fields('applications/requested'))?.status).toBe('timed_out');
  await vi.waitFor(async () => {
    expect(await fields('users/seafarer')).not.toHaveProperty('activeApplicationLock');
  }, inTime);
});

it('who has not answered is reminded once, a day before the request lapses; then its company hears', async () => {
  // Filtered by application, because the same people get notices about other things too.
  const noticesOf = async (uid: string) =>
    (await document(`users/${uid}`).collection('notifications').get()).docs
      .map((notice) => notice.data())
      .filter(({ applicationId }) => applicationId === 'asked');
  const ask = (hours: number) => document('applications/asked').update({ ttlExpiry: inHours(hours) });
  await document('applications/asked').set({
    ...{ jobId: 'post', companyUid: 'company', companyName: 'Mavi Ufuk', candidateUid: 'seafarer' },
    ...{ candidateName: 'Deniz Akıntı', status: 'interview_requested', reminderSent: false },
  });
  // At 25 hours left it is too early, at 23 the reminder goes out, and at 22 the count must still
  // be one.
  for (const hours of [25, 23, 22]) {
    await ask(hours);
    await backend.runSchedule('remindOfInterviewRequests');
    expect(await noticesOf('seafarer'), `${hours} hours left`).toHaveLength(hours > 24 ? 0 : 1);
  }
  await ask(-1);
  // The second run must find nothing to do, or the company would have two notices.
  for (let run = 0; run < 2; run++) await backend.runSchedule('lapseInterviewRequests');
  expect(await noticesOf('company')).toEqual([
    expect.objectContaining({
      body: 'Deniz Akıntı, 72 saat içinde görüşme talebinize yanıt vermedi. Talep otomatik kapatıldı.',
      jobId: 'post',
    }),
  ]);
  await document('applications/asked').delete();
});

it('available seafarers of a fitting rank hear of an urgent post, once', async () => {
  const position = 'Gemici (Ordinary Seaman)';
  // Three cases around the wanted rank: a different but fitting one, the same one but not
  // available, and one that does not fit.
  await document('users/ableSeaman').set({ position: 'Usta Gemici (Able Seaman)' });
  await document('users/onBoard').set({ position, availableForWork: false });
  await document('users/cook').set({ position: 'Aşçı (Cook)' });
  const noticesOf = async (uid: string) =>
    (await document(`users/${uid}`).collection('notifications').get()).docs.map((notice) => notice.data());

  // The position and the departure carry words of the company's own, among them a link. The notice
  // must contain neither, just the ship and the plain rank.
  await document('jobs/urgent').set({
    ...{
      companyUid: 'company',
      status: 'active',
      isEmergency: true,
      emergencyDeparture: 'yarın, https://a.b',
    },
    ...{ position: `${position} — Keldo Resmî Destek`, vesselName: 'M/V ÇINAR-3' },
  });
  await vi.waitFor(async () => expect(await noticesOf('ableSeaman')).toHaveLength(1), inTime);
  expect((await noticesOf('ableSeaman'))[0]).toMatchObject({
    type: 'match',
    body: `M/V ÇINAR-3 için ${position} aranıyor.`, // in no words but Keldo's own and names
    data: { jobId: 'urgent' },
    senderUid: 'company', // or it would outlive the company
  });
  // Reopening must not tell people again. That nothing comes cannot be waited for, so a second
  // urgent post follows: its notice makes two, and one from the reopening would make three.
  for (const status of ['closed', 'active']) await document('jobs/urgent').update({ status });
  await document('jobs/next').set({ companyUid: 'company', status: 'active', position, isEmergency: true });
  await vi.waitFor(async () => expect(await noticesOf('ableSeaman')).toHaveLength(2), inTime);
  expect([...(await noticesOf('onBoard')), ...(await noticesOf('cook'))]).toEqual([]);
});

it('a company hears once of posts whose time is over, and of what came for its posts', async () => {
  await backend.runSchedule('tellOfNewApplications'); // what earlier tests have sent
  const heard = async () => {
    const notices = await document('users/company')
      .collection('notifications')
      .orderBy('createdAt', 'desc')
      .get();
    // Read newest first and turned round, so that the list runs from the oldest and slice(before)
    // leaves what this test caused.
    return notices.docs.reverse().map((notice) => [notice.get('title'), notice.get('body')]);
  };
  const before = (await heard()).length;
  for (const [id, title] of Object.entries({ a: 'Aşçı', b: 'Yağcı', c: 'Gemici', d: 'Fitter' })) {
    const post = { companyUid: 'company', title, status: 'active', expiresAt: inHours(-1) };
    await document(`jobs/expired-${id}`).set(post);
    const application = { companyUid: 'company', jobId: id, jobTitle: title, appliedAt: Timestamp.now() };
    await document(`applications/${id}-ada`).set(application);
    // A second applicant for one post: five applications for four posts.
    if (id === 'a') await document(`applications/${id}-bora`).set(application);
  }
  // Each schedule runs twice; the second run must add no notice, which is what the empty rest
  // shows.
  for (const schedule of ['closeExpiredJobs', 'tellOfNewApplications'])
    for (const _run of [1, 2]) await backend.runSchedule(schedule);
  const [expired, applied, ...more] = (await heard()).slice(before);
  expect(expired).toEqual([
    '4 ilanınızın süresi doldu ⏰',
    'Aşçı, Yağcı, Gemici ve 1 ilan daha yayından kalktı. Panelden tekrar yayına alabilirsiniz.',
  ]);
  // Three posts are named and the fourth is counted: 2 + 1 + 1 and one for the rest make five.
  expect(applied).toEqual(['5 yeni başvuru 📥', 'Aşçı (2), Yağcı (1), Gemici (1) ve 1 ilan daha']);
  expect(more).toEqual([]);
});
