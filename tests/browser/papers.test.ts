import { mkdtempSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { loseAnswer, loseLine } from './open';

const { openAs, admin } = siteWithBackend();
const folder = mkdtempSync(join(tmpdir(), 'papers-'));
afterAll(() => rmSync(folder, { recursive: true }));

const file = (text: string, name = 'belge.pdf') => {
  const path = join(folder, name);
  writeFileSync(path, text);
  return path;
};

/** The wallet of somebody with these account fields. */
async function openWallet(account: object) {
  const { db, files } = admin();
  const { page, uid } = await openAs({ firstName: 'Emre', lastName: 'Karadağ', ...account }, '/documents');
  const bucket = await files();
  const fileOf = (key: string) => bucket.file(`documents/${uid}/${key}`);
  const store = (key: string, content: string) => fileOf(key).save(content, { resumable: false });
  const storedFile = (key: string) =>
    fileOf(key)
      .download()
      .then(String, () => null);
  const entries = async () => (await db.doc(`users/${uid}`).get()).get('documents');
  const reviewed = async () =>
    (await db.collection('user_documents').where('userId', '==', uid).get()).docs.map((item) => item.data());

  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const says = async (text: string) => {
    await page.getByText(text).waitFor();
    await press('Tamam');
  };
  const choose = async (path: string) => {
    await page.getByRole('checkbox').check();
    const asked = page.waitForEvent('filechooser');
    await press('Onayla ve Devam Et');
    await (await asked).setFiles(path);
  };

  return {
    page,
    account: db.doc(`users/${uid}`),
    store,
    storedFile,
    entries,
    reviewed,
    press,
    says,
    choose,
  };
}

test('a cancelled, failed or repeated upload loses neither the old file nor what was written meanwhile', async () => {
  const old = { hasFile: true, expiryDate: '01.02.2030', verificationStatus: 'verified', source: 'user' };
  const wallet = await openWallet({ documents: { health_report: old } });
  const { page, press, says, choose, entries, storedFile } = wallet;
  await wallet.store('health_report', '%PDF old');
  const again = 'Gemi Adamı Sağlık Raporu: yeniden yükle';
  const expiry = page.getByLabel('Geçerlilik Son Tarihi');

  await press(again);
  await choose(file('%PDF new'));
  await expiry.fill('31022031');
  await page.getByText('Takvimde böyle bir gün yok.').waitFor();
  expect(await page.getByRole('button', { name: 'Kaydet' }).isDisabled()).toBe(true);
  await press('İptal');
  await expiry.waitFor({ state: 'hidden' });
  expect(await entries()).toEqual({ health_report: old });

  await press(again);
  await choose(file('%PDF new'));
  await expiry.pressSequentially('3112203199');
  await loseLine(page);
  await press('Kaydet');
  await says('Belge yüklenirken bir sorun oluştu.');
  expect(await entries()).toEqual({ health_report: old });
  expect(await storedFile('health_report')).toBe('%PDF old');

  const cv = { hasFile: true, name: 'cv.pdf' };
  await wallet.account.update({ 'documents.cv': cv }); // on another device
  await page.context().setOffline(false);
  await press('Kaydet');
  await says('Gemi Adamı Sağlık Raporu başarıyla yüklendi.');
  const waiting = {
    hasFile: true,
    expiryDate: '31.12.2031',
    verificationStatus: 'pending',
    name: 'belge.pdf',
  };
  expect(await entries()).toEqual({ cv, health_report: expect.objectContaining(waiting) });
  expect(await storedFile('health_report')).toBe('%PDF new');
  const opened = page.waitForEvent('popup');
  await press('Gemi Adamı Sağlık Raporu: görüntüle');
  const link = await (await opened).waitForRequest(/health_report/);
  expect(await (await fetch(link.url())).text()).toBe('%PDF new');
  await press(again);
  await says('Bu belgeniz şu anda admin onayında.');

  await wallet.account.update({
    'documents.health_report.verificationStatus': 'rejected',
    'documents.health_report.rejectionNote': 'Mühür okunmuyor.',
  });
  await page.getByText('Neden: Mühür okunmuyor.').waitFor();
  await press(again);
  await choose(file('%PDF third'));
  await expiry.fill('01012032');
  await press('Kaydet');
  await says('Gemi Adamı Sağlık Raporu başarıyla yüklendi.');
  expect(await wallet.reviewed()).toEqual([
    expect.objectContaining({ documentKey: 'health_report', status: 'pending', expiryDate: '01.01.2032' }),
  ]);
});

test('what is no paper, or too large, is refused before anything is stored', async () => {
  const { page, press, choose, says, entries, reviewed, storedFile } = await openWallet({});
  const large = file('%PDF', 'buyuk.pdf');
  truncateSync(large, 51 * 1024 * 1024);
  for (const [path, answer] of [
    [file('  <!DOCTYPE html><title>Giriş</title>'), 'Seçtiğiniz dosya bir belge değil, bir web sayfası.'],
    [file('PK\x03\x04', 'belge.docx'), 'Word belgesi yerine PDF ya da fotoğraf yükleyin.'],
    [file('merhaba', 'belge.png'), 'Dosya türü tanınamadı; geçerli bir PDF ya da fotoğraf değil.'],
    [large, 'Belge yüklenirken bir sorun oluştu.'],
  ] as const) {
    await press('Schengen Vizesi: Yükle');
    await choose(path);
    await says(answer);
  }
  expect(await page.getByText('Belge Analizi').isVisible()).toBe(false);
  expect([await entries(), await reviewed(), await storedFile('visa_schengen')]).toEqual([
    undefined,
    [],
    null,
  ]);
});

test('without a registry record it is offered first; a paper that lasts for good needs no date', async () => {
  const { page, press, choose, says, entries } = await openWallet({});
  await page.getByText('17 belge henüz yüklenmedi').waitFor();
  await press('Yangın Önleme: Yükle');
  await page.getByRole('checkbox').check();
  await press('Onayla ve Devam Et');
  await press('Manuel olarak yükle');
  await page.getByText('Yangın Önleme Yükleme Onayı').waitFor();
  expect(await page.getByRole('checkbox').isChecked()).toBe(false);
  await press('Vazgeç');

  await press('Sarı Humma: Yükle');
  await choose(file('%PDF'));
  await says('Sarı Humma başarıyla yüklendi.');
  const endless = { expiryDate: null, autoExpiry: true, verificationStatus: 'pending' };
  expect(await entries()).toEqual({ yellow_fever: expect.objectContaining(endless) });
});

test('a paper is put before the staff once, also when the answer to that got lost', async () => {
  const { page, press, choose, says, entries, reviewed } = await openWallet({ gemiadamiData: {} });
  const isLost = await loseAnswer(page, 'user_documents');
  await press('Sarı Humma: Yükle');
  await choose(file('%PDF'));
  await says('Sarı Humma başarıyla yüklendi.');
  expect(isLost()).toBe(true);
  expect(Object.keys(await entries())).toEqual(['yellow_fever']);
  expect(await reviewed()).toHaveLength(1);
});

test('the registry fills its own papers and touches no other', async () => {
  const passport = { hasFile: true, expiryDate: '01.02.2030', verificationStatus: 'pending', source: 'user' };
  const fire = { hasFile: true, name: 'yangin.pdf', date: '01.12.2026', verificationStatus: 'pending' };
  const { page, entries } = await openWallet({
    documents: { passport, stcw_fire: fire },
    gemiadamiData: {
      walletInfo: { number: 'S00000042', dateOfIssue: '02.03.2024', dateOfExpiry: '02.03.2029' },
      trainingCertificates: [{ name: 'YANGIN ÖNLEME', dateOfExpiry: '05.06.2029' }],
    },
  });
  await page.getByText('S00000042').waitFor();
  await expect.poll(entries, { timeout: 10_000 }).toEqual({
    passport,
    stcw_fire: {
      ...fire,
      ...{ expiryDate: '05.06.2029', verificationStatus: 'verified', source: 'gemiadami', autoExpiry: false },
      ...{ rejectionNote: null, reviewDocId: null },
    },
    seaman_book: expect.objectContaining({ documentNumber: 'S00000042', expiryDate: '02.03.2029' }),
  });
  expect(await page.getByRole('button', { name: /^Yangın Önleme: (Yükle|yeniden)/ }).count()).toBe(0);
});
