import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { reload } from './open';

const { openAs, admin } = siteWithBackend({ options: ['--google-test-sign-in'] });

const ADA = {
  name: 'Ada Kıyı',
  position: '3. Kaptan (2nd Officer)',
  documents: { seaman_book: { hasFile: true } },
};
const MARKUP = 'Merhaba <img src=x onerror="document.title=1"> & "deniz"';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
async function answer(page: Page, message: string | RegExp, button = 'Tamam') {
  const alert = page.getByRole('alertdialog').filter({ hasText: message });
  await alert.getByRole('button', { name: button }).click();
  await alert.waitFor({ state: 'detached' });
}

/** A picture of 30 by 20 pixels, as a phone's gallery hands it out. */
const picture = (page: Page) =>
  page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 30, height: 20 });
    canvas.getContext('2d')!.fillRect(0, 0, 30, 20);
    return canvas.toDataURL('image/png').split(',')[1]!;
  });

test('photo, place and text about oneself outlive a reload; the report holds them as text', async () => {
  const { page, problems, uid } = await openAs(ADA, '/profile?edit=1');
  await page.getByLabel('Hakkında').fill(MARKUP);
  await press(page, 'Konum');
  await page.getByPlaceholder('Şehir adı veya plaka (örn. 34)').fill('34');
  await page.getByRole('option', { name: 'İstanbul' }).click();
  await press(page, 'Değişiklikleri Kaydet');
  await answer(page, 'Profil bilgileriniz güncellendi.');

  await press(page, 'Fotoğrafı değiştir');
  const chooser = page.waitForEvent('filechooser');
  await press(page, /Galeri/);
  const buffer = Buffer.from(await picture(page), 'base64');
  await (await chooser).setFiles({ name: 'ben.png', mimeType: 'image/png', buffer });
  await answer(page, 'Profil fotoğrafınız güncellendi.');

  await reload(page);
  await page.getByText('İstanbul').waitFor();
  const photo = page.locator(`img[src*="profile_photos%2F${uid}_"]`).first();
  await photo.waitFor();
  expect(
    await photo.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]),
  ).toEqual([400, 400]);

  await press(page, 'Hesap ve Güvenlik');
  const download = page.waitForEvent('download');
  await press(page, 'Verilerimi İndir');
  const file = await download;
  expect(file.suggestedFilename()).toBe(`keldo-veri-ihraci-${uid}.html`);
  await answer(page, 'Veri ihracı raporunuz başarıyla oluşturuldu.');
  const report = await page.context().newPage();
  await report.setContent(await readFile(await file.path(), 'utf8'));
  const text = await report.locator('body').innerText();
  for (const expected of [ADA.name, MARKUP, 'İstanbul', 'SEAMAN BOOK', 'Kayıtlı başvuru bulunmamaktadır.'])
    expect(text).toContain(expected);
  expect(await report.locator('img').count()).toBe(0);
  expect(problems).toEqual([]);
});

test('once a post has its CV, the profile offers a general one again', async () => {
  const material = { summary: 'Vardiya zabiti', skills: ['ECDIS'], certificates: ['Marlins'] };
  const { page, problems } = await openAs({ ...ADA, ...material }, '/profile?cvForJob=ilan');
  const cv = page.getByRole('dialog', { name: 'Profesyonel Özgeçmiş' });
  const special = page.getByRole('button', { name: /İlana Özel CV/ });
  await cv.getByRole('button', { name: 'Eksik Bilgileri Doldur' }).click();
  await page.getByRole('tab', { name: 'Profil & CV' }).waitFor();
  await page.getByRole('link', { name: 'Profil', exact: true }).click();
  await special.click();
  await cv.getByRole('button', { name: 'Kapat' }).first().click();
  await page.getByRole('button', { name: /^CV Oluştur/ }).waitFor();
  await page.getByRole('link', { name: 'Panel', exact: true }).click();
  await page.getByRole('link', { name: 'Profil', exact: true }).click();
  await page.getByRole('button', { name: /^CV Oluştur/ }).waitFor();
  expect(new URL(page.url()).search).toBe('');
  expect(problems).toEqual([]);
});

test('a new password holds at once; whoever deletes the account is signed out in every window', async () => {
  const { page, uid } = await openAs(ADA, '/profile');
  await press(page, 'Hesap ve Güvenlik');
  await page.getByLabel('Yeni Şifre (İsteğe bağlı)').fill('Yelken52');
  await press(page, 'Güncelle');
  await answer(page, 'Mevcut şifrenizi girmelisiniz.');
  await page.getByLabel('Onay İçin Mevcut Şifre').fill('Pusula41');
  await press(page, 'Güncelle');
  await answer(page, 'Şifreniz güncellendi.');

  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByRole('heading', { name: ADA.name }).waitFor();
  await page.bringToFront();
  await press(page, 'Hesap ve Güvenlik');
  await press(page, 'Hesabımı ve Verilerimi Sil');
  const password = page.getByPlaceholder('Mevcut şifreniz');
  await password.fill('Pusula41');
  await press(page, 'Kalıcı Olarak Sil');
  await answer(page, 'Girdiğiniz şifre yanlış.');
  expect((await admin().db.doc(`users/${uid}`).get()).exists).toBe(true);
  await password.fill('Yelken52');
  await press(page, 'Kalıcı Olarak Sil');

  await page.waitForURL('**/login');
  await other.waitForURL((url) => url.pathname !== '/profile');
  await other.getByText('Giriş Yap').first().waitFor();
  expect((await admin().db.doc(`users/${uid}`).get()).exists).toBe(false);
  await expect(admin().auth.getUser(uid)).rejects.toMatchObject({ code: 'auth/user-not-found' });
});

test('who comes in by Google alone confirms the deletion there', async () => {
  const { page, uid } = await openAs(ADA, '/profile');
  const inWindow = async (button: string) => {
    const opened = page.waitForEvent('popup');
    await press(page, button);
    await (await opened).getByText('Ece Korkmaz').click();
  };
  await press(page, 'Hesap ve Güvenlik');
  await inWindow('Google Hesabını Bağla');
  await answer(page, 'Google hesabınız başarıyla bağlandı.');
  await admin().auth.updateUser(uid, { providersToUnlink: ['password'] });
  await press(page, 'Kapat');
  await press(page, 'Çıkış Yap');
  await answer(page, 'Oturumu kapatmak istediğinize emin misiniz?', 'Çıkış Yap');
  await page.getByText('Profilinizi Oluşturun').waitFor();

  await page.goto(new URL('/login', page.url()).href);
  await inWindow('Google ile Devam Et');
  await page.waitForURL((url) => url.pathname !== '/login');
  await page.goto(new URL('/profile', page.url()).href);
  await page.getByRole('button', { name: 'Google hesabı: bağlı', exact: true }).click();
  await press(page, 'Hesabımı ve Verilerimi Sil');
  await page.getByText('Google kimlik doğrulama penceresi açılacaktır.').waitFor();
  await inWindow('Kalıcı Olarak Sil');
  await page.waitForURL('**/login');
  await expect(admin().auth.getUser(uid)).rejects.toMatchObject({ code: 'auth/user-not-found' });
});
