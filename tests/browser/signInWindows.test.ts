import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { build } from 'esbuild';
import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { RunningBackend } from '../../backend/testing/runningBackend';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { newAddress } from './backend';

let web: Server;
let origin: string;
let browser: Browser;
let backend: RunningBackend;
let page: Page;

/** Just the client library on a page of its own: these windows must work with it, whatever the interface does. */
const PAGE_SCRIPT = `
  import { initializeApp } from 'firebase/app';
  import { browserPopupRedirectResolver, connectAuthEmulator, createUserWithEmailAndPassword, GoogleAuthProvider,
    initializeAuth, linkWithPopup, sendPasswordResetEmail, signInWithPopup } from 'firebase/auth';
  const auth = initializeAuth(initializeApp({ apiKey: 'local', authDomain: 'localhost', projectId: 'demo-keldo' }),
    { popupRedirectResolver: browserPopupRedirectResolver });
  connectAuthEmulator(auth, globalThis.backend, { disableWarnings: true });
  const google = new GoogleAuthProvider();
  const told = (work) => work.then(({ user }) => user.email + ' ' + user.providerData.map((p) => p.providerId), (e) => e.code);
  globalThis.signIn = () => told(signInWithPopup(auth, google));
  globalThis.link = () => told(linkWithPopup(auth.currentUser, google));
  globalThis.register = async (email) => {
    await createUserWithEmailAndPassword(auth, email, 'deniz-yolu');
    await sendPasswordResetEmail(auth, email);
  };`;

beforeAll(async () => {
  const { outputFiles } = await build({
    stdin: { contents: PAGE_SCRIPT, resolveDir: import.meta.dirname },
    bundle: true,
    format: 'iife',
    write: false,
  });
  web = createServer((_req, res) => {
    res.setHeader('Content-Type', 'text/html');
    res.end(`<script src="${backend.address}/emulator/auth/gapi.js"></script>
<script>globalThis.backend = '${backend.address}';</script><script>${outputFiles[0]!.text}</script>`);
  });
  await new Promise<void>((resolve) => web.listen(0, resolve));
  origin = `http://localhost:${(web.address() as AddressInfo).port}`;
  backend = await RunningBackend.start('--google-test-sign-in', '--origin', origin);
  browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
});
beforeEach(async () => {
  page = await browser.newPage();
  await page.goto(origin);
});
afterAll(async () => {
  await browser?.close();
  web?.close();
  await backend?.stop();
});

/** Starts something on the page that opens a window, and does what a person does there. */
async function inWindow(script: string, act: (window: Page) => Promise<void>): Promise<unknown> {
  const opened = page.waitForEvent('popup');
  const outcome = page.evaluate(script);
  await act(await opened);
  return outcome;
}

it('signs in and links in the test window of Google', async () => {
  const choose = (window: Page) => window.getByText('Ece Korkmaz').click();
  expect(await inWindow('signIn()', choose)).toBe('ece.korkmaz@gmail.example google.com');
  const email = newAddress('ada');
  await page.evaluate(`register("${email}")`);
  const typed = async (window: Page) => {
    await window.getByLabel('Başka bir hesap').fill(newAddress('ada.gmail'));
    await window.getByRole('button', { name: 'Bu hesapla devam et' }).click();
  };
  expect(await inWindow('link()', typed)).toBe(`${email} google.com,password`);
});

it('sets a forgotten password on the page behind the letter', async () => {
  const address = newAddress('ece');
  await page.evaluate(`register("${address}")`);
  const letters = await fetch(`${backend.address}/emulator/v1/projects/demo-keldo/oobCodes`, {
    headers: { authorization: 'Bearer owner' },
  });
  const { oobCodes } = (await letters.json()) as { oobCodes: { email: string; oobLink: string }[] };
  await page.goto(oobCodes.find(({ email }) => email === address)!.oobLink);
  await page.getByLabel('Yeni şifre', { exact: true }).fill('yeni-sifre');
  await page.getByLabel('Yeni şifre, tekrar').fill('yeni-sifre');
  await page.getByRole('button').click();
  await page.getByRole('heading', { name: 'Şifreniz değişti' }).waitFor();
});
