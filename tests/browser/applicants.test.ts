import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const PEOPLE = [
  { uid: 'ada', name: 'Ada Kıyı', position: 'Aşçı (Cook)', availableForWork: true, appliedAt: 3 },
  { uid: 'can', name: 'Can Işık', position: 'Kaptan (Master)', isVerified: true, appliedAt: 2 },
  { uid: 'ece', name: 'Ece Liman', position: 'Aşçı (Cook)', documents: { cv: {} }, appliedAt: 1 },
];
/** As only a program of one's own writes it. */
const ABSURD = {
  ...{ documents: null, experience: [null], education: { school: {} }, skills: [{}] },
  ...{ languages: [null], certificates: [null] },
};
const stored = (id: string) => admin().db.doc(`applications/${id}`);

/** A company, somebody of its staff, and a post with three applicants whose accounts are open to it. */
async function haveApplicants() {
  const { db } = admin();
  const company = await openAs(COMPANY, '/(company)');
  const staff = await openAs(
    { role: 'sub-user', status: 'Chosen', companyUid: company.uid, permissions: { jobs: true } },
    '/(company)',
  );
  const companyUid = company.uid;
  await db.doc('jobs/post').set({
    ...{ companyUid, title: 'Aşçı aranıyor', position: 'Aşçı (Cook)', status: 'active' },
    createdAt: new Date(),
  });
  for (const { uid, appliedAt, ...account } of PEOPLE) {
    await db.doc(`users/${uid}`).set({ uid, role: 'candidate', ...account });
    await stored(uid).set({ jobId: 'post', companyUid, candidateUid: uid, status: 'pending', appliedAt });
  }
  await vi.waitFor(async () => {
    const { size } = await db.collection('companyAccess').where('companyUid', '==', companyUid).get();
    expect(size).toBe(PEOPLE.length);
  }, 10_000);
  const open = async ({ page }: { page: Page }, applicationId = '') => {
    await page.setViewportSize({ width: 1440, height: 900 });
    const address = `/company-jobs?jobId=post&applicationId=${applicationId}`;
    await page.goto(new URL(address, page.url()).href);
    const window = page.getByRole('dialog', { name: 'Aşçı aranıyor' });
    await window.getByText('3 başvuru').waitFor();
    return window;
  };
  return { company, staff, open };
}

test('two people of a company work on the same applicants while one of these withdraws', async () => {
  const { company, staff, open } = await haveApplicants();
  const list = await open(company);
  const names = () =>
    list
      .locator('[data-row-stop]')
      .evaluateAll((rows) => rows.map((row) => row.ariaLabelledByElements?.[0]?.textContent));
  expect(await names()).toEqual(['Ada Kıyı', 'Can Işık', 'Ece Liman']);
  await list.getByPlaceholder('İsim soyisim ara...').fill('cook');
  await vi.waitFor(async () => expect(await names()).toEqual(['Ada Kıyı', 'Ece Liman']));

  // By keyboard: the card keeps the focus on its way, and no step waits for the one before.
  await list.getByRole('tab', { name: 'Pipeline' }).click();
  await list.getByRole('button', { name: 'Ada Kıyı, İncelendi sütununa taşı' }).focus();
  for (let step = 0; step < 3; step++) await company.page.keyboard.press('Enter');
  await list.getByRole('region', { name: 'Teklif, 1' }).getByText('Ada Kıyı').waitFor();
  await vi.waitFor(
    async () => expect((await stored('ada').get()).get('pipelineStage')).toBe('teklif'),
    10_000,
  );

  const colleagues = await open(staff, 'ada');
  await colleagues.getByText('Başvurdu').nth(2).waitFor();
  await stored('ada').update({ status: 'interview_requested' });
  await colleagues.getByText('Talep gönderildi').waitFor();

  await stored('can').update({ status: 'withdrawn_by_candidate' });
  await list.getByRole('button', { name: 'Can Işık, İncelendi sütununa taşı' }).click();
  await company.page.getByText('Aşama güncellenemedi.').waitFor();
  await company.page.getByRole('button', { name: 'Tamam' }).click();
  await list
    .getByRole('button', { name: 'Can Işık, İncelendi sütununa taşı' })
    .waitFor({ state: 'detached' });
  await list.getByRole('region', { name: 'Başvuru, 2' }).getByText('Can Işık').waitFor();
  expect((await stored('can').get()).get('pipelineStage')).toBeUndefined();
  expect([...company.problems, ...staff.problems]).toEqual([]);
});

test('an application alone leads to its post, also when that was deleted', async () => {
  const { company } = await haveApplicants();
  await stored('can').update({ jobTitle: 'Silinen ilan' });
  const { page } = company;
  await page.setViewportSize({ width: 1440, height: 900 });
  const openCan = async (post: string) => {
    await page.goto(new URL('/company-jobs?applicationId=can', page.url()).href);
    const panel = page.getByRole('dialog', { name: post });
    await panel.getByRole('region', { name: 'Can Işık' }).waitFor();
    await panel.getByText('3 başvuru').waitFor();
  };
  await openCan('Aşçı aranıyor');
  await admin().db.doc('jobs/post').delete();
  await openCan('Silinen ilan');
});

test('an absurd account closes nobody else, and its owner can be rejected', async () => {
  const { company, open } = await haveApplicants();
  await admin().db.doc('users/can').update(ABSURD);
  const window = await open(company);
  for (const name of ['Ece Liman', 'Can Işık']) {
    await window.getByRole('button', { name }).click();
    await window.getByRole('region', { name }).getByText('Belge Sinyal Doğrulama').waitFor();
  }
  expect(company.problems).toEqual([]);
  company.page.on('dialog', (question) => question.accept());
  await window.getByRole('button', { name: 'Reddet / Süreci İptal Et' }).click();
  await vi.waitFor(async () => expect((await stored('can').get()).get('status')).toBe('rejected'), 10_000);
});
