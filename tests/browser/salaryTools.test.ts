import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { reload } from './open';

const { openAs, admin } = siteWithBackend();

test('a cook compares salaries and keeps a voyage ledger', async () => {
  const { db } = admin();
  const post = {
    position: 'Aşçı (Cook)',
    positionNormalized: 'aşçı (cook)',
    companyName: 'Pruva Denizcilik',
  };
  await db.doc('jobs/a').set({ ...post, status: 'active', salary: '2000', vesselType: 'Oil Tanker' });
  await db.doc('jobs/b').set({ ...post, status: 'active', salary: '3000', vesselType: 'Ro-Ro' });
  await db.doc('jobs/c').set({ ...post, status: 'closed', salary: '9000' });

  const { page, problems } = await openAs({ position: post.position }, '/salary-calculator');
  const press = (name: string) => page.getByRole('button', { name });

  await page.getByText("Keldo'daki 2 aktif iş ilanı analiz edilerek oluşturuldu.").waitFor();
  await page.getByText('$2.500').waitFor();

  // A press beside its words opens the field too.
  const rank = page.getByLabel('Rütbe / Pozisyon').locator('..');
  await rank.click({ position: { x: 20, y: 5 } });
  await page.getByRole('dialog', { name: 'Pozisyon / Rütbe Seçin' }).press('Escape');

  await page.getByRole('tab', { name: 'Sefer Defteri' }).click();
  await press('Yeni Ekle').click();
  await page.getByLabel('Tutar (USD)').fill('250');
  // The second press must neither add again nor reach the tab bar beneath the sheet.
  await press('Deftere İşle').dblclick();
  await page.getByText('Sefer Kayıtları (5)').waitFor();
  await reload(page);
  await page.getByRole('tab', { name: 'Sefer Defteri' }).click();
  await page.getByText('$1.775,00').waitFor();
  expect(problems).toEqual([]);
});
