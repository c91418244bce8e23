import { randomUUID } from 'node:crypto';
import { expect, test } from 'vitest';
import { backAgain, siteWithBackend } from './backend';

const { open, admin } = siteWithBackend();
const password = 'Pusula41';

test('a cook compares salaries and keeps a voyage ledger', async () => {
  const { db, auth } = admin();
  const uid = randomUUID();
  const email = `${uid}@ornek.com`;
  await auth.createUser({ uid, email, password, emailVerified: true });
  await db.doc(`users/${uid}`).set({ uid, email, activationSkipped: true, position: 'Aşçı (Cook)' });
  const post = {
    position: 'Aşçı (Cook)',
    positionNormalized: 'aşçı (cook)',
    companyName: 'Pruva Denizcilik',
  };
  await db.doc('jobs/a').set({ ...post, status: 'active', salary: '2000', vesselType: 'Oil Tanker' });
  await db.doc('jobs/b').set({ ...post, status: 'active', salary: '3000', vesselType: 'Ro-Ro' });
  await db.doc('jobs/c').set({ ...post, status: 'closed', salary: '9000' });

  const { page, problems } = await open('/login', { stored: backAgain(uid) });
  const press = (name: string) => page.getByRole('button', { name });
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill(password);
  await page.getByLabel('login_password_input').press('Enter');
  await page.waitForURL('**/(app)');
  await page.goto(new URL('/salary-calculator', page.url()).href);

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
  await page.reload();
  await page.getByRole('tab', { name: 'Sefer Defteri' }).click();
  await page.getByText('$1.775,00').waitFor();
  expect(problems).toEqual([]);
});
