import { expect, test } from 'vitest';
import { fileOnDisk } from '../support/fileOnDisk';
import { particularsPdf } from '../support/particularsPdf';
import { COMPANY, siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const DESKTOP = { width: 1280, height: 900 };

/** A company with its fleet on the screen; all questions are answered with yes. */
async function openFleet() {
  const company = await openAs(COMPANY, '/fleet');
  await company.page.setViewportSize(DESKTOP);
  const boxes: string[] = [];
  company.page.on('dialog', (dialog) => {
    boxes.push(dialog.message());
    dialog.accept();
  });
  const press = (name: string | RegExp) =>
    company.page.getByRole('button', { name, exact: typeof name === 'string' }).click();
  return { ...company, boxes, press };
}

const shipsOf = async (companyUid: string) => {
  const { docs } = await admin().db.collection('ships').where('companyUid', '==', companyUid).get();
  return docs.map(
    (stored) => ({ id: stored.id, ...stored.data() }) as { id: string; [field: string]: unknown },
  );
};

test("ships come from their particulars: what can't be read says so and stores nothing", async () => {
  const { page, press, boxes, uid, problems } = await openFleet();
  await page.getByRole('heading', { name: 'Henüz gemi eklenmedi' }).waitFor();
  await press('Ekle');
  const chooser = page.waitForEvent('filechooser');
  await press('Dosya Seç (PDF/Resim)');
  await (await chooser).setFiles([
    fileOnDisk('deniz.pdf', Buffer.from(particularsPdf())),
    fileOnDisk('bozuk.pdf', Buffer.from('%PDF-1.4 bozuk')),
    fileOnDisk('dev.pdf', Buffer.from('%PDF-1.4'), 16 * 1024 * 1024),
  ]);
  await press('Tümünü Analiz Et');
  await page.getByRole('alert').filter({ hasText: "Dosya 15 MB'dan büyük olamaz." }).waitFor();
  await press('bozuk.pdf');
  await page.getByRole('alert').filter({ hasText: 'Lütfen manuel olarak girin.' }).waitFor();
  expect(await shipsOf(uid)).toEqual([]);

  await press('deniz.pdf');
  await page.getByLabel('IMO NO').fill('IMO 9001999-A');
  await press('Filoya Kaydet');
  await page.getByRole('button', { name: 'M/V TURKUAZ DENIZ', exact: true }).waitFor();
  expect(boxes).toEqual(['1 gemi başarıyla filoya eklendi 🚢']);
  const [ship] = await shipsOf(uid);
  expect(ship).toMatchObject({
    ...{ name: 'M/V TURKUAZ DENIZ', imo: '9001999', mmsi: '271000199', type: 'General Cargo' },
    ...{ grt: '6204', nrt: '3180', status: 'active', photoUrl: '', buildYear: '' },
  });
  expect(problems.filter((problem) => !problem.includes('400'))).toEqual([]);

  await press('Ekle'); // the others wait, and say still what was wrong
  await press(/^bozuk\.pdf/);
  await page.getByRole('alert').filter({ hasText: 'Lütfen manuel olarak girin.' }).waitFor();
  expect(await page.getByRole('button', { name: /^deniz\.pdf/ }).count()).toBe(0);
});

test('an edit writes what it changed; a new photo reaches the posts of its ship alone', async () => {
  const { page, press, uid, problems } = await openFleet();
  const { db } = admin();
  const ship = db.doc('ships/ada');
  await ship.set({ companyUid: uid, name: 'M/V ADA', imo: '../90 01', owner: 'Eski', photoUrl: '' });
  await db.doc('jobs/own').set({ companyUid: uid, vesselName: 'M/V ADA', title: 'Kaptan' });
  await db.doc('jobs/other').set({ companyUid: uid, vesselName: '', title: 'Aşçı' });
  await page.getByRole('button', { name: 'M/V ADA', exact: true }).click();
  await page.getByRole('heading', { name: 'Asgari Donatım' }).waitFor();
  await press('Düzenle');
  await page.getByLabel('OPERATOR').fill('Yeni İşletme');
  await ship.update({ owner: 'Bir iş arkadaşı yazdı' });
  const chooser = page.waitForEvent('filechooser');
  await press('Galeriden Seç');
  const png =
    'iVBORw0KGgoAAAANSUhEUgAAAAQAAAAECAIAAAAmkwkpAAAAEElEQVR4nGNQaDgARwzEcQAyUhYB52C8wAAAAABJRU5ErkJggg==';
  await (await chooser).setFiles({
    name: 'ada.png',
    mimeType: 'image/png',
    buffer: Buffer.from(png, 'base64'),
  });
  await page.locator('form img[src^="blob:"]').waitFor();
  await press('GÜNCELLE');
  await page.getByText('Gemi bilgileri başarıyla güncellendi ✅').waitFor();
  const stored = (await ship.get()).data()!;
  expect(stored).toMatchObject({ owner: 'Bir iş arkadaşı yazdı', operator: 'Yeni İşletme', imo: '../90 01' });
  expect(stored).not.toHaveProperty('callSign');
  expect(decodeURIComponent(stored.photoUrl)).toMatch(/\/ships\/9001_\d+\.webp\?/);
  const answer = await fetch(stored.photoUrl);
  expect([answer.status, answer.headers.get('content-type')]).toEqual([200, 'image/webp']);
  expect((await db.doc('jobs/own').get()).data()).toMatchObject({
    vesselId: 'ada',
    vesselPhotoUrl: stored.photoUrl,
  });
  expect((await db.doc('jobs/other').get()).data()).not.toHaveProperty('vesselId');
  expect(problems).toEqual([]);
});

test('a ship that goes takes its posts along and sends its crew on leave; one without a name nobody', async () => {
  const { page, boxes, uid, problems } = await openFleet();
  const { db } = admin();
  const documents = {
    'ships/yildiz': { name: 'M/V YILDIZ' },
    'ships/nameless': { name: '', imo: '9001002' },
    'crew/onBoard': { name: 'Rüya', vessel: 'M/V YILDIZ' },
    'crew/elsewhere': { name: 'Onur', vessel: 'M/V YILDIZ 2' },
    'crew/onLeave': { name: 'Ege', vessel: '' },
    'jobs/byName': { vesselName: 'M/V YILDIZ' },
    'jobs/byId': { vesselId: 'nameless', vesselName: 'Eski ad' },
    'jobs/withoutShip': { vesselName: '', vesselId: '' },
  };
  for (const [path, fields] of Object.entries(documents))
    await db.doc(path).set({ companyUid: uid, ...fields });
  const left = async () => {
    const found = await db.getAll(...Object.keys(documents).map((path) => db.doc(path)));
    return found.filter(({ exists }) => exists).map(({ ref }) => ref.path);
  };
  const remove = (name: string) =>
    page.getByRole('article').filter({ hasText: name }).getByRole('button', { name: 'Sil' }).click();

  await remove('IMO 9001002');
  await expect.poll(() => boxes.length).toBe(2);
  expect(await left()).toEqual(Object.keys(documents).filter((path) => !/nameless|byId/.test(path)));
  await remove('M/V YILDIZ');
  await expect.poll(() => boxes.at(-1)).toContain('"M/V YILDIZ" silindi');
  expect(await left()).toEqual(['crew/onBoard', 'crew/elsewhere', 'crew/onLeave', 'jobs/withoutShip']);
  const vessels = await db.getAll(db.doc('crew/onBoard'), db.doc('crew/elsewhere'));
  expect(vessels.map((member) => member.get('vessel'))).toEqual(['', 'M/V YILDIZ 2']);
  expect(problems).toEqual([]);
});

test('a corrected name reaches all that know their ship by it; one that was added twice goes alone', async () => {
  const { page, press, boxes, uid, problems } = await openFleet();
  const { db } = admin();
  const documents = {
    'ships/alfa': { name: 'M/V ALFA', imo: '9001002' },
    'crew/onAlfa': { name: 'Rüya', vessel: 'M/V ALFA' },
    'tournaments/ofAlfa': { scope: 'ship', vessel: 'M/V ALFA' },
    'applications/called': { status: 'approved', candidateUid: 'ece', opShip: 'M/V ALFA' },
    'jobs/ofAlfa': { status: 'active', vesselId: 'alfa', vesselName: 'M/V ALFA', applicationCount: 2 },
    'jobs/byName': { status: 'closed', vesselName: 'M/V ALFA' },
  };
  for (const [path, fields] of Object.entries(documents))
    await db.doc(path).set({ companyUid: uid, ...fields });
  const card = (name: string) => page.getByRole('article').filter({ hasText: name });
  await card('M/V ALFA').getByRole('button', { name: 'Düzenle' }).click();
  await page.getByLabel('Gemi Adı').fill('M/V ALFA 1');
  await press('GÜNCELLE');
  await page.getByText('Gemi bilgileri başarıyla güncellendi ✅').waitFor();
  await press('Tamam');
  const namesOnAlfa = async () => {
    const [, ...others] = Object.keys(documents).map((path) => db.doc(path));
    const found = await db.getAll(...others);
    return found.map((stored) => stored.get('vessel') ?? stored.get('opShip') ?? stored.get('vesselName'));
  };
  const renamed = Array(5).fill('M/V ALFA 1');
  expect(await namesOnAlfa()).toEqual(renamed);

  await db.doc('ships/twin').set({ companyUid: uid, name: 'M/V ALFA 1', imo: '9001003' });
  await card('9001003').getByRole('button', { name: 'Sil' }).click();
  await expect.poll(() => boxes.at(-1)).toBe('"M/V ALFA 1" silindi.');
  expect(await namesOnAlfa()).toEqual(renamed);

  await card('9001002').getByRole('button', { name: 'Sil' }).click();
  await expect.poll(() => boxes.at(-1)).toContain('personeli izne çıkarıldı');
  expect(boxes.at(-2)).toContain('Geminin 2 ilanı da silinecek.\nBu ilanlara 2 kişi başvurdu.');
  // Nobody joins a ship that is gone.
  await expect.poll(namesOnAlfa).toEqual(['', 'M/V ALFA 1', '', undefined, undefined]);
  expect(problems).toEqual([]);
});
