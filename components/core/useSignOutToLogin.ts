import { useCallback } from 'react';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
import { askInBox } from '@/services/messageBox';
import { useAuthActions } from './useAuth';

/** Signs out and opens the sign-in screen. Left to the redirect rules, a company would end in the seafarers' area. */
export function useSignOutToLogin() {
  const router = useRouter();
  const { signOut } = useAuthActions();
  return useCallback(
    () =>
      duringLoginFlow(async () => {
        await signOut();
        router.replace('/(auth)/login');
      }),
    [router, signOut],
  );
}

/** The same for a button that is easily pressed by mistake. */
export function useAskedSignOut() {
  const signOutToLogin = useSignOutToLogin();
  return () => {
    if (askInBox(tx('Çıkış yapmak istediğinize emin misiniz?'))) void signOutToLogin();
  };
}
