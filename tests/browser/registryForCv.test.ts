import { isDeepStrictEqual } from 'node:util';
import { beforeEach, expect, test, vi } from 'vitest';
import { siteWithBackend } from './backend';

vi.stubEnv('KELDO_TEST_REGISTRY', '1'); // invented persons play the seafarer registry
const { openAs, admin, forgetPeople } = siteWithBackend();
beforeEach(forgetPeople); // a record of the registry belongs to one account

/** Asks for a CV as a seafarer of whom the registry has not been asked yet. */
async function askForCv(firstName: string, lastName: string, position: string) {
  const names = { firstName, lastName, name: `${firstName} ${lastName}` };
  const passport = { expiryDate: '03.03.2031', documentNumber: 'U1' };
  const { page, problems, uid } = await openAs({ ...names, position, documents: { passport } }, '/profile');
  const account = admin().db.doc(`users/${uid}`);
  const before = (await account.get()).data()!;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await press('CV Oluştur');
  await press('Yine de oluştur');
  await page.getByRole('heading', { name: "CV'ni Güçlendir" }).waitFor();

  const query = async (identityNumber: string, walletNumber: string) => {
    await page.getByLabel('TC Kimlik Numarası').fill(identityNumber);
    await page.getByLabel('Gemiadamı Cüzdan No').fill(walletNumber);
    await page.getByRole('checkbox').check();
    await press(/Belgeleri Çek/);
  };
  const preview = () => page.getByRole('dialog', { name: 'Profesyonel Özgeçmiş' }).waitFor();
  /** What the road has changed in the account, leaving out what every visit writes. */
  const changed = async () => {
    const after = (await account.get()).data()!;
    return Object.fromEntries(
      Object.entries(after).filter(
        ([field, value]) =>
          !isDeepStrictEqual(value, before[field]) &&
          !['lastActiveAt', 'sessionActive', 'lastPlatform'].includes(field),
      ),
    );
  };
  return { uid, page, problems, press, query, preview, changed, passport };
}

const TODAY = new Intl.DateTimeFormat('tr-TR', { timeZone: 'Europe/Istanbul' }).format();

test('the record of a fitting person becomes part of the account, and the CV opens', async () => {
  const { page, problems, press, query, preview, changed, passport } = await askForCv(
    'Deniz',
    'Akıntı',
    '2. Kaptan (Chief Officer)',
  );
  await press(/Belgeleri Çek/);
  await page.getByText('Devam etmek için veri doğrulama onayını kabul etmeniz').waitFor();
  await query('1000 000', 's 1');
  await page.getByText('4 hane eksik').waitFor();
  await page.getByText('TC Kimlik numarası 11 haneli rakamlardan oluşmalıdır.').waitFor();
  await query('10000000009', 's 1');
  await page.getByRole('heading', { name: 'Bağlantı Başarısız' }).waitFor();
  await press('Tekrar Dene');
  await query('10000000001', 's 1');
  await preview();

  const fields = await changed();
  const { gemiadamiData: record } = fields;
  const confirmed = { verificationStatus: 'verified', source: 'gemiadami', date: TODAY };
  expect(record).toMatchObject({ personalInfo: { surname: 'AKINTI' }, source: 'cloud-function' });
  expect(fields).toEqual({
    gemiadamiData: record,
    documents: {
      passport,
      seaman_book: {
        ...confirmed,
        expiryDate: record.walletInfo.dateOfExpiry,
        issueDate: record.walletInfo.dateOfIssue,
        documentNumber: 'S00000001',
      },
      stcw_cert: { ...confirmed, expiryDate: record.trainingCertificates[0].dateOfExpiry },
    },
  });

  await press(/^Düzenle/);
  await page.getByRole('textbox', { name: 'Hakkımda' }).fill(' <b>Kaptan</b> olacağım. ');
  await press('Kaydet');
  await press('PDF İndir');
  const paper = page.frameLocator('iframe[aria-hidden]');
  // Nobody sees the frame itself.
  await paper.getByText('<b>Kaptan</b> olacağım.', { exact: true }).waitFor({ state: 'attached' });
  expect(problems).toEqual([]);
});

test("another person's record is not to be had by typing any name, only by one's own", async () => {
  const { uid, page, press, query, preview, changed } = await askForCv(
    'Ada',
    'Kıyı',
    '3. Kaptan (2nd Officer)',
  );
  await admin().db.doc('crew/1').set({ userUid: uid, companyUid: 'pruva', name: 'Ada Kıyı' });
  await query('10000000002', 'S2');
  const dialog = page.getByRole('dialog', { name: 'İsim / Soyisim Eşleşmedi' });
  await dialog.getByLabel('Soyad').fill(' ');
  await dialog.getByRole('button', { name: 'Devam Et' }).click();
  await dialog.getByText('Lütfen ad ve soyad alanlarını doldurun.').waitFor();
  await dialog.getByLabel('Soyad').fill('Kumsal');
  await dialog.getByRole('button', { name: 'Devam Et' }).click();
  await dialog.getByText('Bu isim de devlet kayıtlarıyla uyuşmuyor.').waitFor();
  expect(await changed()).toEqual({});

  await dialog.getByLabel('Ad', { exact: true }).fill('Poyraz ');
  await press('Devam Et');
  await preview(); // the rank differs too, but is not asked about
  expect(await changed()).toEqual({
    firstName: 'Poyraz',
    lastName: 'Kumsal',
    name: 'Poyraz Kumsal',
    gemiadamiData: expect.anything(),
    documents: expect.anything(),
  });
  await expect.poll(async () => (await admin().db.doc('crew/1').get()).get('name')).toBe('Poyraz Kumsal');
});

test('an official rank that differs is taken over when wanted', async () => {
  const { page, press, query, preview, changed } = await askForCv(
    'Deniz',
    'Akıntı',
    '3. Mühendis (3rd Engineer)',
  );
  await query('10000000003', 'S3');
  await page.getByRole('dialog', { name: 'Rütbe Uyuşmuyor' }).waitFor();
  await press('Evet, "2. Mühendis (2nd Engineer)" olarak güncelle');
  await preview();
  expect(await changed()).toEqual({
    rank: '2. Mühendis (2nd Engineer)',
    gemiadamiData: expect.anything(),
    documents: expect.anything(),
  });
});
