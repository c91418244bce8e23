import type { Page } from 'playwright-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { siteWithBackend } from './backend';
import { loseLine } from './open';

vi.stubEnv('KELDO_TEST_REGISTRY', '1'); // invented persons play the seafarer registry
const { openAs, admin, forgetPeople } = siteWithBackend();
beforeEach(forgetPeople); // a record of the registry belongs to one account

/** Where a sign-in leads whose account is not activated yet. */
async function visit(fields: object) {
  const { page, problems, uid } = await openAs({ activationSkipped: false, ...fields }, '/login');
  const account = admin().db.doc(`users/${uid}`);
  const button = (name: string) => page.getByRole('button', { name });
  return { page, problems, uid, account, button, stored: async () => (await account.get()).data() };
}

async function ask(page: Page, identityNumber: string, walletNumber: string) {
  await page.getByLabel('TC Kimlik No', { exact: true }).fill(identityNumber);
  await page.getByLabel('Gemiadamı Cüzdan No').fill(walletNumber);
  await page.getByRole('button', { name: 'Hesabımı Onayla' }).click();
}
const told = (page: Page, text: string) => page.getByRole('alert').getByText(text).waitFor();

test('a seafarer whom a company registered is found and keeps the name', async () => {
  const { page, problems, uid, button, stored } = await visit({ name: 'Deniz Akıntı' });
  await admin().db.doc('crew/1').set({ userUid: uid, companyUid: 'pruva', name: 'D. Akıntı' });

  await button('Hesabımı Onayla').click();
  await told(page, 'Devam etmek için veri doğrulama onayını kabul etmeniz gerekmektedir.');
  await page.getByRole('checkbox').check();
  await ask(page, '1000000000x', 's 1');
  await told(page, 'TCKN 11 haneli bir sayı olmalıdır.');
  await ask(page, '10000000009', 's 1');
  await told(page, 'Bakanlık kaydı bulunamadı');
  await ask(page, '10000000001', 's 1');
  await page.getByText('6 adet').waitFor();
  await button("Keldo'ya Başla").click();

  await page.waitForURL('**/(app)');
  expect(await stored()).toMatchObject({
    name: 'Deniz Akıntı',
    firstName: 'Deniz',
    lastName: 'Akıntı',
    cuzdanNo: 'S00000001',
    isVerified: true,
    gemiadamiData: { personalInfo: { surname: 'AKINTI' }, source: 'cloud-function' },
  });
  await expect.poll(async () => (await admin().db.doc('crew/1').get()).get('name')).toBe('Deniz Akıntı');
  expect(problems).toEqual([]);
});

test('another name than the registry knows opens nothing, with or without a connection', async () => {
  const { page, button, stored } = await visit({
    firstName: 'Ada',
    lastName: 'Kıyı',
    name: 'Ada Kıyı',
  });
  await page.getByRole('checkbox').check();
  await loseLine(page);
  await ask(page, '10000000002', 'S 00000002');
  await told(page, 'Bağlantı hatası: Sunucuya bağlanılamadı.');
  await page.context().setOffline(false);
  await button('Hesabımı Onayla').click();
  await page.getByRole('heading', { name: 'İsim / Soyisim Eşleşmedi' }).waitFor();
  await page.getByLabel('Ad', { exact: true }).fill('Ayla');
  await button('Devam Et').click();
  await told(page, 'Bu isim de devlet kayıtlarıyla uyuşmuyor.');

  await page.getByLabel('Ad', { exact: true }).fill(' Poyraz');
  await page.getByLabel('Soyad').fill('Kumsal ');
  await loseLine(page);
  await button('Devam Et').click();
  await told(page, 'Güncelleme sırasında bir hata oluştu.');
  expect(await stored()).toMatchObject({ name: 'Ada Kıyı' });
  await page.context().setOffline(false);
  await button('Devam Et').click();
  await page.getByRole('heading', { name: 'POYRAZ KUMSAL' }).waitFor();
  expect(await stored()).toMatchObject({ firstName: 'Poyraz', lastName: 'Kumsal', name: 'Poyraz Kumsal' });

  await loseLine(page);
  await button("Keldo'ya Başla").click();
  const alert = page.getByRole('alertdialog', { name: 'Hata' });
  await alert.getByText('Kayıt sırasında bir hata oluştu.').waitFor();
  await alert.getByRole('button', { name: 'Tamam' }).click();
  await page.context().setOffline(false);
  await button("Keldo'ya Başla").click();
  await page.waitForURL('**/(app)');
  expect(await stored()).toMatchObject({ isVerified: true, name: 'Poyraz Kumsal' });
});

test('the activation can be left for later', async () => {
  const { page, problems, button, stored } = await visit({ name: 'Bora Çapa' });
  await button('Daha Sonra').click();
  await button('Şimdi Doğrula').click();
  await button('Daha Sonra').click();
  await button('Yine de geç').click();
  await page.waitForURL('**/(app)');
  await expect.poll(stored).toMatchObject({ activationSkipped: true });
  expect(await stored()).not.toHaveProperty('isVerified');
  expect(problems).toEqual([]);
});

test('a company waits until it is let in, and leaves for the sign-in', async () => {
  const { page, problems, account, button } = await visit({
    ...{ role: 'company', status: 'Pending' },
    documentPath: 'companies/pruva/vergi_levhasi.pdf',
  });
  await page.getByRole('heading', { name: 'Onay Bekleniyor' }).waitFor();
  await account.update({ status: 'Chosen' });
  await page.waitForURL('**/(company)');
  await account.update({ status: 'Pending' });
  await page.getByRole('heading', { name: 'Onay Bekleniyor' }).waitFor();
  await page.evaluate(() => document.body.setAttribute('data-left', ''));
  await button('Çıkış Yap').click();
  await page.waitForURL('**/login');
  // The page loads anew, so that nothing of the account stays in it.
  await page.locator('body:not([data-left])').getByLabel('login_email_input').waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
  await page.goto(new URL('/(company)', page.url()).href);
  await page.waitForURL('**/login');
  expect(problems).toEqual([]);
});
