import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { loseAnswer } from './open';

const { openAs, admin } = siteWithBackend();

const COMPANY = { role: 'company', status: 'Chosen', companyName: 'MAVİ UFUK DENİZCİLİK' };
const SHIP = 'M/V UFUK';
const OFFICERS = [
  'Kaptan (Master)',
  '2. Kaptan (Chief Officer)',
  'Baş Mühendis (Chief Eng)',
  '2. Mühendis (2nd Eng)',
  'Elektrik Zabiti (ETO)',
  'Usta Gemici (AB)',
  'Usta Gemici (AB)',
  'Usta Gemici (AB)',
];

/** A ship that lacks two oilers and a cook, and whose master is at the end of a contract. */
async function fleetOf(companyUid: string) {
  const { db } = admin();
  await db
    .doc(`ships/${companyUid}`)
    .set({ companyUid, name: SHIP, type: 'Bulk Carrier', buildYear: '2014' });
  const today = new Date().toLocaleDateString('tr-TR');
  await Promise.all(
    OFFICERS.map((rank, place) =>
      db.doc(`crew/${companyUid}${place}`).set({
        ...{ companyUid, rank, name: `Kişi ${place}`, vessel: SHIP },
        ...{ joinDate: place ? today : '01.01.2020', contractMonths: 6 },
      }),
    ),
  );
}

const postsOf = async (companyUid: string) =>
  (await admin().db.collection('jobs').where('companyUid', '==', companyUid).get()).docs.map((post) =>
    post.data(),
  );

/** All that the company's conversations with the assistant hold. */
async function storedTexts(companyUid: string) {
  const sessions = await admin().db.collection(`users/${companyUid}/chat_sessions`).get();
  const messages = await Promise.all(sessions.docs.map(({ ref }) => ref.collection('messages').get()));
  return messages.flatMap(({ docs }) => docs.map((message) => String(message.get('text'))));
}

/** Whatever else is stored meanwhile, as the log, gets its answer: the page sends nothing further before it. */
const onPublishing = (page: Page, answer: (route: Route) => Promise<void>) =>
  page.route(/:commit/, (route) =>
    route.request().postData()?.includes('/documents/jobs/') ? answer(route) : route.continue(),
  );

const commands = (page: Page) => ({
  press: (name: string | RegExp) => page.getByRole('button', { name }).last().click(),
  async ask(command: string) {
    const field = page.getByRole('textbox', { name: "Keldo AI'ye komut ver..." });
    await field.fill(command);
    await field.press('Enter');
  },
});

test('from the gaps of a ship to published posts, each of them once', async () => {
  const { page, problems, uid } = await openAs(COMPANY, '/(company)');
  await fleetOf(uid);
  const { press, ask } = commands(page);

  await ask('Filo eksiklerini bul');
  await press(SHIP);
  await page.getByText('2. Hangi Pozisyonlar? (3/2 seçili)').waitFor();
  await page.getByRole('button', { name: '3 İlan Oluştur' }).dblclick();
  await page.getByText('3 ilan oluşturuldu.').waitFor();
  expect(await page.getByText('Evet, başlat.').count()).toBe(1);

  await press('Düzenle');
  const form = page.getByRole('dialog', { name: 'İlanı Düzenle' });
  await form.getByLabel('İlan Başlığı').fill('Aşçı, 0532 000 17 24');
  await form.getByRole('button', { name: 'Değişiklikleri Kaydet' }).click();
  await page.getByRole('heading', { name: 'İlan metninde iletişim bilgisi var' }).waitFor();
  await press('Tamam');
  await form.getByLabel('İlan Başlığı').fill('Ufuk için aşçı');
  await form.getByLabel('Maaş').fill('$3.500');
  await form.getByRole('button', { name: 'Değişiklikleri Kaydet' }).click();
  await page.getByRole('heading', { name: 'Ufuk için aşçı' }).waitFor();

  // The posts are stored, but the answer is lost on its way.
  const isLost = await loseAnswer(page, 'jobs');
  await page.getByRole('button', { name: 'Tümünü Yayınla (3 İlan)' }).dblclick();
  const done = page.getByText('✅ 3 ilan başarıyla yayınlandı!').first();
  const failed = page.getByText('İlanlar yayınlanamadı').first();
  await done.or(failed).first().waitFor();
  if (await failed.isVisible()) await press('Tümünü Yayınla (3 İlan)');
  await done.waitFor();
  expect(isLost()).toBe(true);

  const posts = await postsOf(uid);
  expect(posts.map(({ title }) => title).sort()).toEqual([
    'Ufuk için aşçı',
    'Yağcı Aranıyor',
    'Yağcı Aranıyor',
  ]);
  expect(posts.find(({ title }) => title === 'Ufuk için aşçı')).toMatchObject({
    ...{ status: 'active', companyName: COMPANY.companyName, vesselName: SHIP, vesselId: uid },
    ...{ salary: '$3.500', salaryNum: 3500, durationMonths: 6, listingDays: 30, applicationCount: 0 },
  });

  await page.waitForTimeout(300); // nobody is faster
  await page.reload();
  await page.getByRole('heading', { name: 'Köprüüstü hazır.' }).waitFor();
  await press('Geçmiş');
  await page.getByRole('dialog').getByRole('button', { name: 'Filo eksiklerini bul', exact: true }).click();
  await done.waitFor();
  expect(await page.getByRole('button', { name: /^Tümünü Yayınla/ }).count()).toBe(0);
  expect(await postsOf(uid)).toHaveLength(3);
  expect(problems.filter((text) => !text.includes('ERR_FAILED'))).toEqual([]);
});

test('a page that is left while posts are published knows of them afterwards', async () => {
  const { page, uid } = await openAs(COMPANY, '/(company)');
  await fleetOf(uid);
  const { press, ask } = commands(page);
  const reopen = async () => {
    await page.reload();
    await press('Geçmiş');
    await page.getByRole('dialog').getByRole('button', { name: 'Filo eksiklerini bul', exact: true }).click();
    await page.getByText('Evet, başlat.').first().waitFor();
    await page.getByRole('button', { name: 'Durdur' }).waitFor({ state: 'detached' });
  };
  const draft = async () => {
    await press(SHIP);
    await press('3 İlan Oluştur');
    await page.getByRole('button', { name: 'Tümünü Yayınla (3 İlan)' }).waitFor();
  };
  const done = page.getByText('✅ 3 ilan başarıyla yayınlandı!');

  await ask('Filo eksiklerini bul');
  await draft();
  await expect.poll(() => storedTexts(uid)).toContain('Evet, başlat.');
  await reopen();
  expect(await page.getByRole('button', { name: 'Tekrar Dene' }).count()).toBe(0); // the card is there for that
  await draft();
  await onPublishing(page, async (route) => {
    const answer = await route.fetch();
    if (!answer.ok()) await route.fulfill({ response: answer }); // somebody was faster: the page tries again
  }); // what is stored is never answered
  await press('Tümünü Yayınla (3 İlan)');
  await expect.poll(() => postsOf(uid)).toHaveLength(3);
  await page.unroute(/:commit/);
  await reopen();
  await done.waitFor();
  await expect.poll(async () => (await storedTexts(uid)).join()).toContain('✅ 3 ilan başarıyla yayınlandı!');
  await reopen();
  expect(await done.count()).toBe(1);
  expect(await postsOf(uid)).toHaveLength(3);
});

test('the figures lead to the people and ships that they count', async () => {
  const { page, problems, uid } = await openAs(COMPANY, '/(company)');
  await fleetOf(uid);
  const { press, ask } = commands(page);

  await press('1 Filo');
  await press(SHIP);
  const ship = page.getByRole('dialog', { name: SHIP });
  await ship.getByText('Gemideki Mürettebat (8)').waitFor();
  await ship.getByText('+3 kişi daha...').waitFor();
  await ship.getByRole('button', { name: 'Kapat' }).click();
  await page.keyboard.press('Escape');

  await ask('Filonun durumu nasıl?');
  await press(/^8\s*Gemide$/);
  const onBoard = page.getByRole('dialog', { name: 'Gemide' });
  await expect.poll(() => onBoard.getByRole('button', { name: /^Kişi/ }).count()).toBe(8);

  // Last, because the register takes people off their ship once their contract is over.
  await page.reload();
  await press('1 Kritik');
  await page
    .getByRole('dialog', { name: 'Acil Eylem Gerekenler' })
    .getByRole('button', { name: 'Kişi 0' })
    .click();
  await page.getByRole('dialog', { name: 'Kişi 0' }).waitFor();
  expect(new URL(page.url()).pathname).toMatch(/crew$/);
  expect(problems).toEqual([]);
});

test('the best applicant is one press away', async () => {
  const { page, uid } = await openAs(COMPANY, '/(company)');
  const { db } = admin();
  const post = { companyUid: uid, title: 'Ufuk için aşçı', position: 'Aşçı (Cook)', status: 'active' };
  await db.doc(`jobs/${uid}`).set({ ...post, createdAt: new Date() });
  for (const [name, position] of Object.entries({ 'Can Kepçe': 'Fitter', 'Ece Kazan': post.position })) {
    const candidateUid = `${uid}${position}`.replace(/\W/g, '');
    await db.doc(`users/${candidateUid}`).set({ role: 'candidate', name, position });
    await db.doc(`applications/${uid}-${candidateUid}`).set({
      ...{ jobId: uid, companyUid: uid, candidateUid, candidateName: name, status: 'pending' },
      appliedAt: new Date(),
    });
  }
  await commands(page).ask('En uygun aday kim?');
  await page.getByRole('link', { name: /^#1 Ece Kazan/ }).click();
  const applicant = page.getByRole('dialog').filter({ hasText: 'Adaya Durum Bildir' });
  await applicant.getByText('Ece Kazan').filter({ visible: true }).first().waitFor();
});

test('staff see the dashboard with the permission for it, and publish in their company’s name', async () => {
  const owner = await openAs(COMPANY, '/(company)');
  await fleetOf(owner.uid);
  const staff = { role: 'sub-user', status: 'Chosen', companyUid: owner.uid };
  const { page } = await openAs({ ...staff, permissions: { ai: true } }, '/(company)');
  const { press, ask } = commands(page);
  await page.getByText('Mavi Ufuk Denizcilik', { exact: true }).waitFor();
  await ask('Filo eksiklerini bul');
  await press(SHIP);
  await press('3 İlan Oluştur');
  await press('Tümünü Yayınla (3 İlan)');
  await page.getByText('✅ 3 ilan başarıyla yayınlandı!').first().waitFor();
  const posts = await postsOf(owner.uid);
  expect(posts.map(({ companyName }) => companyName)).toEqual(Array(3).fill(COMPANY.companyName));

  const crewOnly = await openAs({ ...staff, permissions: { crew: true } }, '/(company)');
  await crewOnly.page.getByText(/yetki/i).first().waitFor();
  expect(await crewOnly.page.getByText('Keldo Asistan').count()).toBe(0);
});
