/*
 * Checks who gets past `CompanyScreen` and what the others see instead, then where
 * `PermissionGuard` leads staff without a permission. Accounts come from a small table behind a
 * mocked `readAccount`, and `Work` shows which company uid reached the inside.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { AccountDocument, Profile, SessionUser } from '@/services/account/accountDocument';
import { CompanyScreen, useCompanyUid } from './CompanyScreen';
import { PermissionGuard } from './PermissionGuard';
import { AuthDataContext, AuthUserContext } from './useAuth';

const ACCOUNTS: Record<string, AccountDocument> = {
  pruva: { role: 'company' },
  crewing: { role: 'sub-user', companyUid: 'pruva', permissions: { crew: true } },
  deniz: { role: 'candidate' },
};
// The table is read at each call, so entries added later count too; 'nobody' has none and gets
// undefined.
vi.mock('@/services/account/accountStore', () => ({ readAccount: async (uid: string) => ACCOUNTS[uid] }));

const Work = () => <p>Firma: {useCompanyUid()}</p>;

type Props = Omit<Parameters<typeof CompanyScreen>[0], 'children'>;
test.each<[string, Props, string]>([
  ['pruva', { module: 'fleet' }, 'Firma: pruva'],
  ['crewing', { module: 'crew' }, 'Firma: pruva'],
  ['crewing', {}, 'Firma: pruva'],
  ['crewing', { module: 'fleet' }, 'Erişim Kısıtlandı'],
  ['crewing', { module: 'fleet', refusal: 'Yetkiniz yok.' }, 'Yetkiniz yok.'],
  ['deniz', { module: 'fleet' }, 'Erişim Reddedildi'],
  ['nobody', {}, 'Erişim Reddedildi'],
])('%s in %o sees "%s"', async (uid, props, text) => {
  // Only the user is provided, without account data, so the decision rests on the mocked read.
  const user = { uid } as SessionUser;
  render(
    <RouterContext value={new Router('/crew', false)}>
      <AuthUserContext value={user}>
        <CompanyScreen waiting="Bekleyin" {...props}>
          <Work />
        </CompanyScreen>
      </AuthUserContext>
    </RouterContext>,
  );
  // Checked right after the render, before the read can answer: the waiting text must stand there
  // first.
  expect(screen.getByRole('status').textContent).toBe('Bekleyin');
  await screen.findByText(text);
  // Those let in see the work once; for the refused it must not be drawn at all, not even beside
  // the refusal.
  expect(screen.queryAllByText(/^Firma/)).toHaveLength(text.startsWith('Firma') ? 1 : 0);
});

test('a screen closes as soon as the company takes its permission back, and opens again with it', async () => {
  const user = { uid: 'staff' } as SessionUser;
  const page = (permissions: AccountDocument['permissions']) => {
    const userData = { ...ACCOUNTS.crewing, uid: 'staff', permissions } as Profile;
    // The stored account changes along with the live one. With the old permissions left in the
    // table, the repeated question could still let the staff member in.
    ACCOUNTS.staff = userData;
    return (
      <RouterContext value={new Router('/fleet', false)}>
        <AuthUserContext value={user}>
          <AuthDataContext value={{ userData, loading: false, authError: null }}>
            <CompanyScreen module="fleet">
              <Work />
            </CompanyScreen>
          </AuthDataContext>
        </AuthUserContext>
      </RouterContext>
    );
  };
  const { rerender } = render(page({ fleet: true }));
  await screen.findByText('Firma: pruva');
  // The tree keeps its shape, so this updates the mounted screen instead of opening a new one.
  rerender(page({ fleet: false }));
  await screen.findByText('Erişim Kısıtlandı');
  rerender(page({ fleet: true }));
  await screen.findByText('Firma: pruva');
});

// With `ai` the way leads to the company's start page, without it to the crew page if `crew` is
// granted, and with no permissions at all to the chats.
test.each<[AccountDocument['permissions'], string]>([
  [{ ai: true, crew: true }, '/(company)'],
  [{ ai: false, crew: true }, '/(company)/crew'],
  [undefined, '/(company)/company-chats'],
])('staff with %o are led to %s', async (permissions, home) => {
  const router = new Router('/fleet', false);
  const replace = vi.spyOn(router, 'replace');
  const userData = { uid: 'crewing', role: 'sub-user', permissions } as Profile;
  render(
    <RouterContext value={router}>
      <AuthDataContext value={{ userData, loading: false, authError: null }}>
        <PermissionGuard permissionKey="fleet" isSubUser hasPermission={false} />
      </AuthDataContext>
    </RouterContext>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Ana Sayfaya Dön' }));
  // Comparing the whole list of calls also proves that the click led away exactly once.
  expect(replace.mock.calls).toEqual([[home]]);
});
