import { companyHomeFor } from './companyHome';
import { isCompanyRole } from './isCompanyRole';

/** Whether the present screen may stay, or which area the user belongs in. */
export type RedirectAccount = Parameters<typeof companyHomeFor>[0] & {
  status?: string;
  gemiadamiData?: unknown;
  activationSkipped?: boolean;
};
export type RedirectInput = {
  isSignedIn: boolean;
  /** The role of who was signed in here until this page was loaded. */
  leftBy?: string;
  /** The signed-in user's own account document; none while it is on its way or missing. */
  account: RedirectAccount | null;
  /** It is only what this device remembers, and the backend is about to tell more. */
  isAccountOld?: boolean;
  authError: 'missing_profile' | 'listener_error' | null;
  loading: boolean;
  isLoginFlowInProgress: boolean;
  /** Address without group folders. */
  path: string;
  /** Folder and file names of the route: "(app)", "jobs". */
  segments: readonly string[];
  /** By the root layout's set of public pages. */
  isPublic: boolean;
};
/** `loginFeature`: the guest is shown the login sheet for it. */
export type RedirectMove = { to: string; loginFeature?: string };

const begins = (path: string, beginnings: readonly string[]) =>
  beginnings.some((beginning) => path.startsWith(beginning));

/** What guests may open besides the public pages. */
const GUEST_PATHS = ['/onboarding', '/job/'];
/** Screens that both kinds of account use. */
const SHARED_PATHS = ['/chat/', '/job/', '/interview/', '/chess/'];
/** Without its approval a company speaks with nobody but Keldo. */
const APPROVED_PATHS = /^\/chat\/(?!support_)/;
const COMPANY_PATHS = ['/verification', '/chess/tournament/create'];
const GUEST_TABS = [undefined, 'index', 'jobs'];

/** The first text that occurs in the path names what the guest wanted. */
const FEATURES = [
  ['profile', 'profile'],
  ['achievement', 'achievements'],
  ['chat', 'chats'],
  ['application', 'applications'],
  ['career', 'career'],
  ['document-tracker', 'document-tracker'],
  ['document', 'documents'],
  ['exam', 'exams'],
  ['news', 'news'],
] as const;
const featureOf = (path: string) => FEATURES.find(([text]) => path.includes(text))?.[1] ?? 'default';

const hasActivated = (account: RedirectAccount) =>
  Boolean(account.gemiadamiData || account.activationSkipped);

/** Where somebody's day begins. */
export const homeOf = (account: RedirectAccount) =>
  isCompanyRole(account.role) ? companyHomeFor(account) : '/(app)';

function moveFromAuthPage(account: RedirectAccount): string {
  if (isCompanyRole(account.role)) return account.status === 'Chosen' ? homeOf(account) : '/verification';
  return hasActivated(account) ? '/(app)' : '/activation';
}

function moveFromElsewhere(account: RedirectAccount, path: string, isCompanyPage: boolean): string | null {
  const isWaiting = isCompanyRole(account.role) && account.status !== 'Chosen';
  if (!isCompanyPage && begins(path, SHARED_PATHS) && !(isWaiting && APPROVED_PATHS.test(path))) return null;
  if (!isCompanyRole(account.role)) {
    // On another device, or in another tab.
    const isActivated = path === '/activation' && account.gemiadamiData;
    return isCompanyPage || isActivated ? '/(app)' : null;
  }
  if (isWaiting) return path.startsWith('/verification') ? null : '/verification';
  return isCompanyPage ? null : path === '/chess' ? '/(company)/tournaments' : homeOf(account);
}

/** Where signing in happens, at every of its steps. */
export const isAuthPage = ({ path, segments }: Pick<RedirectInput, 'path' | 'segments'>) =>
  segments[0] === '(auth)' || begins(path, ['/login', '/register']);

/** Where to go instead of the present screen; null to stay. */
export function redirectFrom(input: RedirectInput): RedirectMove | null {
  const { account, path, segments } = input;
  if (input.isPublic || input.loading || input.isLoginFlowInProgress) return null;
  if (segments[0] === '+not-found') return null; // an address that does not exist asks for no account
  if (input.isSignedIn && !account) {
    const mayStay =
      input.authError === 'listener_error' || begins(path, ['/login', '/register', '/onboarding']);
    return mayStay ? null : { to: '/login' };
  }
  const isCompanyPage = segments[0] === '(company)' || begins(path, COMPANY_PATHS);
  if (input.isSignedIn && account) {
    const to = isAuthPage(input)
      ? moveFromAuthPage(account)
      : moveFromElsewhere(account, path, isCompanyPage);
    // Who was let in meanwhile is not asked once more.
    const isTooEarly = input.isAccountOld && (to === '/activation' || to === '/verification');
    return to && !isTooEarly ? { to } : null;
  }

  // Whose sign-in has ended here works for a company: the seafarers' area would tell them nothing.
  if ((isCompanyPage || isCompanyRole(input.leftBy)) && path !== '/') return { to: '/login' };
  const isOpen = segments[0] === 'onboarding' || begins(path, GUEST_PATHS);
  const isRoot = segments.length === 0 || path === '/';
  const isGuestHome = segments[0] === '(app)' && GUEST_TABS.includes(segments[1]);
  if (isAuthPage(input) || isOpen || isRoot || isGuestHome) return null;
  return { to: '/(app)', loginFeature: featureOf(path) };
}

/** Where the page goes that opened at its root. */
export function entryFor(isSignedIn: boolean, account: RedirectAccount | null): string {
  if (!isSignedIn) return '/(app)';
  if (!account) return '/(auth)/login';
  return isCompanyRole(account.role) || hasActivated(account) ? homeOf(account) : '/activation';
}
