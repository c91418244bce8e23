import type { AccountDocument } from '@/services/account/accountDocument';
import { companyLogoOf } from '@/services/account/accountDocument';
import { type LiveSource, useLive } from '@/services/backend/useLive';
import { quietly } from '@/utils/quietly';
import { useAuthData } from './useAuth';

type Owner = { account: AccountDocument | null };
const ownerSource: LiveSource<Owner> = {
  start: () => ({ account: null }),
  load: async () => {
    const { watchAccount } = await import('@/services/account/accountStore');
    return (uid, publish) =>
      watchAccount(uid, ({ document }) => publish({ account: document ?? null }), quietly);
  },
};

/** The owner's account, live, also for staff; null until it is known. */
export function useCompanyAccount(): AccountDocument | null {
  const { userData } = useAuthData();
  const owner = useLive(ownerSource, (userData?.role === 'sub-user' && userData.companyUid) || null);
  return userData?.role === 'company' ? userData : owner.account;
}

/**
 * Name and logo under which the signed-in account acts, each empty when there is none. Staff have neither of
 * their own: theirs are the owner's.
 */
export function useCompanyIdentity() {
  const account = useCompanyAccount();
  return {
    companyName: account?.companyName ?? '',
    companyLogo: account ? companyLogoOf(account) : '',
  };
}
