/*
 * Checks where a visitor is sent from a route, or that they may stay. `at` turns a route into
 * segments, path and public flag, and `move` adds neutral defaults before it calls `redirectFrom`.
 * The accounts differ in role, status, activation and permissions, the fields on which the outcome
 * turns. Guests come first, then signed-in accounts, then accounts that are old, absent or still
 * loading. `entryFor` is called directly, as it takes no route.
 */
import { describe, expect, test } from 'vitest';
import { isPublicPage, isQuietPath, PUBLIC_PAGE_PATHS } from './publicPagePaths';
import { entryFor, type RedirectAccount, type RedirectInput, redirectFrom } from './redirectRules';

/** A route as the router names it: group and file, and the address without the group. */
function at(route: string): Pick<RedirectInput, 'path' | 'segments' | 'isPublic'> {
  // An empty route splits into one empty text; without the filter the root would have a segment.
  const segments = route.split('/').filter(Boolean);
  // "(app)/jobs" becomes "/jobs", while "(app)" and "(company)" alone both become "/". Only the
  // segments tell those two apart.
  const path = `/${segments.filter((name) => !name.startsWith('(')).join('/')}`;
  return { path, segments, isPublic: isPublicPage(path) };
}
/**
 * `input` is spread last, so a test can override any default, such as being signed in without an
 * account.
 */
const move = (route: string, input: Partial<RedirectInput> = {}) =>
  redirectFrom({
    isSignedIn: Boolean(input.account),
    account: null,
    authError: null,
    loading: false,
    isLoginFlowInProgress: false,
    ...at(route),
    ...input,
  });

const SEAFARER: RedirectAccount = { role: 'candidate', gemiadamiData: {} };
const NEW_SEAFARER: RedirectAccount = {};
const COMPANY: RedirectAccount = { role: 'company', status: 'Chosen' };
/**
 * Without a status the company counts as waiting, just like one with "Revision".
 */
const NEW_COMPANY: RedirectAccount = { role: 'company' };
const STAFF: RedirectAccount = { role: 'sub-user', status: 'Chosen' };

// The features are tried in order and by part of the path: "document-tracker" has to precede
// "document", which it contains. "chess" matches none and gets the default.
test.each([
  ['profile', 'profile'],
  ['achievements', 'achievements'],
  ['chats', 'chats'],
  ['applications', 'applications'],
  ['career', 'career'],
  ['document-tracker', 'document-tracker'],
  ['documents', 'documents'],
  ['exams', 'exams'],
  ['news', 'news'],
  ['chess', 'default'],
])('a guest on /%s is asked to sign in for "%s"', (tab, loginFeature) => {
  expect(move(`(app)/${tab}`)).toEqual({ to: '/(app)', loginFeature });
});

test.each(['(company)/crew', 'verification'])(
  'who is no longer signed in on "%s" may do so again',
  (route) => {
    expect(move(route)).toEqual({ to: '/login' });
  },
);

// "chat/7" is no company page, so only `leftBy` tells the two cases apart.
test('whose company has taken the account away in a chat is back at the sign-in, a seafarer at home', () => {
  expect(move('chat/7', { leftBy: 'sub-user' })).toEqual({ to: '/login' });
  expect(move('chat/7', { leftBy: 'candidate' })).toEqual({ to: '/(app)', loginFeature: 'chats' });
});

// Several rules meet here: public pages leave at the first check, "job/7" passes by its beginning,
// and "(company)" passes because its path is "/".
test.each([
  '',
  '(app)',
  '(app)/jobs',
  '(auth)/login',
  '(auth)/register',
  'onboarding',
  'job/7',
  'blog/stcw',
  'basin-kiti',
  '(company)', // the area's own layout sends guests away
  '+not-found',
])('a guest may stay on "%s"', (route) => {
  expect(move(route)).toBeNull();
});

// "(app)/chess" has the path "/chess", which lacks the slash that shared paths need, so a company
// goes on to its tournaments. "chess/tournament/create" does begin like a shared path, but counts
// as a company page first, so a seafarer may not stay. A waiting company keeps "interview/7" and
// the support chat, yet loses "chat/7".
test.each<[string, RedirectAccount, string, string | null]>([
  ['seafarer', SEAFARER, '(auth)/login', '/(app)'],
  ['seafarer who skipped the activation', { activationSkipped: true }, '(auth)/login', '/(app)'],
  ['new seafarer', NEW_SEAFARER, '(auth)/login', '/activation'],
  ['new seafarer', NEW_SEAFARER, '(app)/profile', null],
  ['new seafarer', NEW_SEAFARER, 'activation', null],
  ['seafarer who skipped it and comes back to it', { activationSkipped: true }, 'activation', null],
  ['seafarer who was activated elsewhere', SEAFARER, 'activation', '/(app)'],
  ['seafarer', SEAFARER, '(company)/crew', '/(app)'],
  ['seafarer', SEAFARER, 'verification', '/(app)'],
  ['seafarer', SEAFARER, 'chat/7', null],
  ['company', COMPANY, '(auth)/login', '/(company)'],
  ['company', COMPANY, '(app)/profile', '/(company)'],
  ['company', COMPANY, '(app)/chats', '/(company)'],
  ['company', COMPANY, '(company)/fleet', null],
  ['company', COMPANY, 'chess/game/7', null],
  ['company', COMPANY, '(app)/chess', '/(company)/tournaments'],
  ['company', COMPANY, 'chess/tournament/create', null],
  ['new company', NEW_COMPANY, 'chess/tournament/create', '/verification'],
  ['seafarer', SEAFARER, 'chess/tournament/create', '/(app)'],
  ['seafarer', SEAFARER, '(app)/chess', null],
  ['staff', { ...STAFF, permissions: { ai: true } }, '(app)', '/(company)'],
  ['staff without the dashboard', STAFF, '(auth)/login', '/(company)/company-chats'],
  ['staff', { role: 'sub-user', status: 'Revision' }, '(company)', '/verification'],
  ['new company', NEW_COMPANY, '(auth)/login', '/verification'],
  ['new company', NEW_COMPANY, '(company)/fleet', '/verification'],
  ['new company', NEW_COMPANY, 'verification', null],
  ['new company', NEW_COMPANY, 'interview/7', null],
  ['new company', NEW_COMPANY, 'chat/7', '/verification'],
  ['new company', NEW_COMPANY, 'chat/support_7', null],
  ['anybody', NEW_COMPANY, '(app)/jobs', null],
])('%s %o on "%s" goes to %s', (_who, account, route, to) => {
  expect(move(route, { account })).toEqual(to && { to });
});

// The remembered account may lack an activation that the backend knows of. Only the moves to
// activation and verification wait for it; the move home goes ahead.
test('only what the backend itself has told leads to the activation', () => {
  expect(move('(auth)/login', { account: NEW_SEAFARER, isAccountOld: true })).toBeNull();
  expect(move('(auth)/login', { account: SEAFARER, isAccountOld: true })).toEqual({ to: '/(app)' });
});

describe('an account without a document', () => {
  // The login page has to be exempt, or it would be sent to itself. A listener error leaves the
  // user in place even without an account.
  test.each<[string, RedirectInput['authError'], string | null]>([
    ['(app)/profile', 'missing_profile', '/login'],
    ['(app)/profile', null, '/login'], // the cached profile belongs to somebody else
    ['(auth)/login', 'missing_profile', null],
    ['(app)/profile', 'listener_error', null],
  ])('on "%s" with %s goes to %s', (route, authError, to) => {
    expect(move(route, { isSignedIn: true, authError })).toEqual(to && { to });
  });
});

// The same seafarer would otherwise leave the login page for "/(app)", so each null here comes
// from the flag alone.
test('nothing moves while the account is loading or a login flow runs', () => {
  expect(move('(auth)/login', { account: SEAFARER, loading: true })).toBeNull();
  expect(move('(auth)/login', { account: SEAFARER, isLoginFlowInProgress: true })).toBeNull();
});

// The status plays no part here: a new company is led to "/(company)", and `redirectFrom` sends it
// on to the verification from there.
test.each<[boolean, RedirectAccount | null, string]>([
  [false, null, '/(app)'],
  [true, null, '/(auth)/login'],
  [true, NEW_COMPANY, '/(company)'],
  [true, { ...STAFF, permissions: { ai: true, crew: true } }, '/(company)'],
  [true, { ...STAFF, permissions: { ai: false, jobs: true } }, '/(company)/company-jobs'],
  [true, STAFF, '/(company)/company-chats'],
  [true, NEW_SEAFARER, '/activation'],
  [true, SEAFARER, '/(app)'],
])('the entry, signed in %s with %o, leads to %s', (isSignedIn, account, to) => {
  expect(entryFor(isSignedIn, account)).toBe(to);
});

test('the public pages', () => {
  expect(PUBLIC_PAGE_PATHS).toHaveLength(17);
  expect(['/landing/x', '/job/7', '/'].filter(isPublicPage)).toEqual([]);
  expect(['/landing', '/jobs', '/blog/stcw'].every(isPublicPage)).toBe(true);
  // Quiet and public are separate sets: "/landing/x" is only quiet, "/jobs" only public.
  expect(['/landing/x', '/blog/stcw', '/blog-detail', '/jobs'].map(isQuietPath)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
