import { execFileSync } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { afterAll } from 'vitest';
import { utcDay } from '../../utils/dates/utcDay';
import { freePort } from '../support/freePort';
import { LocalBackend } from '../support/localBackend';
import { type OpenOptions, site } from './open';

const TOURS = ['index', 'company-jobs', 'crew-template', 'crew-excel', 'crew-add', 'company-profile'];

/**
 * What the device of somebody remembers who was here earlier today: no tour comes, no question of the first visit and
 * no badge for the hour.
 */
export const backAgain = (uid: string) => ({
  keldo_cookie_consent: 'false',
  '@keldo_google_link_dismissed': 'true',
  '@keldo_availability_explained': 'true',
  '@keldo_tours_v1': JSON.stringify(Object.fromEntries(TOURS.map((id) => [id, true]))),
  [`@keldo_app_tour_done_${uid}`]: 'true',
  [`gamification_last_daily_login_${uid}`]: utcDay(Date.now()),
});

type Setup = {
  /** Of the backend's command line. */
  options?: string[];
  /** Its environment variables. */
  settings?: Record<string, string>;
  /** Of the browser's command line. */
  flags?: string[];
};

const PASSWORD = 'Pusula41';

/** `site` for journeys that need accounts: its pages use an empty local backend of their own. */
export function siteWithBackend({ options = [], settings, flags }: Setup = {}) {
  let backend: LocalBackend;
  const openSite = site(async () => {
    const port = await freePort();
    backend = await LocalBackend.start(settings, ['--origin', `http://localhost:${port}`, ...options]);
    return { port, backend: `127.0.0.1:${backend.port}`, flags };
  });
  afterAll(() => backend?.stop());
  /** The cookie banner has its answer: it would lie over the lower end of a phone's screen. */
  const open = (path: string, options?: OpenOptions) =>
    openSite(path, { hour: 'now', stored: { keldo_cookie_consent: 'false' }, ...options });
  const run = (program: string, ...args: string[]) => {
    const env = { ...process.env, KELDO_BACKEND_PORT: String(backend.port) };
    execFileSync(process.execPath, ['--import', 'tsx', program, ...args], { env, stdio: 'pipe' });
  };
  return {
    open,
    /** A page on which somebody new with these account fields is signed in, at `path`. */
    async openAs(account: object, path: string) {
      const { db, auth } = backend.admin;
      const uid = randomUUID();
      const email = `${uid}@ornek.com`;
      await auth.createUser({ uid, email, password: PASSWORD, emailVerified: true });
      await db
        .doc(`users/${uid}`)
        .set({ uid, email, role: 'candidate', activationSkipped: true, ...account });
      const { page, problems } = await open('/login', { stored: backAgain(uid) });
      await page.getByLabel('login_email_input').fill(email);
      await page.getByLabel('login_password_input').fill(PASSWORD);
      await page.getByLabel('login_password_input').press('Enter');
      await page.waitForURL((url) => !url.pathname.startsWith('/login'));
      await page.goto(new URL(path, page.url()).href);
      return { page, problems, uid };
    },
    admin: () => backend.admin,
    /** Fills it with the demo data. */
    seed: () => run('seed/main.ts'),
    /** What Keldo's own staff do. */
    operator: (...command: string[]) => run('operator/main.ts', ...command),
    /** The link in the last letter to an address. */
    async linkFor(email: string) {
      const letters = await backend.admin.db.collection('outbox').where('to', '==', email).get();
      const newest = letters.docs.sort((a, b) => b.createTime.toMillis() - a.createTime.toMillis())[0];
      return /^http\S+$/m.exec(newest?.get('text') ?? '')?.[0] ?? '';
    },
  };
}
