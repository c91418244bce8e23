import type { Page } from 'playwright-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { utcDay } from '../../utils/dates/utcDay';
import { siteWithBackend } from './backend';
import { loseLine } from './open';

vi.stubEnv('KELDO_TEST_REGISTRY', '1'); // invented persons play the seafarer registry
const { openAs, admin, forgetPeople } = siteWithBackend();
beforeEach(forgetPeople); // a record of the registry belongs to one account

const TAB = '/career?tab=edit';
const DENIZ = { name: 'Deniz Akıntı', firstName: 'Deniz', lastName: 'Akıntı', position: 'Kaptan (Master)' };

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const accountOf = (uid: string) => admin().db.doc(`users/${uid}`);
const fieldOf = async (uid: string, field: string) => (await accountOf(uid).get()).get(field);

async function answer(page: Page, message: string, button = 'Tamam') {
  const alert = page.getByRole('alertdialog').filter({ hasText: message });
  await alert.getByRole('button', { name: button }).click();
  await alert.waitFor({ state: 'detached' });
}
/** What the browser's own box says, after the press that opens it. */
async function boxAfter(page: Page, act: () => Promise<void>) {
  const told = new Promise<string>((resolve) =>
    page.once('dialog', (box) => {
      resolve(box.message());
      void box.accept();
    }),
  );
  await act();
  return told;
}

test('what is being typed outlives every change of the account, and is stored with one press', async () => {
  const education = { school: 'İTÜ', degree: 'Lisans', honours: 'Onur' };
  const { page, problems, uid } = await openAs({ ...DENIZ, summary: 'Eski', education }, TAB);
  const summary = page.getByLabel('Kısa özgeçmiş');
  await summary.fill('Yeni özet');
  await page.getByLabel('Bölüm').fill('Güverte');

  await page.getByLabel('Yetenek', { exact: true }).fill(' ECDIS ');
  await page.getByLabel('Yetenek', { exact: true }).press('Enter');
  await page.getByText('1 Yetenek').waitFor();
  await expect.poll(() => fieldOf(uid, 'skills')).toEqual(['ECDIS']);
  // From another device.
  await accountOf(uid).update({ summary: 'Başka', goal: 'Fitter', 'education.degree': 'Doktora', bio: 'x' });
  await page.getByLabel('Kariyer Hedefi').getByText('Fitter').waitFor();
  expect(await summary.inputValue()).toBe('Yeni özet');
  expect(await page.getByLabel('Derece').innerText()).toBe('Doktora');

  await page.getByRole('tab', { name: 'AI Mentor' }).click();
  await page.getByRole('tab', { name: 'Profil & CV' }).click();
  expect(await page.getByLabel('Bölüm').inputValue()).toBe('Güverte');
  await press(page, 'Değişiklikleri Kaydet');
  await answer(page, 'Kariyer profiliniz güncellendi.');
  expect((await accountOf(uid).get()).data()).toMatchObject({
    summary: 'Yeni özet',
    goal: 'Fitter',
    education: { ...education, department: 'Güverte', degree: 'Doktora' },
    englishLevel: '',
  });
  // Stored now: another device's words count again.
  await accountOf(uid).update({ summary: 'Sonraki' });
  await expect.poll(() => summary.inputValue()).toBe('Sonraki');
  expect(problems).toEqual([]);
});

test('without a connection nothing spins: the last list is back, the text stays', async () => {
  const { page, uid } = await openAs({ ...DENIZ, englishLevel: 'B2', skills: ['GMDSS'] }, TAB);
  await press(page, 'Kaldır: İngilizce');
  await page.getByText('Dil Eklenmedi').waitFor();
  await expect.poll(() => fieldOf(uid, 'languages')).toEqual([]);
  await page.reload();
  await page.getByRole('tab', { name: 'Profil & CV' }).click();
  await page.getByText('Dil Eklenmedi').waitFor();

  await page.getByLabel('Kısa özgeçmiş').fill('Yarım');
  await loseLine(page);
  await press(page, 'Kaldır: GMDSS');
  await answer(page, 'Beceri değişikliği kaydedilemedi. İnternet bağlantını kontrol edip tekrar dene.');
  await page.getByText('1 Yetenek').waitFor();
  await press(page, 'Değişiklikleri Kaydet');
  await answer(page, 'Sunucuya bağlanılamıyor. İnternet bağlantınızı kontrol edin.');
  expect(await page.getByLabel('Kısa özgeçmiş').inputValue()).toBe('Yarım');

  await page.context().setOffline(false);
  await press(page, 'Değişiklikleri Kaydet');
  await answer(page, 'Kariyer profiliniz güncellendi.');
  expect((await accountOf(uid).get()).data()).toMatchObject({
    summary: 'Yarım',
    languages: [],
    englishLevel: '',
  });
});

test('what was typed and not added is there after a reload, and is saved with the rest once it is complete', async () => {
  const { page, uid } = await openAs(DENIZ, TAB);
  await page.getByLabel('Şirket', { exact: true }).fill('Poyraz Tanker');
  await page.getByLabel('Süre', { exact: true }).fill('6');
  await page.reload();
  await page.getByRole('tab', { name: 'Profil & CV' }).click();
  await press(page, 'Değişiklikleri Kaydet');
  await answer(page, 'Kariyer profiliniz güncellendi. İş deneyimi eklenmedi, eksik: pozisyon.');
  await page.getByLabel('Pozisyon', { exact: true }).click();
  await page.getByRole('option', { name: 'Fitter' }).click();
  await press(page, 'Değişiklikleri Kaydet');
  await answer(page, 'Kariyer profiliniz güncellendi.');
  expect(await fieldOf(uid, 'experience')).toEqual([
    { company: 'Poyraz Tanker', position: 'Fitter', duration: '6' },
  ]);
  expect(await page.getByLabel('Şirket', { exact: true }).inputValue()).toBe('');
});

test('a certificate is listed with its file', async () => {
  const { page, problems, uid } = await openAs(DENIZ, TAB);
  const card = page.locator('section', { has: page.getByRole('heading', { name: 'Ek Sertifikalar' }) });
  await card.getByLabel('Sertifika Adı').fill('Marlins');
  await card.getByRole('button', { name: 'Ekle' }).click();
  await answer(page, 'Lütfen sertifika adını girin ve belgesini yükleyin.');
  const chooser = page.waitForEvent('filechooser');
  await card.getByRole('button', { name: 'Belge Yükle' }).click();
  const file = { name: 'STCW belge (1).pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
  await (await chooser).setFiles(file);
  await answer(page, 'Belge yüklendi.');
  await card.getByRole('button', { name: 'Belge Hazır ✅' }).waitFor();
  await card.getByRole('button', { name: 'Ekle' }).click();

  const opened = page.context().waitForEvent('page');
  await card.getByText('Belgeyi Gör').click();
  await (await opened).close();
  const [certificate] = await expect
    .poll(() => fieldOf(uid, 'certificates'))
    .toHaveLength(1)
    .then(() => fieldOf(uid, 'certificates'));
  expect(certificate.name).toBe('Marlins');
  expect(decodeURIComponent(certificate.url)).toMatch(
    new RegExp(`users/${uid}/certificate/\\d+_STCW_belge__1_\\.pdf`),
  );
  expect(problems).toEqual([]);
});

test('the first query stores the record with the number it was asked by; renewals are counted', async () => {
  const { page, problems, uid } = await openAs(DENIZ, TAB);
  const identity = page.getByLabel('TC Kimlik No', { exact: true });
  const query = () => press(page, 'Sorgula ve Eşitle');
  await query();
  await answer(page, 'Lütfen veri doğrulama ve rıza onayını kabul edin.');
  await page.getByRole('checkbox').check();
  await identity.fill('1000a');
  await page.getByLabel('Cüzdan No').fill('s 1');
  expect(await boxAfter(page, query)).toBe('TC Kimlik numarası 11 haneli rakamlardan oluşmalıdır.');
  await identity.fill('10000000001');
  await query();
  const preview = page.getByRole('dialog', { name: 'Ön İzleme' });
  await preview.getByText('1 yetkinlik • 4 belge • 1 eğitim').waitFor();
  await accountOf(uid).update({ bio: 'Bu arada değişti' });
  await press(page, '✅ Onayla ve Kaydet');
  await answer(page, 'Gemiadamı bilgileri profilinize kaydedildi.');
  await page.getByText('DOĞRULANDI').waitFor();
  await page.getByRole('heading', { name: 'Eğitim Kayıtları' }).waitFor();
  expect((await accountOf(uid).get()).data()).toMatchObject({
    cuzdanNo: 'S00000001',
    gemiadamiData: { personalInfo: { surname: 'AKINTI' } },
  });
  expect(await fieldOf(uid, 'gemiadamiRequeryCount')).toBeUndefined();

  await page.getByText('Bugün 3 sorgulama hakkınız kaldı').waitFor();
  expect(await page.getByRole('checkbox').isChecked(), 'consented a moment ago').toBe(true);
  await press(page, /Yeniden Sorgula/);
  expect(await identity.inputValue()).toBe('');
  expect(await page.getByLabel('Gemiadamı Cüzdan No').inputValue()).toBe('S00000001');
  await identity.fill('10000000004');
  await page.getByLabel('Gemiadamı Cüzdan No').fill('S4');
  await press(page, /🔍/);
  await preview.getByText('0 eğitim').waitFor();
  await preview.getByRole('button', { name: 'İptal' }).click();
  await page.getByText('Bugün 2 sorgulama hakkınız kaldı').waitFor();
  expect(await fieldOf(uid, 'cuzdanNo')).toBe('S00000001');

  await accountOf(uid).update({ gemiadamiRequeryCount: 3 });
  await page.getByText('Yarın tekrar sorgulayabilirsiniz').waitFor();
  await press(page, /🔍/); // the record that was not approved is still there
  await press(page, '✅ Onayla ve Kaydet');
  await answer(page, 'Gemiadamı bilgileri profilinize kaydedildi.');
  expect(await page.getByRole('button', { name: /Günlük limit doldu/ }).isDisabled()).toBe(true);
  await accountOf(uid).update({ gemiadamiRequeryDate: utcDay(Date.now() - 86_400_000) });
  await page.getByText('Bugün 3 sorgulama hakkınız kaldı').waitFor();
  expect(problems).toEqual([]);
});

test("another person's record stays out of reach; a name that was misspelt is mended", async () => {
  const { page, uid } = await openAs({ ...DENIZ, name: 'Deniz Akın', lastName: 'Akın' }, TAB);
  const ask = async (identityNumber: string, walletNumber: string) => {
    await page.getByLabel('TC Kimlik No', { exact: true }).fill(identityNumber);
    await page.getByLabel('Cüzdan No').fill(walletNumber);
    await press(page, 'Sorgula ve Eşitle');
    return page.getByRole('dialog', { name: 'İsim / Soyisim Eşleşmedi' });
  };
  await page.getByRole('checkbox').check();
  const stranger = await ask('10000000002', 'S2');
  await stranger.getByLabel('Soyad').fill(' ');
  await stranger.getByRole('button', { name: 'Devam Et' }).click();
  await answer(page, 'Lütfen ad ve soyad alanlarını doldurun.');
  await stranger.getByLabel('Soyad').fill('Kumsal');
  await stranger.getByRole('button', { name: 'Devam Et' }).click();
  await answer(page, 'Bu isim de devlet kayıtlarıyla uyuşmuyor.');
  await stranger.getByRole('button', { name: 'İptal' }).click();
  expect(await fieldOf(uid, 'name')).toBe('Deniz Akın');

  const own = await ask('10000000001', 'S1');
  await own.getByLabel('Soyad').fill('Akıntı');
  await own.getByRole('button', { name: 'Devam Et' }).click();
  await press(page, '✅ Onayla ve Kaydet');
  await answer(page, 'Gemiadamı bilgileri profilinize kaydedildi.');
  expect((await accountOf(uid).get()).data()).toMatchObject({ name: 'Deniz Akıntı', cuzdanNo: 'S00000001' });
});
