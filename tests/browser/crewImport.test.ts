import { beforeEach, expect, test } from 'vitest';
import { dateInDays } from '../../seed/dates';
import { crewSheet, hugeWhenUnpacked, workbook } from '../support/crewSheet';
import { fileOnDisk } from '../support/fileOnDisk';
import { particularsPdf } from '../support/particularsPdf';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin, forgetPeople } = siteWithBackend();
beforeEach(forgetPeople);

const file = (name: string, buffer: Buffer) => ({ name, mimeType: 'application/vnd.ms-excel', buffer });
const SAMPLE = file('personel.xlsx', crewSheet());
const TURKISH = new Intl.Collator('tr');

/** A company with four ships on the screen of its crew; all questions are answered with yes. */
async function openCrew() {
  const company = await openAs(COMPANY, '/crew');
  const { page, uid } = company;
  const { db } = admin();
  for (const name of ['ADA', 'UFUK', 'RÜZGAR', 'YILDIZ'])
    await db.collection('ships').add({ companyUid: uid, name: `M/V TURKUAZ ${name}` });
  await page.reload();
  const boxes: string[] = [];
  page.on('dialog', (dialog) => {
    boxes.push(dialog.message());
    dialog.accept();
  });
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const choose = async (chosen: typeof SAMPLE | string) => {
    const chooser = page.waitForEvent('filechooser');
    await press('Excel Aktar');
    await (await chooser).setFiles(chosen);
  };
  const register = async () => {
    const { docs } = await db.collection('crew').where('companyUid', '==', uid).get();
    return docs.map((stored) => stored.data()).sort((one, other) => TURKISH.compare(one.name, other.name));
  };
  return { ...company, boxes, press, choose, register };
}

const addSeafarer = (uid: string, name: string, contact: object) =>
  admin()
    .db.doc(`users/${uid}`)
    .set({ role: 'candidate', name, position: 'Kaptan (Master)', ...contact });

test('a list with typing errors becomes a clean register, and is understood a second time', async () => {
  await addSeafarer('ada', 'Ada Kıyı', { email: 'adakiyi@keldo.example', phone: '+905000000001' });
  await addSeafarer('bora', 'Bora Çapa', { email: 'boracapa@keldo.example', phone: '+905000000002' });
  await addSeafarer('ege', 'Ege Halat', { email: 'egehalat@keldo.example', phone: '+905000000003' });
  const { page, press, choose, register, boxes, problems } = await openCrew();

  await choose(SAMPLE);
  await page.getByText('10 personel aktarılmaya hazır').waitFor();
  await page.getByText('1 kişinin göreve başlama tarihi yok').waitFor();
  await press('Giorgi Örnekadze: düzenle');
  await page.getByLabel('Ad Soyad').fill('Giorgi Beridze');
  await page.getByRole('checkbox').check();
  await press('Ekle');
  await press('Yine de Kaydet');
  await press(/^Devam Et/);

  await page.getByText('+1 bilinmeyen gemi daha var').waitFor();
  await press('Evet, Gemiyi Oluştur');
  await press('Atla (Sonra Doldur)');
  await page.getByText('Turkuaz Yıldız', { exact: true }).waitFor();
  await press('Hayır, Mevcut Gemi Seç');
  await press(/TURKUAZ YILDIZ/);

  await page.getByText('8 kişi inceleniyor').waitFor();
  await press('Tümünü Onayla');
  await press('Kaydet (8)');
  await page.getByText('İçe Aktırma Tamamlandı').waitFor();
  await press('Harika, Kapat');
  expect(boxes).toEqual(['"M/V TURKUAZ KUZEY" gemisi oluşturuldu. Detayları sonra ekleyebilirsiniz.']);

  const people = await register();
  expect(people.map(({ name, vessel, phone, joinDate }) => [name, vessel, phone, joinDate])).toEqual([
    ['Ada Kıyı', 'M/V TURKUAZ ADA', '+90 500 000 00 01', dateInDays(-10)],
    ['Bora Çapa', 'M/V TURKUAZ UFUK', '+90 500 000 00 02', dateInDays(-10)],
    ['Ege Halat', 'M/V TURKUAZ YILDIZ', '+90 500 000 00 03', dateInDays(-30)],
    ['Giorgi Beridze', 'M/V TURKUAZ KUZEY', '+995 555 12 34 56', dateInDays(0)],
    ['Nehir Yalı', 'M/V TURKUAZ YILDIZ', '+90 500 111 22 33', dateInDays(5)],
    ['Poyraz Kaya', '', '+90 500 111 22 55', ''],
    ['Selin Liman', '', '+90 500 111 22 44', ''],
  ]);
  expect(people.every(({ userUid }) => userUid)).toBe(true);
  expect(people[6]!.visaExp).toBe(dateInDays(500)); // told in her second row

  await choose(SAMPLE);
  await press(/^Devam Et/);
  await press('Atama Yapma (Boş Bırak)');
  await press('Kaydet (8)');
  await page.getByText('7 kişi personel listenizde zaten vardı; değişen bir bilgi yok.').waitFor();
  expect((await register()).map(({ name, vessel }) => [name, vessel])).toEqual(
    people.map(({ name, vessel }) => [name, vessel]),
  );
  expect(problems).toEqual([]);
});

test("a ship's crew goes aboard under the name in its papers, and a step back asks nothing twice", async () => {
  const { page, press, choose, register, problems } = await openCrew();
  const headers = ['Ad Soyad', 'Rütbe', 'Telefon', 'E-posta', 'Gemi', 'Göreve Başlama'];
  const member = ['Ada Kıyı', 'Fitter', '0500 222 33 44', 'ada@ornek.com', 'Deniz', dateInDays(-5)];
  await choose(file('liste.xlsx', workbook([headers, member])));
  await press(/^Devam Et/);
  await press('Evet, Gemiyi Oluştur');
  const chooser = page.waitForEvent('filechooser');
  await press('Dosya Seç (PDF/Resim)');
  const papers = { name: 'deniz.pdf', mimeType: 'application/pdf', buffer: Buffer.from(particularsPdf()) };
  await (await chooser).setFiles(papers);
  await press('Tümünü Analiz Et');
  await press('Filoya Kaydet');

  await page.getByText('1 kişi inceleniyor').waitFor();
  await press('Geri');
  await page.getByText('1 personel aktarılmaya hazır').waitFor();
  await press(/^Devam Et/);
  await press('Kaydet (1)');
  await page.getByText('İçe Aktırma Tamamlandı').waitFor();
  expect((await register()).map(({ vessel }) => vessel)).toEqual(['M/V TURKUAZ DENIZ']);
  expect(problems).toEqual([]);
});

test('broken, huge and hostile files get a clear sentence and store nothing', async () => {
  const { page, choose, register, boxes, problems } = await openCrew();
  const unreadable = 'Hata: Excel dosyası okunamadı.';
  const tooLarge = 'Hata: Dosya çok büyük: en çok 10 MB ve 5.000 kişi aktarılabilir.';
  for (const [bad, answer] of [
    [file('metin.xlsx', Buffer.from('Ad Soyad;Rütbe\nAda;Kaptan')), unreadable],
    [file('yarım.xlsx', SAMPLE.buffer.subarray(0, 2000)), unreadable],
    [file('boş.xlsx', workbook([['Ad Soyad', 'Rütbe']])), 'Dosya boş veya okunamadı.'],
    [fileOnDisk('dev.xlsx', SAMPLE.buffer, 11_000_000), tooLarge],
    [file('uzun.xlsx', workbook(Array.from({ length: 5002 }, (_, row) => [row]))), tooLarge],
    [file('bomba.xlsx', hugeWhenUnpacked()), tooLarge],
  ] as const) {
    await choose(bad);
    await expect.poll(() => boxes.splice(0)).toEqual([answer]);
  }

  expect([await register(), problems]).toEqual([[], []]);

  await choose(SAMPLE); // all goes on as before
  await page.getByText('10 personel aktarılmaya hazır').waitFor();
});

test('a spreadsheet is also taken when it is dropped on the window of the desktop program', async () => {
  const { page, register } = await openCrew();
  await page.addInitScript(() => {
    const bridge = { isDesktopShell: true, platform: 'linux' } as Record<string, unknown>;
    globalThis.keldoDesktop = new Proxy(bridge, {
      get: (known, name: string) => known[name] ?? (async () => undefined),
    }) as unknown as typeof globalThis.keldoDesktop;
  });
  await page.reload();
  await page.getByRole('button', { name: 'Excel Aktar' }).waitFor();
  const drop = (name: string, content: Buffer) =>
    page.evaluate((detail) => window.dispatchEvent(new CustomEvent('keldo-file-dropped', { detail })), {
      name,
      type: '',
      base64: content.toString('base64'),
      size: content.length,
      path: '',
    });
  await drop('liste.xlsx', Buffer.from('PK\x03\x04 bozuk'));
  await page.getByRole('alertdialog').getByText('Excel dosyası okunamadı.').waitFor();
  await page.getByRole('button', { name: 'Tamam' }).click();
  await drop('liste.xlsx', SAMPLE.buffer);
  await page.getByText('10 personel aktarılmaya hazır').waitFor();
  await drop(
    'liste.xls',
    workbook([
      ['Ad Soyad', 'Rütbe'],
      ['Ada', 'Fitter'],
    ]),
  ); // takes its place
  await page.getByText('1 personel aktarılmaya hazır').waitFor();
  expect(await register()).toEqual([]);
});
