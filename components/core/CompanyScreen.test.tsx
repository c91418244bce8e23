import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import type { AccountDocument, SessionUser } from '@/services/account/accountDocument';
import { CompanyScreen, useCompanyUid } from './CompanyScreen';
import { AuthUserContext } from './useAuth';

const ACCOUNTS: Record<string, AccountDocument> = {
  pruva: { role: 'company' },
  crewing: { role: 'sub-user', companyUid: 'pruva', permissions: { crew: true } },
  deniz: { role: 'candidate' },
};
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
  expect(screen.getByRole('status').textContent).toBe('Bekleyin');
  await screen.findByText(text);
  expect(screen.queryAllByText(/^Firma/)).toHaveLength(text.startsWith('Firma') ? 1 : 0);
});
