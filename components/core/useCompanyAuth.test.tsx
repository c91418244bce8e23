/*
 * Checks against a local backend who may use a company's screens, and what holds while an account
 * is read again or the connection is gone. Backend and page are started once for all tests, and
 * changes to documents remain, so the order counts: the second test takes `crew` from the staff
 * account, which a case of the first needs.
 */
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { CompanyModule } from '@/services/company/accountFields';
import type { LocalBackend } from '@/tests/support/localBackend';
import { type Person, startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import { CompanyScreen } from './CompanyScreen';
import { useCompanyAuth } from './useCompanyAuth';
import { useCompanyIdentity } from './useCompanyIdentity';

let backend: LocalBackend;
let page: Awaited<ReturnType<typeof openPage>>;

beforeAll(async () => {
  backend = await startWithPeople();
  page = await openPage(backend);
}, 30_000);
afterAll(() => backend?.stop());

/**
 * The person, the module asked for and the company expected; undefined in the last place means
 * refused.
 */
type Case = [Person, CompanyModule | undefined, string | undefined];
it.each<Case>([
  ['company', 'fleet', 'company'],
  ['staff', undefined, 'company'],
  ['staff', 'crew', 'company'],
  ['staff', 'fleet', undefined],
  ['seafarer', undefined, undefined],
  ['newcomer', undefined, undefined],
])('%s in module %s acts for %s', async (uid, module, companyUid) => {
  await page.signIn(uid);
  // Made outside the callback: the hook's effect depends on the object itself, so a literal in
  // there would be new at each render and every answer would start another read.
  const user = { uid };
  const { result } = renderHook(() => useCompanyAuth(user, module));
  expect(result.current).toMatchObject({ isAuthorized: null, loading: true });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject({ isAuthorized: companyUid !== undefined, companyUid });
});

it('reads again for a new object, and knows nothing of another account', async () => {
  await page.signIn('staff');
  const { result, rerender } = renderHook(({ user }) => useCompanyAuth(user, 'crew'), {
    initialProps: { user: { uid: 'staff' } },
  });
  await waitFor(() => expect(result.current.isAuthorized).toBe(true));
  await backend.admin.db.doc('users/staff').update({ permissions: { crew: false } });
  rerender({ user: { uid: 'staff' } });
  // The new object has only begun a read. Until that ends the old answer for the same uid holds,
  // although the permission is already gone.
  expect(result.current).toMatchObject({ isAuthorized: true, loading: false });
  await waitFor(() => expect(result.current.isAuthorized).toBe(false));
  rerender({ user: { uid: 'company' } });
  expect(result.current).toMatchObject({ isAuthorized: null, userProfile: null, loading: true });
});

it('lets nobody in without an answer, and nobody out for a lost connection', async () => {
  const { db } = await import('@/services/backend/db');
  const { readAccount } = await import('@/services/account/accountStore');
  await page.signIn('company');
  const open = () =>
    renderHook(({ user }) => useCompanyAuth(user), { initialProps: { user: { uid: 'company' } } });
  const { result, rerender } = open();
  await waitFor(() => expect(result.current.isAuthorized).toBe(true));
  await disableNetwork(db);
  try {
    rerender({ user: { uid: 'company' } });
    // Waits for a failing read of its own, which gives the hook's read time to fail too; checked
    // at once, the old answer would prove nothing.
    await act(() => expect(readAccount('company')).rejects.toThrow());
    expect(result.current).toMatchObject({ isAuthorized: true, companyUid: 'company' });
    // Mounted without a connection, this one has no earlier answer to keep: the failed read leaves
    // a null account, which is refused and no longer loading.
    const { result: later } = open();
    await waitFor(() => expect(later.current).toMatchObject({ isAuthorized: false, loading: false }));
  } finally {
    // The tests share this database, so the network has to return even when a check fails.
    await enableNetwork(db);
  }
});

it('without a connection a screen opens by what is known of the account', async () => {
  const { db } = await import('@/services/backend/db');
  const { readAccount } = await import('@/services/account/accountStore');
  await page.signIn('company');
  const { rerender } = render(page.wrap(<CompanyScreen>Gemiler</CompanyScreen>));
  await screen.findByText('Gemiler');
  await disableNetwork(db);
  try {
    // The new key makes React mount the screen afresh, without the state of the one before.
    rerender(page.wrap(<CompanyScreen key="next">Personel</CompanyScreen>));
    await act(() => expect(readAccount('company')).rejects.toThrow());
    expect(screen.getByText('Personel')).toBeTruthy();
  } finally {
    await enableNetwork(db);
  }
});

it("staff act under their company's name and logo, also after a change", async () => {
  await page.signIn('staff');
  const { result } = renderHook(useCompanyIdentity, { wrapper: ({ children }) => page.wrap(children) });
  await waitFor(() => expect(result.current).toEqual({ companyName: 'Mavi Ufuk', companyLogo: '' }));
  // Changes the owner's document, not the staff member's: `useCompanyAccount` watches it through
  // `companyUid`, so the new name arrives without a new render from here.
  await backend.admin.db.doc('users/company').update({ companyName: 'Mavi Ufuklar', logo: 'http://l/1.png' });
  await waitFor(() =>
    expect(result.current).toEqual({ companyName: 'Mavi Ufuklar', companyLogo: 'http://l/1.png' }),
  );
});
