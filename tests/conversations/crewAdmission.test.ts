import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Application } from '@/services/applications/application';
import { hireMove, moveAsCompany } from '@/services/applications/companyMoves';
import { CrewAdmission } from '@/services/crew/CrewAdmission';
import { EMPTY_CREW } from '@/utils/crew/crewRecord';
import { actAs } from '../support/actor';
import type { LocalBackend } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';

vi.mock('@/services/backend/db', () => import('../support/actor'));
vi.mock('@/services/backend/functions', () => import('../support/actor'));
vi.mock('@/services/backend/connection', () => ({ checkConnection: async () => true }));

let backend: LocalBackend;
beforeAll(async () => {
  backend = await startWithPeople();
  const { db } = backend.admin;
  await db.doc('crew/c1').delete(); // the seafarer's own record
  await db.doc('users/seafarer').update({
    ...{ email: addressOf('seafarer'), position: 'Aşçı (Cook)' },
    gemiadamiData: { walletInfo: { dateOfExpiry: '01.01.2030' } },
  });
  const found = () => db.collection('playerSearch').where('email', '==', addressOf('seafarer')).get();
  await vi.waitFor(async () => expect((await found()).size).toBe(1), { timeout: 25_000, interval: 100 });
  actAs(await backend.signIn(addressOf('company')));
});
afterAll(() => backend?.stop());

const member = {
  ...{ ...EMPTY_CREW, name: 'Selin Aydoğan', rank: 'Silici (Wiper)', phone: '+995 555 12 34 56' },
  ...{ email: 'selin@keldo.example', seamanBookExp: '05.05.2027', visaExp: '06.06.2028' },
};
/** Somebody who has an account already, under this address alone. */
const typed = { ...member, phone: '+995 555 99 88 77', email: addressOf('seafarer') };
const COMPANY = { companyUid: 'company', companyName: '' };
const admission = (id?: string) => new CrewAdmission(COMPANY, id);
const record = async (id: string) => (await backend.admin.db.doc(`crew/${id}`).get()).data();
const lettersTo = async (to: string) =>
  (await backend.admin.db.collection('outbox').where('to', '==', to).get()).size;

test('a record that could not be written takes the account of the first try along', async () => {
  const selin = admission('selin');
  expect(await selin.findAccount(member)).toBeNull();
  const refused = selin.addWithAccount({ ...member, joinDate: 'x'.repeat(5000) }, true);
  await expect(refused).rejects.toMatchObject({ code: 'permission-denied' });

  expect(await selin.findAccount(member)).toBeNull();
  const { userUid, failure } = await selin.addWithAccount(member, true);
  expect(failure).toBeUndefined();
  expect(await record('selin')).toMatchObject({ ...member, companyUid: 'company', userUid });
  expect(await lettersTo(member.email)).toBe(1);
});

test('whoever was turned down is not linked by the address either', async () => {
  const cook = admission('cook');
  const found = await cook.findAccount(typed);
  expect(found).toMatchObject({ uid: 'seafarer', matchedBy: 'email' });
  cook.reject(found!);
  expect(await cook.findAccount(typed)).toBeNull();
  const { failure } = await cook.addWithAccount(typed, true);
  expect(failure).toBe('Bu e-posta adresi, reddettiğiniz Keldo hesabına ait.');
  expect((await record('cook'))!.userUid).toBeUndefined();
});

test('a linked account brings its name, rank and dates; the company’s others stay', async () => {
  const cook = admission('linked');
  await cook.link(typed, (await cook.findAccount(typed))!);
  expect(await record('linked')).toMatchObject({
    ...{ name: 'Deniz Akıntı', rank: 'Aşçı (Cook)', phone: typed.phone, userUid: 'seafarer' },
    ...{ seamanBookExp: '01.01.2030', visaExp: '06.06.2028', source: 'keldo' },
  });

  // Known by the address alone: the number led to a relative, who was turned down.
  await expect(admission('twice').addWithAccount(typed, true)).rejects.toThrow('zaten kayıtlı');
  expect(await record('twice')).toBeUndefined();
});

/** Who came first, and what the other one is told. */
const outcomes = async (tries: readonly Promise<unknown>[]) =>
  (await Promise.allSettled(tries))
    .map((tried) => (tried.status === 'rejected' ? String(tried.reason.name) : 'added'))
    .sort();

test('two colleagues who open an account for one person at one moment get the same', async () => {
  const ada = { ...member, email: 'ada.yeni@keldo.example' };
  const opened = await Promise.all(
    [admission(), admission()].map((by) => by.addWithAccount(ada).catch(String)),
  );
  expect(opened).toContain('KnownMember: Bu kişi şirketinizin personel listesinde zaten kayıtlı.');
  const { docs: crew } = await backend.admin.db.collection('crew').get();
  expect(crew.filter((member) => member.get('email') === ada.email)).toHaveLength(1);
  expect(await lettersTo(ada.email)).toBe(1);
});

test('two colleagues who add or hire the same seafarer at one moment make one record, and one of them hears so', async () => {
  const { db } = backend.admin;
  const crewOf = () => db.collection('crew').where('userUid', '==', 'seafarer').get();
  for (const { ref } of (await crewOf()).docs) await ref.delete();
  const ranks = ['Fitter', 'Silici (Wiper)'];
  const linked = ranks.map((rank) => ({ ...member, rank, userUid: 'seafarer' }));
  expect(await outcomes(linked.map((crew) => admission().add(crew)))).toEqual(['KnownMember', 'added']);
  const { docs } = await crewOf();
  expect(docs).toHaveLength(1);
  await docs[0]!.ref.delete();

  const hired = {
    companyUid: 'company',
    candidateUid: 'seafarer',
    jobId: 'j1',
    status: 'interview_confirmed',
  };
  await db.doc('applications/hire').set(hired);
  const hire = () =>
    new CrewAdmission(COMPANY, 'hire', (enter) =>
      moveAsCompany({ id: 'hire' } as Application, [hireMove(enter)]),
    );
  const hires = linked.map((crew) => ({ crew, by: hire() }));
  const send = ({ crew, by }: (typeof hires)[number]) => by.add(crew);
  expect(await outcomes(hires.map(send))).toEqual(['KnownMember', 'added']);
  const { rank } = (await record('hire'))!;
  await send(hires.find(({ crew }) => crew.rank === rank)!); // again, because the answer was lost
  expect((await crewOf()).size).toBe(1);
  expect((await db.doc('applications/hire').get()).get('status')).toBe('joined');
});
