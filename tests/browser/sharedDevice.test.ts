import { randomUUID } from 'node:crypto';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { PASSWORD } from '../support/localBackend';
import { siteWithBackend } from './backend';
import { loseLine } from './open';

const { openAs, admin } = siteWithBackend();

/** A sign-out waits for what was written, and then the page begins anew. */
const PATIENCE = 40_000;
const PHONE = '+905550001122';
const SECRET = 'Kasanın anahtarı bende';

/** Everything that a browser keeps of a website, as text. */
async function keptHere() {
  const kept: Record<string, string> = {
    local: JSON.stringify(localStorage),
    session: JSON.stringify(sessionStorage),
  };
  const answer = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  for (const { name } of await indexedDB.databases()) {
    const store = await answer(indexedDB.open(name!));
    for (const table of store.objectStoreNames)
      kept[table] = JSON.stringify(await answer(store.transaction(table).objectStore(table).getAll()));
    store.close();
  }
  return kept;
}
const LOADING = 'the page is being loaded';
const traces = async (page: Page) => {
  const kept = JSON.stringify(await page.evaluate(keptHere).catch(() => LOADING));
  return [PHONE, SECRET, LOADING].filter((trace) => kept.includes(trace));
};

/**
 * A third page that lets go of the documents late, so that the others start while their store is being emptied. Returns
 * how often that is done.
 */
async function emptySlowly(page: Page) {
  let times = 0;
  await page.context().exposeFunction('noteEmptying', () => times++);
  await page.context().addInitScript(() => {
    const remove = indexedDB.deleteDatabase;
    IDBFactory.prototype.deleteDatabase = function (name) {
      if (name.startsWith('firestore/')) Reflect.get(globalThis, 'noteEmptying')();
      return remove.call(this, name);
    };
  });
  const third = await page.context().newPage();
  await third.goto(new URL('/manifest.json', page.url()).href);
  await third.evaluate(async () => {
    const stores = await indexedDB.databases();
    const { name } = stores.find((store) => store.name!.startsWith('firestore/'))!;
    indexedDB.open(name!).onsuccess = ({ target }) => {
      const store = (target as IDBOpenDBRequest).result;
      store.onversionchange = () => setTimeout(() => store.close(), 1000);
    };
  });
  await page.bringToFront();
  return () => times;
}

/** Ada reads a chat in a second tab while her profile is open in the first. */
async function adaAtWork() {
  const { db, rtdb } = admin();
  const { page, uid } = await openAs({ name: 'Ada Dalga', phone: PHONE }, '/profile');
  const chat = `${uid}_zeynep`;
  await db.doc(`directChats/${chat}`).set({
    participants: [uid, 'zeynep'],
    participantInfo: { zeynep: { uid: 'zeynep', name: 'Zeynep Halat' } },
    lastMessage: SECRET,
  });
  await rtdb.ref(`chats/direct/${chat}/messages/m1`).set({ text: SECRET, senderId: 'zeynep', createdAt: 1 });
  const tab = await page.context().newPage();
  await tab.goto(new URL(`/chat/${chat}`, page.url()).href);
  await tab.locator('article', { hasText: SECRET }).waitFor();
  expect(await traces(page)).toEqual([PHONE, SECRET]);
  // What is still on its way to the backend would keep the documents here.
  await expect.poll(async () => (await page.evaluate(keptHere)).mutations, { timeout: PATIENCE }).toBe('[]');
  return { page, tab, chat };
}

async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Çıkış Yap' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Çıkış Yap' }).click();
  await page.waitForURL('**/(app)', { timeout: PATIENCE });
}

/** In the page as it is, without an address being typed: whoever signed out is asked to come back. */
async function signInAsBora(page: Page) {
  const uid = randomUUID();
  const email = `${uid}@ornek.com`;
  await admin().auth.createUser({ uid, email, password: PASSWORD, emailVerified: true });
  const account = { uid, email, role: 'candidate', name: 'Bora Halat', activationSkipped: true };
  await admin().db.doc(`users/${uid}`).set(account);
  if (!page.url().endsWith('/login'))
    await page.getByRole('dialog').getByRole('button', { name: 'Giriş Yap' }).click();
  await page.getByLabel('login_email_input').fill(email);
  await page.getByLabel('login_password_input').fill(PASSWORD);
  await page.getByLabel('login_password_input').press('Enter');
  // The page may begin anew in between.
  await page.getByText('Bora Halat').first().waitFor({ timeout: PATIENCE });
}

test('the next person at a computer finds nothing of the last one, in no tab', async () => {
  const { page, tab, chat } = await adaAtWork();
  const timesEmptied = await emptySlowly(page);
  await signOut(page);
  await tab.waitForURL('**/(app)', { timeout: PATIENCE });
  await expect.poll(() => traces(page), { timeout: PATIENCE }).toEqual([]);

  await signInAsBora(page);
  await tab.getByText('Bora Halat').first().waitFor();
  const seen: string[] = [];
  await page.exposeFunction('note', (text: string) => seen.push(text));
  await page.addInitScript((secret) => {
    const look = () => document.body?.textContent.includes(secret) && Reflect.get(globalThis, 'note')(secret);
    new MutationObserver(look).observe(document, { childList: true, subtree: true, characterData: true });
  }, SECRET);
  await page.goto(new URL(`/chat/${chat}`, page.url()).href);
  await page.getByPlaceholder('Mesaj yazın...').waitFor();
  expect(seen).toEqual([]);
  expect(await traces(tab)).toEqual([]);
  // A page whose documents another one empties hears nothing more.
  expect(timesEmptied()).toBe(1);
}, 120_000);

test('who signs out without a line leaves nothing either', async () => {
  const { page, tab } = await adaAtWork();
  await loseLine(page);
  await signOut(page);
  await tab.waitForURL('**/(app)', { timeout: PATIENCE });
  await page.context().setOffline(false);
  await page.bringToFront(); // a page behind others draws too seldom to be pressed
  // The invitation to sign in comes with the profile, or has come by itself.
  const profile = page.getByRole('navigation', { name: 'Ana menü' }).getByRole('link', { name: 'Profil' });
  const isInvited = async () => {
    const invitation = page.getByRole('dialog').getByRole('button', { name: 'Giriş Yap' });
    if (!(await invitation.isVisible())) await profile.click({ timeout: 1000 }).catch(() => {});
    return invitation.isVisible();
  };
  await expect.poll(isInvited, { timeout: PATIENCE }).toBe(true);
  await signInAsBora(page);
  await expect.poll(() => traces(page), { timeout: PATIENCE }).toEqual([]);
}, 120_000);

test('who signs in where staff have lost their account is at home, not in the chat that was open', async () => {
  const { db, auth } = admin();
  await db.doc('users/pruva').set({ role: 'company', status: 'Chosen', companyName: 'Pruva' });
  await db.doc('directChats/pruva_zeynep').set({
    participants: ['pruva', 'zeynep'],
    participantInfo: { zeynep: { uid: 'zeynep', name: 'Zeynep Halat' } },
  });
  const staff = { role: 'sub-user', status: 'Chosen', companyUid: 'pruva', permissions: { crew: true } };
  const { page, uid } = await openAs(staff, '/chat/pruva_zeynep');
  await page.getByRole('heading', { name: 'Zeynep Halat' }).waitFor();
  await db.doc(`users/${uid}`).delete();
  await auth.deleteUser(uid);
  await page.waitForURL('**/login');
  await signInAsBora(page);
  expect(new URL(page.url()).pathname).toBe('/(app)');
});

test('a page that stands still behind a box of the browser keeps nobody from signing in', async () => {
  const { page, tab } = await adaAtWork();
  tab.on('dialog', () => {}); // nobody answers it
  tab.evaluate("alert('Emin misiniz?')").catch(() => {});
  await signOut(page);
  await signInAsBora(page);
});
