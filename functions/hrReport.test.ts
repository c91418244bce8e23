/*
 * Checks the monthly report on a company's crew, ships and posts, and its comparison with an
 * earlier month. beforeAll stores a crew whose figures can be worked out by hand, and a fake model
 * plays the part that words the report. The second test builds on the figures that the first one
 * leaves in hrReports, so their order matters.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { dateInDays } from '../seed/dates';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf } from '../tests/support/people';
import { callFunction } from './testing/callFunction';
import type { FakeModel } from './testing/FakeModel';
import { startWithModel } from './testing/startWithModel';

let model: FakeModel;
let backend: LocalBackend;
let staff: Client;

beforeAll(async () => {
  ({ model, backend } = await startWithModel());
  const { db } = backend.admin;
  // The company is only a default: record is spread after it, so the crew member of the rival
  // keeps its own companyUid.
  const add = (collection: string, record: object) =>
    db.collection(collection).add({ companyUid: 'company', ...record });
  // The exact totals below hold only if no other crew or ships are stored.
  for (const collection of ['crew', 'ships']) await db.recursiveDelete(db.collection(collection));
  // The months are a text here and a number in Bora's record; both must be understood.
  const running = { joinDate: dateInDays(-10), contractMonths: '6' };
  for (let count = 0; count < 105; count++)
    await add('crew', {
      ...running,
      name: `Gemici ${count}`,
      rank: 'Gemici (Ordinary Seaman)',
      vessel: 'M/V ADA',
    });
  await add('crew', { ...running, name: 'Can', rank: 'Aşçı (Cook)', vessel: '', medicalExp: dateInDays(-3) });
  // Joined 190 days ago for six months, which are 184 days at most, so this contract is over on
  // any day the test runs.
  await add('crew', {
    name: 'Bora',
    rank: '',
    vessel: 'M/V ADA',
    joinDate: dateInDays(-190),
    contractMonths: 6,
    ...{ passportExp: { a: 1 }, stcwExp: 5, medicalExp: null }, // as older programs stored them
  });
  await add('ships', { name: 'M/V ADA', type: 'Bulk Carrier' });
  await add('ships', { name: 'M/V BOŞ' });
  await add('ships', { name: '' });
  await add('jobs', { title: 'Yağcı', status: 'active' });
  await add('jobs', { title: 'Eski', status: 'closed' });
  await add('crew', { companyUid: 'rival', name: 'Yabancı' });
  await db.doc('users/staff').update({ permissions: {} });
  staff = await backend.signIn(addressOf('staff'));
});
afterAll(async () => {
  await backend?.stop();
  model?.stop();
});

const report = (client: Client, language: string) =>
  callFunction(client, 'generateHRReport', { reportType: 'monthly', language });

it('counts all records of the company, also without a model and for staff without permissions', async () => {
  // The model answers with an error, and the figures must come all the same, without a summary.
  model.play(400);
  const { metrics, ...rest } = await report(staff, 'en');
  const applications = await backend.admin.db
    .collection('applications')
    .where('companyUid', '==', 'company')
    .get();
  // Of 105 seamen, Can and Bora, 107 in all, only Can is not on board. Two critical ones of 107
  // are 1.9 percent, given as 2.
  expect(metrics).toMatchObject({
    ...{ sirket: 'Mavi Ufuk', toplamPersonel: 107, gemide: 106, izinde: 1, kritikPersonel: 2, kritikOran: 2 },
    ...{ toplamGemi: 3, toplamBasvuru: applications.size, personelsizGemiler: ['M/V BOŞ'] },
    rutbeDagilimi: [
      { rutbe: 'Gemici (Ordinary Seaman)', adet: 105, yuzde: 98 },
      { rutbe: 'Aşçı (Cook)', adet: 1, yuzde: 1 },
      { rutbe: 'Diğer', adet: 1, yuzde: 1 },
    ],
    kritikListe: [
      { name: 'Bora', rank: '', vessel: 'M/V ADA', issue: 'SÜRE DOLDU' },
      { name: 'Can', rank: 'Aşçı (Cook)', vessel: '', issue: 'BELGE SÜRESİ DOLDU!' },
    ],
  });
  expect(metrics.filo[0]).toEqual({ name: 'M/V ADA', type: 'Bulk Carrier', crewCount: 106 });
  expect(metrics.basvurusuzIlanlar).toContain('Yağcı');
  expect(metrics.basvurusuzIlanlar).not.toContain('Eski');
  expect(rest.reportTitle).toMatch(/^HR Report, \w+ \d{4}$/);
  // With no earlier month kept there is nothing to compare.
  expect(rest).not.toHaveProperty('changes');
  expect(rest).not.toHaveProperty('executiveSummary');
});

it('compares with the last month, however often it is asked, and lets a model word it', async () => {
  const { db } = backend.admin;
  const kept = db.doc('hrReports/company');
  const { latest } = (await kept.get()).data()!;
  // Months count from zero, so this is February 2026. Only two figures differ from the latest
  // ones, which makes exactly two changes: more on board is good, more critical ones are bad.
  const earlier = {
    month: new Date(2026, 1).getTime(),
    figures: { ...latest.figures, gemide: 100, kritikPersonel: 1 },
  };
  await kept.set({ latest: earlier });
  model.play([{ say: JSON.stringify({ executiveSummary: 'İki satır.\n\nYeter.', highlights: ['Bir'] }) }]);
  const first = await report(staff, 'tr');
  expect(first).toMatchObject({ previousPeriod: 'Şubat 2026', executiveSummary: 'İki satır.\n\nYeter.' });
  const changed = first.changes.filter(({ fark }: { fark: number }) => fark !== 0);
  expect(changed).toEqual([
    { anahtar: 'gemide', etiket: 'Gemide', eski: 100, yeni: 106, fark: 6, yorum: 'iyi' },
    { anahtar: 'kritikPersonel', etiket: 'Kritik personel', eski: 1, yeni: 2, fark: 1, yorum: 'kotu' },
  ]);
  model.play(400);
  // Asked again, the report still compares with February and not with the one made a moment ago.
  expect((await report(staff, 'tr')).changes).toEqual(first.changes);
});

it('is for approved companies only', async () => {
  const seafarer = await backend.signIn(addressOf('seafarer'));
  expect(await report(seafarer, 'tr')).toBe('functions/permission-denied');
});
