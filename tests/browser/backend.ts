import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { afterAll } from 'vitest';
import { utcDay } from '../../utils/dates/utcDay';
import { LocalBackend } from '../support/localBackend';
import { type OpenOptions, site } from './open';

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

/**
 * What the device of a seafarer remembers who was here earlier today: no tour comes, no question of the first visit and
 * no badge for the hour.
 */
export const backAgain = (uid: string) => ({
  keldo_cookie_consent: 'false',
  '@keldo_google_link_dismissed': 'true',
  '@keldo_availability_explained': 'true',
  [`@keldo_app_tour_done_${uid}`]: 'true',
  [`gamification_last_daily_login_${uid}`]: utcDay(Date.now()),
});

/** `site` for journeys that need accounts: its pages use an empty local backend of their own. */
export function siteWithBackend(...options: string[]) {
  let backend: LocalBackend;
  const open = site(async () => {
    const port = await freePort();
    backend = await LocalBackend.start({}, ['--origin', `http://localhost:${port}`, ...options]);
    return { port, backend: `127.0.0.1:${backend.port}` };
  });
  afterAll(() => backend?.stop());
  return {
    /** The cookie banner has its answer: it would lie over the lower end of a phone's screen. */
    open: (path: string, options?: OpenOptions) =>
      open(path, { hour: 'now', stored: { keldo_cookie_consent: 'false' }, ...options }),
    admin: () => backend.admin,
    /** Fills it with the demo data. */
    seed() {
      const env = { ...process.env, KELDO_BACKEND_PORT: String(backend.port) };
      execFileSync(process.execPath, ['--import', 'tsx', 'seed/main.ts'], { env, stdio: 'pipe' });
    },
    /** The link in the last letter to an address. */
    async linkFor(email: string) {
      const letters = await backend.admin.db.collection('outbox').where('to', '==', email).get();
      const newest = letters.docs.sort((a, b) => b.createTime.toMillis() - a.createTime.toMillis())[0];
      return /^http\S+$/m.exec(newest?.get('text') ?? '')?.[0] ?? '';
    },
  };
}
