/*
 * Mounts CompanyArea in a real router with stub screens and checks where each kind of account ends
 * and what it sees there. open registers the routes, renders with the given account and waits for
 * the expected path; the tests then look at headings, buttons and tabs.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthDataContext, AuthUserContext } from '@/components/core/useAuth';
import { preload, Router, RouterContext, Stack } from '@/router';
import { addRoutes } from '@/router/table';
import type { AuthError } from '@/services/account/AccountSession';
import type { AccountDocument, Profile, SessionUser } from '@/services/account/accountDocument';
import { CompanyArea } from './CompanyArea';

/** Where somebody ends who opens the crew on a phone, and which tabs they have there. */
async function open(account: AccountDocument | null, path: string, authError: AuthError = null) {
  addRoutes({
    '(company)/_layout': async () => ({ default: CompanyArea }),
    '(company)/crew': async () => ({ default: () => <h1>Personel</h1> }),
    // This and the login draw nothing, so a heading found after a redirect could only come from
    // the company's area.
    verification: async () => ({ default: () => null }),
    '(auth)/login': async () => ({ default: () => null }),
  });
  await preload('/crew');
  // Set before the router and the first render, so that they meet a phone's width.
  window.innerWidth = 390;
  const router = new Router('/crew', false);
  const userData = account && ({ ...account, uid: 'pruva' } as Profile);
  // An account or an error counts as signed in. With the error alone there is a user without a
  // profile; with neither, a guest.
  render(
    <RouterContext value={router}>
      <AuthUserContext value={account || authError ? ({ uid: 'pruva' } as SessionUser) : null}>
        <AuthDataContext value={{ userData, loading: false, authError }}>
          <Stack />
        </AuthDataContext>
      </AuthUserContext>
    </RouterContext>,
  );
  // Proves a redirect only where the path differs from /crew; the tests that stay there have to
  // wait for their content themselves.
  await waitFor(() => expect(router.current.match.pathname).toBe(path));
}

// None of these has the status Chosen, and a missing status is treated like any other that is not.
test.each<[string, AccountDocument | null, string]>([
  ['a company without papers', { role: 'company' }, '/verification'],
  ['one that waits', { role: 'company', status: 'Pending' }, '/verification'],
  ['one whose papers came back', { role: 'company', status: 'Revision' }, '/verification'],
  ['a guest', null, '/login'],
])('%s sees nothing of the company area', async (_, account, path) => {
  await open(account, path);
  expect(screen.queryByRole('heading')).toBeNull();
});

test('whoever cannot be recognised for now may try again', async () => {
  await open(null, '/crew', 'listener_error');
  await screen.findByRole('button', { name: 'Tekrar Dene' });
  expect(screen.queryByRole('heading', { name: 'Personel' })).toBeNull();
});

test('staff have the tabs that were opened to them', async () => {
  await open({ role: 'sub-user', status: 'Chosen', permissions: { crew: true, jobs: true } }, '/crew');
  await screen.findByRole('navigation', { name: 'Ana menü' });
  const tabs = screen
    .getAllByRole('link')
    .map((link) => [link.textContent, link.getAttribute('aria-current')]);
  // Compares the order too, and that only the current screen's tab is marked.
  expect(tabs).toEqual([
    ['Personel', 'page'],
    ['İlanlar', null],
  ]);
});

test('staff with a single tab have no bar', async () => {
  await open({ role: 'sub-user', status: 'Chosen', permissions: { crew: true } }, '/crew');
  // Waits for the screen first, since before it is drawn the bar would be absent in any case.
  await screen.findByRole('heading', { name: 'Personel' });
  expect(screen.queryByRole('navigation')).toBeNull();
});
