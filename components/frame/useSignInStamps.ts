import { useEffect, useRef } from 'react';
import type { SessionUser } from '@/services/account/accountDocument';
import { afterFirstData } from '@/utils/afterFirstData';

const store = () => import('@/services/account/accountStore');

async function recordSignIn(uid: string) {
  const [{ stampSignIn }, { logActivity }] = await Promise.all([
    store(),
    import('@/services/logging/logger'),
  ]);
  void logActivity(uid, 'login', { context: 'app_layout_init' });
  await stampSignIn(uid);
}
const recordSignOut = async (uid: string) => (await store()).stampSignOut(uid);

/** Keeps the account document telling whether, when and where its owner is signed in. Nothing waits for it. */
export function useSignInStamps(user: SessionUser | null) {
  const lastUid = useRef<string>(null);
  useEffect(() => {
    // Cut off from the backend, the account is neither signed in anew nor signed out.
    if (user && 'isMockOfflineUser' in user) return;
    const before = lastUid.current;
    lastUid.current = user?.uid ?? null;
    if (user) return afterFirstData(() => recordSignIn(user.uid).catch(() => {}));
    if (before) recordSignOut(before).catch(() => {});
  }, [user]);
}
