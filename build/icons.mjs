// Draws the app icon in the sizes that pages, the installed app and the desktop program ask for.
// Run it after a change of public/favicon.svg and commit what it writes: node build/icons.mjs
import { mkdir, readFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { chromium } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from './chromium.mjs';

const ICONS = [
  ['public/icon.png', 192], // on notifications
  ['public/assets/images/icon.png', 1024],
  ['public/assets/pwa-icon-512.png', 512],
  ['public/assets/pwa-icon-192.png', 192],
  ['app/assets/icon-256.png', 256],
];

const drawing = await readFile('public/favicon.svg', 'utf8');
const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
for (const [path, size] of ICONS) {
  await mkdir(dirname(path), { recursive: true });
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(`<style>*{margin:0}svg{display:block;width:100vw;height:100vh}</style>${drawing}`);
  await page.screenshot({ path });
  await page.close();
}
await browser.close();
