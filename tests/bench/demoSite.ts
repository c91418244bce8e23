import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { chromium } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { serve } from '../../build/serve.mjs';
import { LocalBackend } from '../support/localBackend';

const PORT = 8127; // known before the backend starts, which has to know the pages' address

async function writeDemoData({ port }: LocalBackend) {
  const seeding = spawn(process.execPath, ['--import', 'tsx', 'seed/main.ts'], {
    env: { ...process.env, KELDO_BACKEND_PORT: String(port) },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  await once(seeding, 'exit');
}

/** The built pages with the demo data, and a phone that visits them. */
export async function openDemoSite() {
  const backend = await LocalBackend.start({}, ['--origin', `http://localhost:${PORT}`]);
  await writeDemoData(backend);
  const server = await serve('app/web-build', { port: PORT, backend: `127.0.0.1:${backend.port}` });
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
  const visitor = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'tr-TR' });
  return {
    browser,
    visitor,
    origin: `http://localhost:${PORT}`,
    async close() {
      await browser.close();
      server.close();
      await backend.stop();
    },
  };
}
