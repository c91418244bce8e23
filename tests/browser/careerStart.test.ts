import { Timestamp } from 'firebase-admin/firestore';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

test("today's news open above an empty conversation, or it is said why not", async () => {
  const article = admin().db.doc('news/n1');
  await article.delete(); // of an earlier try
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
  await article.set({ ...news, publishedAt: Timestamp.now() });
  await card.click();
  const sheet = page.getByRole('dialog', { name: /Bugünün Denizcilik Gündemi/ });
  await sheet.getByText('Liman açıldı').waitFor();
  await sheet.getByRole('button', { name: 'Kapat' }).last().click();
  await page.getByRole('link', { name: 'Keldo Maaş Pusulası & Bütçem' }).click();
  await page.waitForURL('**/salary-calculator');
});

test('who calls in the team while adding files goes on adding them', async () => {
  const { page, problems } = await openAs({ name: 'Ada Kıyı' }, '/career');
  await page.getByRole('button', { name: 'Sohbete ekle' }).click();
  await page.getByRole('switch', { name: 'Agent Team' }).click();
  await page.getByRole('button', { name: 'Anladım, Harika! 🚀' }).click();
  await page.getByRole('button', { name: '“En Yetenekli” modeline geç ve dosya ekle' }).click();
  await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'Dosya', exact: true }).click(),
  ]);
  expect(problems).toEqual([]);
});
