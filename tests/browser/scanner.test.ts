import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { FakeModel } from '../../functions/testing/FakeModel';
import { filmOfCode } from '../support/cameraPicture';
import { siteWithBackend } from './backend';

const HOLDER = { firstName: 'Işıl', lastName: 'Yıldız', tckn: '12345678901' };
const PASSPORT = {
  ...{ firstName: 'IŞIL', lastName: 'YILDIZ', documentNumber: 'U12345678' },
  ...{ issueDate: '04.05.2024', expiryDate: '04.05.2034' },
};

/** "DD.MM.YYYY", as the page's clock has it. */
function dayInAMonth() {
  const today = new Date().toLocaleDateString('en-CA', { timeZone: 'Europe/Istanbul' });
  const [year, month, day] = today.split('-').map(Number);
  const date = new Date(Date.UTC(year!, month!, day)); // its months count from 0
  return date.toISOString().slice(0, 10).split('-').reverse().join('.');
}

const folder = mkdtempSync(join(tmpdir(), 'camera-'));
const film = join(folder, 'film.y4m');
writeFileSync(film, filmOfCode('https://belge.example/adli-sicil?tckn=12345678901&ad=ışıl&soyad=yıldız'));
const model = await FakeModel.start();
const { openAs, admin } = siteWithBackend({
  settings: { KELDO_MODEL_ADDRESS: model.address },
  flags: [
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  ],
});
afterAll(() => {
  model.stop();
  rmSync(folder, { recursive: true });
});

/** Somebody holds a passport and a criminal record before the camera; both are always those of `HOLDER`. */
async function scanAs(account: object) {
  const { page, uid, problems } = await openAs(account, '/documents');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const begin = async (title: string) => {
    await press(`${title}: Yükle`);
    await page.getByRole('checkbox').check();
    await press('Onayla ve Devam Et');
  };
  return {
    ...{ page, uid, press, problems },
    entries: async () => (await admin().db.doc(`users/${uid}`).get()).get('documents') ?? {},
    async scanPassport() {
      model.play([{ say: JSON.stringify(PASSPORT) }]);
      await begin('Pasaport');
      await page.getByRole('checkbox').check();
      await press('Fotoğraf çek');
      await page.getByText('MRZ Tespit Edildi').waitFor();
    },
    async scanCriminalRecord() {
      await begin('Sabıka Kaydı');
      await page.getByText('QR Kodu Okundu').waitFor();
    },
  };
}

test('a passport and a criminal record before the camera become entries with their dates', async () => {
  const { page, uid, press, entries, problems, ...scan } = await scanAs({ ...HOLDER, crewId: 'left-behind' });
  const crewRecord = admin().db.doc('crew/present');
  await crewRecord.set({ userUid: uid, companyUid: 'pruva', uploadedDocCount: 1 });
  await scan.scanPassport();
  await press('Onayla ve Devam Et');
  await page.getByText('Pasaport MRZ ile doğrulandı. Bitiş: 04.05.2034').waitFor();
  await press('Tamam');
  const opened = page.waitForEvent('popup');
  await press('Pasaport: görüntüle');
  await (await opened).locator('img').waitFor(); // the photo itself
  await (await opened).close();
  expect(JSON.stringify(model.requests[0])).toContain('data:image/jpeg;base64,/9j/');

  await scan.scanCriminalRecord();
  const chooser = page.waitForEvent('filechooser');
  await press('Onayla ve Devam Et');
  const record = { name: 'adli-sicil.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
  await (await chooser).setFiles(record);
  await page.getByText('Sabıka Kaydı QR ile doğrulandı.').waitFor();

  const { documentNumber, issueDate, expiryDate } = PASSPORT;
  const verified = { hasFile: true, verificationStatus: 'verified' };
  expect(await entries()).toMatchObject({
    passport: { ...verified, verificationSource: 'mrz', documentNumber, issueDate, expiryDate },
    criminal_record: {
      ...verified,
      ...{ verificationSource: 'qr+tc', expiryDate: dayInAMonth() },
    },
  });
  const counts = { uploadedDocCount: 3, verifiedDocCount: 2 };
  await expect
    .poll(async () => (await crewRecord.get()).data(), { timeout: 10_000 })
    .toMatchObject({ ...counts, passportExp: expiryDate });
  expect(problems).toEqual([]);
});

test("somebody else's papers are refused", async () => {
  const { page, press, entries, ...scan } = await scanAs({ ...HOLDER, firstName: 'Deniz', tckn: '' });
  await scan.scanPassport();
  await press('Onayla ve Devam Et');
  await page.getByText('Pasaport üzerindeki ad/soyad profil bilginizle eşleşmedi.').waitFor();
  await press('Tamam');
  await scan.scanCriminalRecord();
  await press('Onayla ve Devam Et');
  await page.getByText('Ad/soyad profil bilginizle eşleşmedi.').waitFor();
  expect(await entries()).toEqual({});
});
