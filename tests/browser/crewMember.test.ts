import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** A company at its crew register, with what the browser's own boxes say. */
async function openRegister() {
  const { page, uid } = await openAs(
    { role: 'company', status: 'Chosen', companyName: 'Pruva Denizcilik' },
    '/company-profile',
  );
  const told: string[] = [];
  page.on('dialog', (box) => {
    told.push(box.message());
    void box.accept();
  });
  const open = (crewId = '') =>
    page.goto(new URL(`/(company)/crew?highlightCrewId=${crewId}`, page.url()).href);
  const recordOf = async (name: string) => {
    const { docs } = await admin().db.collection('crew').where('companyUid', '==', uid).get();
    return docs.find((member) => member.get('name') === name)?.data();
  };
  return { page, uid, told, open, recordOf };
}

test('a record that is opened and saved keeps foreign numbers, every form of a date and a colleague’s change', async () => {
  const { page, uid, told, open } = await openRegister();
  const record = admin().db.doc('crew/nino');
  const stored = {
    ...{ companyUid: uid, name: 'Nino Beridze', rank: 'Baş Aşçı', vessel: '', contractMonths: 4 },
    ...{ phone: '+995 555 12 34 56', email: 'nino@ornek.example', joinDate: '2026-08-05' },
    ...{ passportExp: '5.8.2027', medicalExp: '30/01/2027', visaExp: 'süresiz', stcwPSSRExp: '1.2.2028' },
  };
  await record.set(stored);
  await open('nino');
  await press(page, 'Düzenle');
  const field = (label: string) => page.getByLabel(label, { exact: true });
  const shown = [
    'Telefon *',
    'Göreve Başlama',
    'Kontrat (Ay)',
    'Pasaport Son Tarih',
    'Sağlık Raporu',
    'Vize',
  ];
  await field('Ad Soyad *').waitFor();
  expect(await Promise.all(shown.map((label) => field(label).inputValue()))).toEqual([
    '+995 555 12 34 56',
    '05.08.2026',
    '4',
    '05.08.2027',
    '30.01.2027',
    'süresiz',
  ]);

  await field('Ad Soyad *').fill('Nino Beridze Kaya');
  await record.update({ rank: 'Aşçı (Cook)' });
  await page.getByRole('combobox', { name: 'Rütbe *' }).getByText('Aşçı (Cook)').waitFor();
  await press(page, 'Güncelle');
  await expect.poll(() => told).toEqual(['Personel güncellendi ✅']);
  const { updatedAt, ...kept } = (await record.get()).data()!;
  expect(kept).toEqual({ ...stored, name: 'Nino Beridze Kaya', rank: 'Aşçı (Cook)' });
  expect(updatedAt).toBeDefined();
});

test('somebody with an account is found, linked and shown as the account knows them', async () => {
  const { db, files } = admin();
  const phone = `532${String(Date.now()).slice(-7)}`;
  const ada = await openAs(
    {
      ...{ name: 'Ada Kıyı', position: '3. Kaptan (2nd Officer)', phone: `+90${phone}` },
      documents: {
        passport: { hasFile: true, verificationStatus: 'verified', expiryDate: '01.02.2031' },
      },
    },
    '/chats',
  );
  await (await files()).file(`documents/${ada.uid}/passport`).save('%PDF', { resumable: false });
  const search = () => db.doc(`playerSearch/${ada.uid}`).get();
  await vi.waitFor(async () => expect((await search()).exists).toBe(true), { timeout: 25_000 });

  const { page, uid: company, told, open, recordOf } = await openRegister();
  await open();
  await press(page, 'Personel Ekle');
  await page.getByLabel('Ad Soyad *').fill('Ada K.');
  await page.getByRole('combobox', { name: 'Rütbe *' }).click();
  await page.getByRole('option', { name: 'Gemici (Ordinary Seaman)' }).click();
  await page.getByLabel('Telefon *').pressSequentially(`0${phone}`);
  await page.getByLabel('E-posta *').fill('baska@ornek.example');
  await page.getByRole('checkbox').check();
  await press(page, 'Ekle');
  await page.getByText('Rütbe Uyuşmazlığı').waitFor();
  expect(await recordOf('Ada K.')).toBeUndefined();
  await press(page, 'Evet, Ekle');
  await expect.poll(() => told).toEqual(['Ada Kıyı personel olarak eklendi ✅']);
  expect(await recordOf('Ada Kıyı')).toMatchObject({
    ...{ userUid: ada.uid, rank: '3. Kaptan (2nd Officer)', passportExp: '01.02.2031', source: 'keldo' },
    email: 'baska@ornek.example',
  });

  // Who was only typed in keeps the papers closed; who was hired has opened them.
  await page.getByRole('button', { name: 'Ada Kıyı' }).click();
  await press(page, 'Pasaport: Belgeyi Aç');
  await expect.poll(() => told.at(-1)).toContain('Belgeye erişim yetkiniz yok veya belge bulunamadı.');
  await db.doc(`applications/hired-${ada.uid}`).set({
    ...{ companyUid: company, candidateUid: ada.uid, jobId: 'hired', status: 'joined' },
  });
  const fetched = page.context().waitForEvent('request', (request) => request.url().includes('passport'));
  await press(page, 'Pasaport: Belgeyi Aç');
  await fetched;

  const note = page.getByPlaceholder(/^Bu denizci hakkında not bırakın/);
  await note.fill('  Denetimde çok iyiydi. ');
  await press(page, 'Notu Kaydet');
  await page.getByText('Notunuz').waitFor();
  await page.getByText('Denetimde çok iyiydi.', { exact: true }).waitFor();

  await press(page, "Keldo'dan Mesaj At");
  await page.waitForURL('**/chat/**');
  expect(page.url()).toContain(ada.uid);
});
