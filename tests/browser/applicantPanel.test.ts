import { randomUUID } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const PHONE = '+905321112233';

test('papers open when the applicant agrees to talk, phone and e-mail when the company confirms; a look is told once', async () => {
  const company = await openAs({ role: 'company', status: 'Chosen', companyName: 'Pruva' }, '/company-jobs');
  const stranger = await openAs({ role: 'company', status: 'Chosen' }, '/company-jobs');
  const paper = { hasFile: true, verificationStatus: 'verified', expiryDate: '01.01.2090' };
  const account = { name: 'Ada Kıyı', position: 'Aşçı (Cook)', phone: PHONE, documents: { passport: paper } };
  const { db } = admin();
  const ada = randomUUID();
  await db.doc(`users/${ada}`).set({ role: 'candidate', email: 'ada@ornek.com', ...account });
  await db.doc('jobs/cook').set({
    ...{ companyUid: company.uid, title: 'Aşçı aranıyor', position: account.position, status: 'active' },
    createdAt: new Date(),
  });
  const application = db.doc(`applications/cook-${ada}`);
  await application.set({
    ...{ companyUid: company.uid, jobId: 'cook', candidateUid: ada, candidateName: 'Ada Kıyı' },
    ...{ jobTitle: 'Aşçı aranıyor', status: 'interview_requested', appliedAt: new Date() },
    handshakeDetails: { type: 'online', dates: ['04.01.2027 10:00'], reviewer: 'İpek' },
  });

  const address = `/company-jobs?jobId=cook&applicationId=${application.id}`;
  const access = db.doc(`companyAccess/${company.uid}_${ada}`);
  await vi.waitFor(async () => expect((await access.get()).exists).toBe(true), 10_000);

  const { page } = company;
  await page.setViewportSize({ width: 1440, height: 900 });
  page.on('dialog', (box) => box.accept());
  await page.goto(new URL(address, page.url()).href);
  const panel = page.getByRole('dialog', { name: 'Aşçı aranıyor' });
  const passport = panel.getByRole('button', { name: 'Pasaport: Belgeyi Aç' });
  const call = panel.getByRole('link', { name: PHONE }).first();
  await panel.getByLabel('Kilitli').first().waitFor();
  expect(await passport.count()).toBe(0);

  const told = async () => {
    const notices = await db.collection(`users/${ada}/notifications`).get();
    return notices.docs.map((notice) => notice.get('body'));
  };
  const views = async () => (await db.doc(`users/${ada}`).get()).get('profileViews');
  expect(await views()).toBeUndefined(); // a link leads here without anybody choosing
  const row = panel.getByRole('button', { name: 'Ada Kıyı' });
  await row.click();
  await expect.poll(views).toBe(1);
  await expect.poll(told).toHaveLength(1);
  await row.click();
  await expect.poll(views).toBe(2);
  expect(await told()).toEqual([
    '"Aşçı aranıyor" başvurunuzdaki detaylı profiliniz Pruva tarafından görüntülendi.',
  ]);

  await application.update({ status: 'candidate_accepted', acceptedDate: '04.01.2027 10:00' });
  await panel.getByText('🟡 Aday görüşmeyi kabul etti').waitFor();
  await passport.first().waitFor();
  expect(await panel.innerText()).not.toContain(PHONE);

  await panel.getByRole('button', { name: 'Son Onayla — Görüşmeyi Başlat' }).click();
  await call.waitFor();
  await panel.getByRole('link', { name: 'ada@ornek.com' }).first().waitFor();

  const other = stranger.page;
  await other.goto(new URL(address, other.url()).href);
  await other.getByText('Henüz ilan yok').waitFor();
  await other.getByText('Kayıt bulunamadı').waitFor();
  expect(await other.getByRole('dialog').count()).toBe(0);
  expect(await other.content()).not.toContain('Ada Kıyı');

  await application.delete(); // with the account
  await panel.getByText('Henüz başvuru yok').waitFor();
  expect(await panel.innerText()).not.toContain('Ada Kıyı');
});
