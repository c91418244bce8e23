import { useEffect, useState } from 'react';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CompanyModule } from '@/services/company/accountFields';
import { companyToActFor } from '@/services/company/companyAccess';

export type CompanyAuth = {
  /** null until it is known. */
  isAuthorized: boolean | null;
  /** The company to work under. */
  companyUid: string | undefined;
  /** The signed-in account's own document, also a staff member's. */
  userProfile: AccountDocument | null;
  loading: boolean;
};
type Answer = { uid: string; account: AccountDocument | null };

/**
 * Whether the signed-in account may use a company screen, and for which company. Takes the user or the account
 * document; a new object is a reason to read again, during which the last answer holds.
 */
export function useCompanyAuth(
  user: { uid: string } | null | undefined,
  permission?: CompanyModule,
): CompanyAuth {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    if (!user) return;
    const { uid } = user;
    let isCurrent = true;
    import('@/services/account/accountStore')
      .then((store) => store.readAccount(uid))
      .then(
        (account) => isCurrent && setAnswer({ uid, account: account ?? null }),
        // A lost connection brings a new user object too: it must not close a screen that is open.
        () => isCurrent && setAnswer((last) => (last?.uid === uid ? last : { uid, account: null })),
      );
    return () => {
      isCurrent = false;
    };
  }, [user]);

  if (!user) return { isAuthorized: false, companyUid: undefined, userProfile: null, loading: false };
  // What was read for another account says nothing about this one.
  if (answer?.uid !== user.uid)
    return { isAuthorized: null, companyUid: undefined, userProfile: null, loading: true };
  const { account } = answer;
  const companyUid = account ? companyToActFor(user.uid, account, permission) : undefined;
  return { isAuthorized: companyUid !== undefined, companyUid, userProfile: account, loading: false };
}
