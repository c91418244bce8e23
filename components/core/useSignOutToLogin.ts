import { useCallback } from 'react';
import { useRouter } from '@/router';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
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
