import { Timestamp } from 'firebase-admin/firestore';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

test("today's news open above an empty conversation, or it is said why not", async () => {
  const { page, problems } = await openAs({ name: 'Ada Kıyı', position: 'Kaptan (Master)' }, '/career');
  const card = page.getByRole('button', { name: 'Denizlerde Bugün Neler Oluyor?' });
  const answer = async (message: string) => {
    const alert = page.getByRole('alertdialog').filter({ hasText: message });
    await alert.getByRole('button', { name: 'Tamam' }).click();
    await alert.waitFor({ state: 'detached' });
  };
  await card.click();
  await answer('Bugünün özeti henüz oluşturulmadı.');
  expect(problems).toEqual([]);
  await page.context().setOffline(true);
  await card.click();
  await answer('Günün özeti alınamadı. Lütfen daha sonra tekrar deneyin.');
  await page.context().setOffline(false);

  const news = { active: true, hasAnalysis: true, title: 'Liman açıldı', summary: 'Bugün.' };
  await admin()
    .db.doc('news/n1')
    .set({ ...news, publishedAt: Timestamp.now() });
  await card.click();
  const sheet = page.getByRole('dialog', { name: /Bugünün Denizcilik Gündemi/ });
  await sheet.getByText('Liman açıldı').waitFor();
  await sheet.getByRole('button', { name: 'Kapat' }).last().click();
  await page.getByRole('link', { name: 'Keldo Maaş Pusulası & Bütçem' }).click();
  await page.waitForURL('**/salary-calculator');
});
