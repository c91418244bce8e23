import { expect, test } from 'vitest';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const DESKTOP = { width: 1280, height: 900 };
const SEEN_TOURS = JSON.stringify({ 'crew-template': true, 'crew-excel': true, 'crew-add': true });
const NEXT_YEARS = `01.01.${new Date().getFullYear() + 3}`;
const IN_ORDER = {
  ...{ passportExp: NEXT_YEARS, seamanBookExp: NEXT_YEARS, medicalExp: NEXT_YEARS },
  ...{ stcwExp: NEXT_YEARS, visaExp: NEXT_YEARS },
};

type Crew = Record<string, Record<string, unknown>>;

/** A company's register with these people and two ships. `answers` holds the answers to its questions, in their order. */
async function openRegister(crew: Crew, answers: boolean[] = []) {
  const company = await openAs(COMPANY, '/company-jobs');
  const { db } = admin();
  const { page, uid } = company;
  for (const name of ['M/V ADA', 'M/V YILDIZ']) await db.collection('ships').add({ name, companyUid: uid });
  const idOf = (name: string) => `${name}-${uid}`;
  for (const [name, fields] of Object.entries(crew))
    await db.doc(`crew/${idOf(name)}`).set({ name, companyUid: uid, contractMonths: '6', ...fields });
  const boxes: string[] = [];
  page.on('dialog', (dialog) => {
    boxes.push(dialog.message());
    if (dialog.type() === 'alert' || answers.shift()) dialog.accept();
    else dialog.dismiss();
  });
  await page.evaluate((seen) => localStorage.setItem('@keldo_tours_v1', seen), SEEN_TOURS);
  await page.setViewportSize(DESKTOP);
  await page.goto(new URL('/crew', page.url()).href);
  return {
    ...company,
    boxes,
    press: (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click(),
    record: (name: string) => db.doc(`crew/${idOf(name)}`),
    async shipOf(name: string) {
      return (await db.doc(`crew/${idOf(name)}`).get()).get('vessel');
    },
  };
}

test('nobody loses a post by a question that was answered with no; one yes to all moves both', async () => {
  const rank = 'Kaptan (Master)';
  const { page, press, boxes, shipOf, record, problems } = await openRegister(
    {
      'Rüya Dalyan': { rank, vessel: 'M/V ADA', ...IN_ORDER },
      'Tarık Ambar': { rank, vessel: '', ...IN_ORDER, visaExp: '' },
    },
    [false, true, false, true],
  );
  await press('Tarık Ambar');
  await press('Gemiye Ata');
  const ships = async () => [await shipOf('Rüya Dalyan'), await shipOf('Tarık Ambar')];

  await press('M/V ADA'); // no to taking the holder off
  await press('M/V ADA'); // yes to it, no to the missing visa
  await page.getByLabel('Eksik veya süresi geçmiş').waitFor();
  expect(await ships()).toEqual(['M/V ADA', '']);
  await page.getByLabel('Kontrat Süresi').fill('');
  await press('M/V ADA');
  expect(await ships()).toEqual(['M/V ADA', '']);
  expect(boxes.at(-1)).toBe('Atama için Katılış Tarihi ve Kontrat Süresi zorunludur.');

  // Meanwhile a colleague writes into the same record.
  await record('Tarık Ambar').update({ medicalExp: '2031-08-05', phone: '+995 555 12 34 56' });
  await page.getByLabel('Kontrat Süresi').fill('4');
  await expect.poll(() => page.getByLabel('Sağlık Raporu').inputValue()).toBe('05.08.2031');
  boxes.length = 0;
  await page.evaluate(() => Object.assign(window, { confirm: () => true }));
  await press('M/V ADA');
  await expect.poll(ships).toEqual(['', 'M/V ADA']);
  expect((await record('Tarık Ambar').get()).data()).toMatchObject({
    ...{ contractMonths: '4', medicalExp: '2031-08-05', phone: '+995 555 12 34 56' },
  });
  expect(boxes).toEqual(['Atama başarılı.']);
  expect(problems).toEqual([]);
});

test('contracts that have ended take their members off the ship, with one word that names all', async () => {
  const { page, shipOf, problems } = await openRegister({
    'Onur Mendirek': { vessel: 'M/V ADA', joinDate: '01.01.2024' },
    'Ece Liman': { vessel: 'M/V ADA', joinDate: '01.02.2024' },
    'Ege Halat': { vessel: 'M/V ADA', joinDate: 'yakında' },
  });
  const notice = page.getByRole('alertdialog', { name: 'Kontrat Süresi Aşımı' });
  await notice.getByText('"Ece Liman (M/V ADA), Onur Mendirek (M/V ADA)" isimli personelin').waitFor();
  await notice.getByRole('button', { name: 'Tamam' }).click();
  expect([await shipOf('Onur Mendirek'), await shipOf('Ege Halat')]).toEqual(['', 'M/V ADA']);
  await page.getByRole('article').filter({ hasText: 'Onur Mendirek' }).getByText('İZİNDE').waitFor();
  expect(problems).toEqual([]);
});

test('whoever is deleted is an approved applicant again, at this company only', async () => {
  const { db } = admin();
  const { page, press, boxes, uid, record, problems } = await openRegister(
    { 'Ege Halat': { vessel: 'M/V ADA', userUid: 'ege' } },
    [false, true],
  );
  const joined = {
    candidateUid: 'ege',
    status: 'joined',
    candidateJoined: true,
    opShip: 'M/V ADA',
    opPort: 'Tuzla',
  };
  await db.doc('applications/here').set({ ...joined, companyUid: uid });
  await db.doc('applications/refusedHere').set({ ...joined, companyUid: uid, status: 'rejected' });
  await db.doc('applications/elsewhere').set({ ...joined, companyUid: 'another' });
  await press('Ege Halat');
  await press('Personeli Sil');
  expect((await record('Ege Halat').get()).exists).toBe(true);
  await press('Ege Halat');
  await press('Personeli Sil');
  await page.getByRole('heading', { name: 'Henüz personel eklenmedi' }).waitFor();
  await expect.poll(() => boxes.at(-1)).toBe('Ege Halat silindi.');
  expect((await record('Ege Halat').get()).exists).toBe(false);
  const stored = await db.getAll(
    ...['here', 'refusedHere', 'elsewhere'].map((id) => db.doc(`applications/${id}`)),
  );
  expect(stored.map((application) => application.get('status'))).toEqual(['approved', 'rejected', 'joined']);
  expect(stored[0]!.data()).toMatchObject({ candidateJoined: false, opShip: '', opPort: '' });
  expect(problems.filter((problem) => !problem.includes('403'))).toEqual([]);
});

test('a linked account fills the dates that its record lacks, and no other', async () => {
  const { db } = admin();
  const wallet = { dateOfExpiry: '02.02.2031' };
  const trainingCertificates = [{ name: 'Survival Craft and Rescue Boats', dateOfExpiry: '03.03.2030' }];
  await db.doc('users/cem').set({
    ...{ role: 'candidate', gemiadamiData: { walletInfo: wallet, trainingCertificates } },
    documents: { passport: { expiryDate: '04.04.2032', verificationStatus: 'verified' } },
  });
  const { record, problems } = await openRegister({
    'Cem Lombar': { vessel: '', userUid: 'cem', seamanBookExp: '01.01.2030' },
  });
  const dates = async () => {
    const stored = await record('Cem Lombar').get();
    return ['seamanBookExp', 'stcwPSCRExp', 'stcwSurvivalExp', 'passportExp'].map((field) =>
      stored.get(field),
    );
  };
  await expect
    .poll(dates, { timeout: 15_000 })
    .toEqual(['01.01.2030', '03.03.2030', undefined, '04.04.2032']);
  expect(problems.filter((problem) => !problem.includes('403'))).toEqual([]);
});
