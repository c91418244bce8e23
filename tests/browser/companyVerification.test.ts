import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Dialog, Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { newAddress, siteWithBackend } from './backend';

const { open, openAs, admin, linkFor, operator } = siteWithBackend();

const TAX = 'Vergi Levhası';
const ACTIVITY = 'Faaliyet Belgesi / Sicil Gazetesi';
const pdf = (name: string, text = '1') => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(`%PDF-1.4 ${text}`),
});

const send = (page: Page) => page.getByRole('button', { name: 'Onaya Gönder' });
const close = (page: Page, title: string) =>
  page.getByRole('alertdialog', { name: title }).getByRole('button', { name: 'Tamam' }).click();

test('a new company sends its papers, sends better ones and is let in at once', async () => {
  const { page, problems } = await open('/login?mode=register&role=company');
  const email = newAddress('pruva');
  await page.getByRole('textbox', { name: 'Şirket Adı' }).fill('Pruva Denizcilik');
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill('Pusula41');
  await page.getByLabel('login_password_input').press('Enter');
  await close(page, 'E-postanı Doğrula');
  await page.request.get(await linkFor(email));
  await page.getByRole('button', { name: 'Giriş Yap' }).click();
  await page.waitForURL('**/verification');
  await page
    .getByRole('timer')
    .getByText(/^[45]:/)
    .waitFor();
  expect(await send(page).isDisabled()).toBe(true);

  await page.getByLabel(TAX).setInputFiles(pdf('Levha 2026.PDF'));
  await page.getByLabel(ACTIVITY).setInputFiles(pdf('gazete.pdf'));
  await send(page).click();
  await close(page, 'Başarılı');
  await page.getByRole('heading', { name: 'Onay Bekleniyor' }).waitFor();
  const { uid } = await admin().auth.getUserByEmail(email);
  const account = async () => (await admin().db.doc(`users/${uid}`).get()).data();
  const sent = {
    documentPath: `companies/${uid}/vergi_levhasi.pdf`,
    documentPath2: `companies/${uid}/faaliyet_belgesi.pdf`,
    ...{ status: 'Pending', isVerified: false },
  };
  expect(await account()).toMatchObject(sent);

  operator('send-back', email, 'VKN okunmuyor.');
  await page.getByText('Yönetici Notu: VKN okunmuyor.').waitFor();
  expect(await page.getByRole('timer').count()).toBe(0);
  await page.getByLabel(TAX).setInputFiles(pdf('yeni.pdf', '2'));
  await send(page).click();
  await close(page, 'Başarılı');
  expect(await account()).toMatchObject(sent);
  const [stored] = await (await admin().files()).file(sent.documentPath).download();
  expect(String(stored)).toBe('%PDF-1.4 2');

  operator('approve', email);
  await page.waitForURL('**/(company)');
  await page.getByRole('navigation', { name: 'Ana menü' }).getByRole('link', { name: 'Personel' }).waitFor();
  expect(problems).toEqual([]);
});

/** From now on time passes as the test wants, but not for what the page asks the backend: answers need real time. */
async function holdClock(page: Page) {
  const patience = await page.evaluateHandle(() => AbortSignal.timeout);
  await page.clock.install();
  await page.evaluate((timeout) => Object.assign(AbortSignal, { timeout }), patience);
}

/** Time goes by in steps: between them the page hears what the backend answers. */
async function pass(page: Page, seconds: number) {
  for (let passed = 0; passed < seconds; passed += 5) await page.clock.runFor(5_000);
}

/** A company that has just registered, on the screen that asks for its papers. */
async function register() {
  const { auth, db } = admin();
  const uid = randomUUID();
  const email = `${uid}@pruva.example`;
  await auth.createUser({ uid, email, password: 'Pusula41', emailVerified: true });
  await db.doc(`users/${uid}`).set({ uid, email, role: 'company' });
  const { page } = await open('/login', { stored: {} }); // nor has it answered the cookie question
  await holdClock(page);
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill('Pusula41');
  await page.getByLabel('login_password_input').press('Enter');
  await page.getByRole('heading', { name: 'Şirket Doğrulaması' }).waitFor();
  const boxes: string[] = [];
  let answers = (dialog: Dialog) => dialog.accept();
  page.on('dialog', async (dialog) => {
    boxes.push(dialog.type() === 'beforeunload' ? dialog.type() : dialog.message());
    await answers(dialog);
  });
  const isThere = () =>
    auth.getUser(uid).then(
      () => true,
      () => false,
    );
  return {
    page,
    boxes,
    isThere,
    account: async () => (await db.doc(`users/${uid}`).get()).data(),
    answerBy: (answer: typeof answers) => {
      answers = answer;
    },
  };
}

test('a file that nobody could read is refused with the reason, and the one chosen before stays', async () => {
  const { page } = await register();
  const field = page.getByLabel(TAX);
  await field.setInputFiles(pdf('levha.pdf'));
  await page.getByText('levha.pdf').waitFor();

  const folder = mkdtempSync(join(tmpdir(), 'verification-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const huge = join(folder, 'tarama.pdf');
  writeFileSync(huge, '%PDF');
  truncateSync(huge, 51 * 1024 * 1024);
  const named = (name: string, text: string) => ({ ...pdf(name), buffer: Buffer.from(text) });
  for (const [file, reason] of [
    [named('bos.pdf', ''), 'Bu dosya bozuk ya da PDF veya JPG değil.'],
    [named('oyun.exe', 'MZ......'), 'Bu dosya bozuk ya da PDF veya JPG değil.'],
    [named('e-devlet.pdf', '<!doctype html>'), 'kaydedilmiş bir web sayfası'],
    [huge, 'Bu dosya çok büyük: en fazla 50 MB olabilir.'],
  ] as const) {
    await field.setInputFiles(file);
    await page.getByRole('alert').getByText(reason).waitFor();
  }
  expect(await page.getByText('levha.pdf').isVisible()).toBe(true);
  expect(await send(page).isEnabled()).toBe(true);
});

test.each([
  ['a seafarer', '/(app)', { name: 'Ada Dalga' }],
  ['staff', '/(company)', { role: 'sub-user', status: 'Chosen', companyUid: 'pruva' }],
])('%s by this address: led home, and the account stays', async (_, home, account) => {
  const { page, uid } = await openAs(account, '/verification');
  const asked = page.waitForRequest(/deleteMyAccount/, { timeout: 3_000 }).catch(() => null);
  await page.waitForURL(`**${home}`);
  await page.reload();
  expect(await asked).toBeNull();
  expect((await admin().auth.getUser(uid)).uid).toBe(uid);
});

test('after five minutes without papers the registration is gone', async () => {
  const { page, boxes, isThere } = await register();
  await pass(page, 240);
  expect(boxes).toEqual([]);
  await pass(page, 65);
  await page.waitForURL('**/login');
  expect(boxes).toEqual([expect.stringContaining('Belirtilen süre içinde')]);
  expect(await isThere()).toBe(false);
});

test('who leaves an unfinished registration is asked first, and the account goes with them', async () => {
  const { page, boxes, isThere, answerBy } = await register();
  const back = () => page.evaluate(() => history.back());
  answerBy((dialog) => dialog.dismiss());
  await back();
  await expect.poll(() => boxes.length).toBe(1);
  await page.getByRole('button', { name: 'Kayıt İşlemini İptal Et' }).click();
  expect(boxes).toHaveLength(2);
  expect(await isThere()).toBe(true);
  answerBy((dialog) => dialog.accept());
  await back();
  await page.waitForURL('**/login');
  expect(await isThere()).toBe(false);
});

/** Every notification of the device is pressed as soon as it is shown. */
function pressNotifications() {
  class Pressed {
    static permission = 'granted';
    onclick?: () => void;
    constructor() {
      queueMicrotask(() => this.onclick?.());
    }
  }
  Object.assign(globalThis, { Notification: Pressed });
}

test('a notification that leads away from an unfinished registration waits for an answer', async () => {
  const { page, isThere, account } = await register();
  const { uid } = (await account())!;
  await page.evaluate(pressNotifications);
  const warning = page.getByRole('alertdialog', { name: 'Uyarı' });
  const told = admin().db.collection(`users/${uid}/notifications`);
  for (const answer of ['Vazgeç', 'Ayrıl ve Hesabı Sil']) {
    expect(page.url()).toContain('/verification');
    await told.add({ type: 'support_chat', userId: uid, title: answer, createdAt: new Date(), read: false });
    await warning.getByRole('button', { name: answer }).click();
  }
  await page.waitForURL((url) => !url.pathname.startsWith('/verification'));
  expect(await isThere()).toBe(false);
});

test('a lost connection ends nothing by itself; only the time does', async () => {
  const { page, boxes, isThere } = await register();
  await page.context().setOffline(true);
  await page.getByText('Çevrimdışı').first().waitFor();
  await pass(page, 200);
  expect(boxes).toEqual([]);
  await pass(page, 105);
  await expect.poll(() => boxes).toEqual([expect.stringContaining('İnternet bağlantınız koptuğu için')]);
  expect(await isThere()).toBe(true);
  await page.context().setOffline(false);
  await page.waitForURL('**/login');
  expect(await isThere()).toBe(false);
});

test('papers on a slow line have all the time that they need', async () => {
  const { page, boxes, account } = await register();
  let goOn = () => {};
  const held = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  await page.route('**/v0/b/**', async (route) => {
    await held;
    await route.continue();
  });
  await page.getByLabel(TAX).setInputFiles(pdf('levha.pdf'));
  const isOnItsWay = page.waitForRequest('**/v0/b/**'); // before that, the page asks whether there is a line
  await send(page).click();
  await isOnItsWay;
  await page.getByRole('button', { name: 'Yükleniyor...' }).waitFor();
  await pass(page, 400);
  goOn();
  await page.getByRole('heading', { name: 'Onay Bekleniyor' }).waitFor({ timeout: 30_000 });
  expect([boxes, (await account())?.status]).toEqual([[], 'Pending']);
});

test('a page that is closed takes the unfinished registration along; one that changes its language does not', async () => {
  const { page, boxes, isThere } = await register();
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByRole('heading', { name: 'Company Verification' }).waitFor();
  expect(boxes).toEqual([]);
  expect(await isThere()).toBe(true);
  await page.getByRole('timer').getByText(/^4:/).waitFor(); // the guards are up
  await page.getByRole('button', { name: 'I Want to Try It First' }).focus();
  await page.reload();
  await expect.poll(isThere, { timeout: 10_000 }).toBe(false);
});

test('closing one of two tabs ends no registration: the confirmation letter opens a second one', async () => {
  const { page, account } = await register();
  const other = await page.context().newPage();
  other.on('dialog', (dialog) => dialog.accept());
  await other.goto(page.url());
  await other.getByRole('timer').waitFor();
  const closed = other.waitForEvent('close');
  await other.close({ runBeforeUnload: true });
  await closed;
  await page.getByLabel(TAX).setInputFiles(pdf('levha.pdf'));
  await send(page).click();
  await page.getByRole('heading', { name: 'Onay Bekleniyor' }).waitFor();
  expect((await account())?.status).toBe('Pending');
});

test('who asks to try Keldo has all the time, and may go and come back', async () => {
  const { page, boxes, account, isThere } = await register();
  await page.getByRole('button', { name: 'Test Etmek İstiyorum' }).click();
  const sheet = page.getByRole('dialog', { name: 'Test Talebi' });
  await sheet.getByRole('button', { name: 'Talebi İlet' }).click();
  await close(page, 'Eksik Bilgi');
  await sheet.getByRole('textbox').fill(' Demo için ');
  await sheet.getByRole('button', { name: 'Talebi İlet' }).click();
  await page.getByText('Test Talebiniz Alındı').waitFor();
  expect(await account()).toMatchObject({
    testRequest: true,
    testRequestNote: 'Demo için',
    status: 'Pending',
  });
  await pass(page, 400);
  await page.reload();
  await page.getByText('Test Talebiniz Alındı').waitFor();
  expect(boxes).toEqual(['Test talebiniz başarıyla alındı.']);
  await page.getByRole('button', { name: 'Çıkış Yap' }).click();
  await page.waitForURL('**/login');
  expect(await isThere()).toBe(true);
});

test('staff are out with their company at once, and go on where they were as soon as it is back', async () => {
  const { db } = admin();
  const owner = 'pruva';
  await db
    .doc(`users/${owner}`)
    .set({ uid: owner, role: 'company', status: 'Chosen', documentPath: 'a.pdf' });
  const enter = (name: string) => db.collection('crew').add({ name, companyUid: owner });
  await enter('Rüya Dalyan');
  const { page, uid } = await openAs(
    { role: 'sub-user', status: 'Chosen', companyUid: owner, permissions: { crew: true } },
    '/crew',
  );
  const boxes: string[] = [];
  page.on('dialog', (dialog) => {
    boxes.push(dialog.message());
    void dialog.accept();
  });
  await page.getByText('Rüya Dalyan').first().waitFor();

  operator('send-back', owner, 'VKN okunmuyor.');
  await page.getByText('Şirketinizin hesabı şu anda onaylı değil.').waitFor();
  operator('approve', owner);
  await page.waitForURL('**/crew');
  await enter('Tarık Ambar'); // the list is live again
  await page.getByText('Tarık Ambar').first().waitFor();

  operator('ban', owner);
  await page.waitForURL('**/login');
  expect(boxes).toEqual([expect.stringContaining('Şirketinizin hesabı')]);
  operator('unban', owner);
  operator('approve', owner);
  await expect.poll(async () => (await db.doc(`users/${uid}`).get()).get('status')).toBe('Chosen');
  await page.getByLabel('login_email_input').fill(`${uid}@ornek.com`);
  await page.getByLabel('login_password_input').fill('Pusula41');
  await page.getByLabel('login_password_input').press('Enter');
  await page.getByText('Rüya Dalyan').first().waitFor();
});
