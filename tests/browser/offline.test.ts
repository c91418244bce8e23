import { randomUUID } from 'node:crypto';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Timestamp } from 'firebase-admin/firestore';
import { chromium, type Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { backAgain, siteWithBackend } from './backend';

const { open, admin } = siteWithBackend();
const password = 'Pusula41';
const COOK = 'Deniz Roda';

const publish = (id: string, title: string) =>
  admin()
    .db.doc(`jobs/${id}`)
    .set({
      ...{ title, position: 'Aşçı (Cook)', positionNormalized: 'aşçı (cook)' },
      ...{ status: 'active', companyName: 'Pruva Denizcilik', createdAt: Timestamp.now() },
    });
beforeAll(() => publish('first', 'Ege seferi'));

const card = (page: Page) => page.getByRole('article').filter({ hasText: 'Ege seferi' });

async function newCook() {
  const uid = randomUUID();
  const email = `${uid}@ornek.com`;
  await admin().auth.createUser({ uid, email, password, emailVerified: true });
  const cook = { name: COOK, activationSkipped: true, position: 'Aşçı (Cook)' };
  await admin()
    .db.doc(`users/${uid}`)
    .set({ uid, email, ...cook });
  return { uid, email };
}

async function signIn(page: Page, email: string) {
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill(password);
  await page.getByLabel('login_password_input').press('Enter');
  await page.waitForURL('**/(app)');
}

/** All has come that is laid in during the quiet after the sign-in. */
async function isStocked() {
  const [build] = await caches.keys();
  if (!build || !localStorage['keldo:jobs:opening']) return false;
  const { start, areas } = await (await fetch(build)).json();
  const files = await (await caches.open(build)).keys();
  return files.length > start.length + areas['(app)'].length;
}

test('who has been here once goes everywhere without a line, and all is new when it returns', async () => {
  const { uid, email } = await newCook();
  const { page } = await open('/login', { stored: backAgain(uid), serviceWorkers: 'allow' });
  await signIn(page, email);
  await expect.poll(() => page.evaluate(isStocked), { timeout: 40_000 }).toBe(true);

  await page.context().setOffline(true); // the service worker included
  await page.goto(new URL('/', page.url()).href);
  const tabs = page.getByRole('navigation', { name: 'Ana menü' });
  const texts = { Kariyer: 'Merhaba,', Haberler: 'Denizcilik dünyasından son gelişmeler', Profil: COOK };
  for (const [tab, text] of Object.entries(texts)) {
    await tabs.getByRole('link', { name: tab }).click();
    await page.getByText(text).filter({ visible: true }).first().waitFor();
  }
  const notice = (await page.getByRole('status').filter({ hasText: 'Çevrimdışı' }).boundingBox())!;
  const screens = (await page.locator('#content').boundingBox())!;
  expect(screens.y, 'the notice covers no screen').toBeGreaterThanOrEqual(notice.y + notice.height);
  await tabs.getByRole('link', { name: 'İşler' }).click();
  await page.getByText('Yeni ilanlar, arama ve filtreler için bağlantı gerekiyor.').waitFor();
  await card(page).getByRole('link').press('Enter');
  const post = page.getByRole('dialog', { name: 'Ege seferi' });
  await post.getByText('Başvurmak için bağlantı gerekiyor.').waitFor();

  await publish('second', 'Akdeniz seferi');
  await page.context().setOffline(false);
  await post.getByText('Başvurmak için bağlantı gerekiyor.').waitFor({ state: 'detached' });
  await post.press('Escape');
  await page.getByRole('heading', { name: /^Akdeniz seferi/ }).waitFor();
});

test('a screen that has never come says what it waits for, and comes by itself', async () => {
  const { page } = await open('/jobs'); // nothing is kept for guests
  await card(page).waitFor();
  await page.context().setOffline(true);
  await card(page).getByRole('link').press('Enter');
  await page.getByText('Bu sayfa için bağlantı gerekiyor').waitFor();
  await page.context().setOffline(false);
  await page.getByRole('dialog', { name: 'Ege seferi' }).waitFor();
});

test('a browser that may keep nothing signs in and shows jobs', async () => {
  const { email } = await newCook();
  const { page: other } = await open('/landing');
  const profile = await mkdtemp(join(tmpdir(), 'keldo-blocked-'));
  await mkdir(join(profile, 'Default'));
  const blocked = { profile: { default_content_setting_values: { cookies: 2 } } };
  await writeFile(join(profile, 'Default/Preferences'), JSON.stringify(blocked));
  const context = await chromium.launchPersistentContext(profile, {
    executablePath: findChromium(),
    args: CHROMIUM_FLAGS,
    viewport: { width: 390, height: 844 },
    locale: 'tr-TR',
  });
  try {
    const page = await context.newPage();
    const faults: string[] = [];
    page.on('pageerror', ({ message }) => faults.push(message));
    await page.goto(new URL('/login', other.url()).href);
    await expect(page.evaluate(() => localStorage.length)).rejects.toThrow('Access is denied');
    await signIn(page, email);
    await page.getByRole('button', { name: 'Reddet' }).click();
    await page.getByRole('link', { name: 'İşler' }).click();
    await page.getByRole('heading', { name: /^Ege seferi/ }).waitFor();
    expect(faults).toEqual([]);
  } finally {
    await context.close();
    await rm(profile, { recursive: true });
  }
});
