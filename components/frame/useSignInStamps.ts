import { useEffect } from 'react';
import type { SessionUser } from '@/services/account/accountDocument';
import { afterFirstData } from '@/utils/afterFirstData';
import { quietly } from '@/utils/quietly';

async function recordSignIn(uid: string) {
  const [{ stampSignIn }, { logActivity }] = await Promise.all([
    import('@/services/account/accountStore'),
    import('@/services/logging/logger'),
  ]);
  void logActivity(uid, 'login', { context: 'app_layout_init' });
  await stampSignIn(uid);
}

/** Has the account document tell when and where its owner came. A sign-out notes itself. */
export function useSignInStamps(user: SessionUser | null) {
  useEffect(() => {
    // Cut off from the backend, nobody is signed in anew.
    if (!user || 'isMockOfflineUser' in user) return;
    return afterFirstData(() => recordSignIn(user.uid).catch(quietly));
  }, [user]);
}
