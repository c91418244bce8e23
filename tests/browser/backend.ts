import { execFileSync } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import type { User } from 'firebase/auth';
import { afterAll } from 'vitest';
import { type AccountDocument, mergeProfile } from '../../services/account/accountDocument';
import { utcDay } from '../../utils/dates/utcDay';
import { freePort } from '../support/freePort';
import { LocalBackend } from '../support/localBackend';
import { type OpenOptions, site } from './open';

const TOURS = ['index', 'company-jobs', 'crew-template', 'crew-excel', 'crew-add', 'company-profile'];

/** Neither the cookie question nor a tour of a screen lies over the page. */
const KNOWN_PLACE = {
  keldo_cookie_consent: 'false',
  '@keldo_tours_v1': JSON.stringify(Object.fromEntries(TOURS.map((id) => [id, true]))),
};

/**
 * What the device of somebody remembers who was here earlier today: no tour comes, no question of the first visit and
 * no badge for the hour.
 */
export const backAgain = (uid: string) => ({
  ...KNOWN_PLACE,
  '@keldo_google_link_dismissed': 'true',
  '@keldo_availability_explained': 'true',
  [`@keldo_app_tour_done_${uid}`]: 'true',
  [`gamification_last_daily_login_${uid}`]: utcDay(Date.now()),
});

/** The account of an approved company. */
export const COMPANY = { role: 'company', status: 'Chosen', companyName: 'Mavi Ufuk' };

/** An address of which nobody knows yet, not even an earlier try of the same test. */
export const newAddress = (name: string) => `${name}.${randomUUID().slice(0, 8)}@ornek.com`;

type Setup = {
  /** Of the backend's command line. */
  options?: string[];
  /** Its environment variables. */
  settings?: Record<string, string>;
  /** Of the browser's command line. */
  flags?: string[];
};

const PASSWORD = 'Pusula41';

/** What the device of somebody keeps who has signed in here before and never signed out. */
const signedIn = (user: User, account: AccountDocument) => ({
  'firebase:authUser:local:[DEFAULT]': JSON.stringify(user),
  '@keldo_user_data_cache': JSON.stringify(mergeProfile(user, account)),
});

type Visit = OpenOptions & { password?: string };

/** `site` for journeys that need accounts: its pages use an empty local backend of their own. */
export function siteWithBackend({ options = [], settings, flags }: Setup = {}) {
  let backend: LocalBackend;
  const openSite = site(async () => {
    const port = await freePort();
    backend = await LocalBackend.start(settings, ['--origin', `http://localhost:${port}`, ...options]);
    return { port, backend: `127.0.0.1:${backend.port}`, flags };
  });
  afterAll(() => backend?.stop());
  const open = (path: string, options?: OpenOptions) =>
    openSite(path, { hour: 'now', stored: KNOWN_PLACE, ...options });
  /** A page on which the owner of an account is signed in, at `path`. */
  const enter = async (email: string, path: string, { password = PASSWORD, ...options }: Visit = {}) => {
    const user = (await backend.signIn(email, password)).auth.currentUser!;
    const account = await backend.admin.db.doc(`users/${user.uid}`).get();
    const { stored = backAgain(user.uid) } = options;
    return open(path, { ...options, stored: { ...stored, ...signedIn(user, account.data() ?? {}) } });
  };
  const run = (program: string, ...args: string[]) => {
    const env = { ...process.env, KELDO_BACKEND_PORT: String(backend.port) };
    execFileSync(process.execPath, ['--import', 'tsx', program, ...args], { env, stdio: 'pipe' });
  };
  return {
    open,
    enter,
    /** A page on which somebody new with these account fields is signed in, at `path`. */
    async openAs(account: object, path: string, options?: Visit) {
      const { db, auth } = backend.admin;
      const uid = randomUUID();
      const email = `${uid}@ornek.com`;
      await auth.createUser({ uid, email, password: PASSWORD, emailVerified: true });
      await db
        .doc(`users/${uid}`)
        .set({ uid, email, role: 'candidate', activationSkipped: true, ...account });
      return { ...(await enter(email, path, options)), uid };
    },
    admin: () => backend.admin,
    /** Nobody is left of the test, or try, before: for tests in which everybody is looked for. */
    async forgetPeople() {
      const { db, auth } = backend.admin;
      const { users } = await auth.listUsers();
      await auth.deleteUsers(users.map(({ uid }) => uid));
      for (const name of ['users', 'crew']) await db.recursiveDelete(db.collection(name));
    },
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
