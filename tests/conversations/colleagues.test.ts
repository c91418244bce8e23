import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { moveAsCompany } from '@/services/applications/companyMoves';
import { EMPTY_PLAN } from '@/services/applications/interviewPlan';
import { updateRequest } from '@/services/applications/interviewRequest';
import { assignToShip, sendOnLeave } from '@/services/crew/crewDuties';
import { saveSeafarerNote } from '@/services/crew/seafarerNotes';
import { saveInterviewTemplate } from '@/services/interviewTemplates/interviewTemplateStore';
import { updatePost } from '@/services/jobs/savePost';
import { deleteShip } from '@/services/ships/deleteShip';
import { actAs } from '../support/actor';
import type { LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';

vi.mock('@/services/backend/db', () => import('../support/actor'));
vi.mock('@/services/backend/connection', () => ({ checkConnection: async () => true }));

let backend: LocalBackend;
beforeAll(async () => {
  backend = await startWithPeople();
  actAs(await backend.signIn(addressOf('company')));
});
afterAll(() => backend?.stop());

const at = (path: string) => backend.admin.db.doc(path);
const stored = async (path: string) => (await at(path).get()).data();

/** Two have opened the same form; each saves what was changed in it, one after the other. */

test('a post keeps what each has changed, and a ship comes with all that it brings', async () => {
  const ship = { vesselId: 'a', vesselName: 'M/V ADA', vesselFlag: 'Malta', vesselType: 'Ro-Ro' };
  const post = { title: 'Aşçı', salary: '2000', currency: 'USD', location: 'Ege', ...ship } as const;
  await at('jobs/two').set({ ...post, companyUid: 'company', status: 'active', duration: '6' });

  await updatePost('two', { ...post, salary: '3000', vesselId: 'b', vesselName: 'M/V BORA' }, post);
  await at('jobs/two').update({ status: 'closed' });
  await updatePost('two', { ...post, location: 'Karadeniz', status: 'active' }, post);
  expect(await stored('jobs/two')).toMatchObject({
    ...{ salary: '3000', salaryNum: 3000, location: 'Karadeniz', status: 'closed' },
    ...{ vesselId: 'b', vesselFlag: 'Malta', vesselTypeCategory: 'ro-ro', durationMonths: 6 },
  });

  const chosen = { vesselId: 'c', vesselName: 'M/V CAN', vesselType: 'Bulk Carrier' };
  await updatePost('two', { ...post, ...chosen, vesselFlag: 'Panama' }, post);
  await updatePost('two', { ...post, vesselId: 'b', vesselName: 'M/V BORA', currency: 'EUR' }, post);
  expect(await stored('jobs/two')).toMatchObject({
    ...ship,
    vesselId: 'b',
    vesselName: 'M/V BORA',
    currency: 'EUR',
    salary: '3000',
  });
  await expect(updatePost('gone', post, {})).rejects.toThrow('İlan bulunamadı');
});

test('of an interview request, a corrected link does not bring an old date back', async () => {
  const request = 'applications/requested-colleague';
  const before = { ...EMPTY_PLAN, dates: ['06.01.2027 10:00'], location: 'https://a.example' };
  await at(request).update({ handshakeDetails: before });
  const save = (now: Partial<typeof before>) =>
    moveAsCompany({ id: 'requested-colleague' }, [updateRequest({ ...before, ...now }, before)]);
  await save({ dates: ['09.01.2027 11:00'] });
  await save({ location: 'https://b.example' });
  const plan = { ...before, dates: ['09.01.2027 11:00'], location: 'https://b.example' };
  expect(await stored(request)).toMatchObject({ handshakeDetails: plan });
});

test('of question sets, each keeps the own correction; what a colleague deleted is there again', async () => {
  const path = 'companies/company/interviewTemplates/cook';
  const before = { position: 'Aşçı', questions: ['Bir?', 'İki?'] };
  const save = (now: typeof before) => saveInterviewTemplate('company', 'cook', now, before);
  await saveInterviewTemplate('company', 'cook', before);
  await save({ ...before, questions: ['Bir!', 'İki?'] });
  await save({ position: 'Kamarot', questions: ['Bir?', 'İki!'] });
  expect(await stored(path)).toMatchObject({ position: 'Kamarot', questions: ['Bir!', 'İki!'] });
  await at(path).delete();
  await save(before);
  expect(await stored(path)).toMatchObject(before);
});

test("a company's note is read before another takes its place", async () => {
  const write = (note: string, read?: string) =>
    saveSeafarerNote(
      { seafarerUid: 'seafarer', companyUid: 'company', companyName: 'Mavi Ufuk', note },
      read,
    );
  expect(await write('Çalışkan')).toBeNull();
  expect(await write('Titiz')).toMatchObject({ note: 'Çalışkan' });
  expect(await stored('seafarerNotes/seafarer_company')).toMatchObject({ note: 'Çalışkan' });
  expect(await write('Titiz', 'Çalışkan')).toBeNull();
  expect(await stored('seafarerNotes/seafarer_company')).toMatchObject({ note: 'Titiz' });
});

test('a ship stays while it has posts that nobody was asked about', async () => {
  await at('ships/dora').set({ companyUid: 'company', name: 'M/V DORA' });
  await at('jobs/new').set({ companyUid: 'company', vesselId: 'dora', status: 'active' });
  expect(await deleteShip('company', 'dora', { posts: 0 })).toBe(false);
  expect(await stored('jobs/new')).toBeDefined();
  expect(await deleteShip('company', 'dora', { posts: 1 })).toBe(true);
  expect([await stored('ships/dora'), await stored('jobs/new')]).toEqual([undefined, undefined]);
});

test('nobody is taken off a ship that a colleague has just assigned, and papers that nobody typed stay', async () => {
  const member = (name: string, vessel: string) => ({ companyUid: 'company', name, vessel, visaExp: '' });
  await at('crew/ali').set(member('Ali', ''));
  await at('crew/can').set(member('Can', ''));
  await at('crew/veli').set(member('Veli', 'M/V ADA'));
  const duty = { vessel: 'M/V ADA', joinDate: '02.01.2027', contractMonths: '6' };
  await assignToShip('ali', '', { ...duty, visaExp: '01.01.2030' }, 'veli');
  await expect(assignToShip('can', '', duty, 'veli')).rejects.toThrow('Veli bu sırada izne çıkarıldı.');
  await expect(assignToShip('ali', '', { vessel: 'M/V BORA' })).rejects.toThrow('M/V ADA gemisine atandı');
  await expect(sendOnLeave('ali', 'M/V BORA')).rejects.toThrow('M/V ADA gemisine atandı');
  await assignToShip('ali', 'M/V ADA', { vessel: 'M/V BORA' });
  await sendOnLeave('veli', 'M/V ADA'); // as a colleague has done already
  expect(await stored('crew/ali')).toMatchObject({ ...duty, vessel: 'M/V BORA', visaExp: '01.01.2030' });
  expect([await stored('crew/can'), await stored('crew/veli')]).toMatchObject([
    { vessel: '' },
    { vessel: '' },
  ]);
});
