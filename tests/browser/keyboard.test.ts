import { randomUUID } from 'node:crypto';
import { Timestamp } from 'firebase-admin/firestore';
import type { Locator } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { DOUBLE_PRESS } from '../../components/ui/useFirstPress';
import { backAgain, COMPANY, siteWithBackend } from './backend';
import { hasFocus as hasFocusIn, tabTo as tabToIn } from './tabTo';

const { open, openAs, admin } = siteWithBackend();
const password = 'Pusula41';
const RANK = { position: 'Aşçı (Cook)', positionNormalized: 'aşçı (cook)' };
const COMPANIES = Array.from({ length: 20 }, (_, number) => `Firma ${number}`);

/** Every company looks for a cook; two of Pruva's ships are ferries. */
beforeAll(async () => {
  const batch = admin().db.batch();
  const names = [...COMPANIES, 'Pruva Denizcilik', 'Pruva Denizcilik', 'Pruva Denizcilik'];
  for (const [number, companyName] of names.entries()) {
    const isFerry = number >= 21;
    batch.set(admin().db.doc(`users/${companyName}`), { role: 'company', companyName });
    batch.set(admin().db.doc(`jobs/post${number}`), {
      ...{ ...RANK, companyName, companyUid: companyName, status: 'active', title: `İlan ${number}` },
      vesselType: isFerry ? 'Ro-Ro' : 'Bulk Carrier',
      vesselTypeCategory: isFerry ? 'ro-ro' : 'bulk',
      createdAt: Timestamp.fromMillis(Date.now() - number * 60_000),
    });
  }
  await batch.commit();
});

test('from the address bar to a sent application and the next job, without a mouse', async () => {
  const { db, auth } = admin();
  const uid = randomUUID();
  const email = `${uid}@ornek.com`;
  await auth.createUser({ uid, email, password, emailVerified: true });
  await db.doc(`users/${uid}`).set({
    ...{ uid, email, name: 'Emre Karadağ', activationSkipped: true, ...RANK },
    ...{ documents: { cv: { hasFile: true } }, experience: [{ ...RANK, company: 'Poyraz' }] },
  });
  const { page, problems } = await open('/login', {
    stored: backAgain(uid),
    view: { width: 1280, height: 800 },
  });
  const { keyboard } = page;
  const hasFocus = (control: Locator) => hasFocusIn(page, control);
  const tabTo = (control: Locator, atMost: number, key?: string) => tabToIn(page, control, atMost, key);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const job = (number: number) => page.locator(`a[href="/job/post${number}"]`);
  const skip = async () => {
    await tabTo(page.getByRole('link', { name: 'İçeriğe geç' }), 1);
    await keyboard.press('Enter');
  };

  await skip();
  await tabTo(page.getByLabel('login_email_input'), 8);
  await keyboard.type(email);
  await tabTo(page.getByLabel('login_password_input'), 1);
  await keyboard.type(password);
  await keyboard.press('Enter');
  await page.waitForURL('**/(app)');

  await page.goto(new URL('/jobs', page.url()).href);
  await job(0).waitFor();
  await skip();
  await tabTo(page.getByRole('searchbox'), 2);
  await keyboard.type('pruva');
  await job(0).waitFor({ state: 'detached' });
  await tabTo(button('Temizle'), 1);
  await keyboard.press('Enter');
  await job(0).waitFor();
  await tabTo(button(/^Filtrele/), 1);
  await keyboard.press('Enter');
  const filters = page.getByRole('dialog', { name: 'Filtrele' });
  await filters.waitFor();
  await tabTo(filters.getByRole('toolbar', { name: 'Gemi Tipi' }).getByRole('button'), 10);
  await tabTo(filters.getByRole('button', { name: 'Ro-Ro' }), 12, 'ArrowRight');
  await keyboard.press('Enter');
  await tabTo(button(/^İlanları Göster/), 8);
  await keyboard.press('Enter');
  await job(0).waitFor({ state: 'detached' });
  await expect.poll(() => hasFocus(button(/^Filtrele/))).toBe(true);

  await tabTo(job(21), 3); // past all companies and all ship types
  await keyboard.press('Enter');
  await page.getByRole('checkbox').waitFor();
  await tabTo(page.getByRole('checkbox'), 12);
  await keyboard.press('Space');
  await tabTo(button('Hemen Başvur'), 1);
  await keyboard.press('Enter');
  await expect.poll(() => hasFocus(button('Harika! ⚓')), { timeout: 10_000 }).toBe(true);
  await page.waitForTimeout(DOUBLE_PRESS); // sooner, it would pass for the second half of the press before
  await keyboard.press('Enter');
  await page.waitForURL('**/jobs');
  const sent = await db.collection('applications').where('candidateUid', '==', uid).get();
  expect(sent.docs.map((application) => application.get('jobId'))).toEqual(['post21']);

  await expect.poll(() => hasFocus(job(21))).toBe(true);
  await tabTo(job(22), 3);
  await keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'İlan 22' }).waitFor();
  await keyboard.press('Escape');
  await expect.poll(() => hasFocus(job(22))).toBe(true);
  expect(problems).toEqual([]);
});

test('the focus goes on beside a deleted post, and in the page after a window that a link has opened', async () => {
  const { page, uid } = await openAs(COMPANY, '/(company)');
  const { db } = admin();
  const post = { companyUid: uid, position: RANK.position, status: 'active' };
  await db.doc('jobs/early').set({ ...post, title: 'Aşçı', createdAt: Timestamp.fromMillis(1000) });
  await db.doc('jobs/late').set({ ...post, title: 'Aşçı', createdAt: Timestamp.fromMillis(2000) });
  await db.doc('crew/ada').set({ companyUid: uid, name: 'Ada Kıyı', rank: RANK.position, vessel: '' });
  page.on('dialog', (box) => box.accept());
  const go = (path: string) => page.goto(new URL(path, page.url()).href);
  const focused = page.getByRole('main').locator(':focus');

  await go('/company-jobs');
  const deletions = page.getByRole('button', { name: 'Sil', description: 'Aşçı' });
  await deletions.nth(1).waitFor();
  await page.waitForTimeout(3000); // the page's first seconds belong to its data
  await tabToIn(page, deletions.first(), 30);
  await page.keyboard.press('Enter');
  await expect.poll(() => deletions.count()).toBe(1);
  await expect.poll(() => focused.count()).toBe(1);
  await tabToIn(page, deletions, 4);

  await go('/crew?highlightCrewId=ada');
  await page.getByRole('dialog', { name: 'Ada Kıyı' }).waitFor();
  await page.keyboard.press('Escape');
  await expect.poll(() => focused.count()).toBe(1);
});
