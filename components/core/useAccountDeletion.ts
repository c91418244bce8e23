import { useState } from 'react';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
import { confirmedUser } from '@/services/profile/signInProviders';
import { useAuthUser } from './useAuth';
import { useBusy } from './useBusy';
import { useSignOutToLogin } from './useSignOutToLogin';

/**
 * What stands behind the last question before an account goes for good. "Back" keeps the password, `cancel` forgets it;
 * nothing closes the question while the account is being deleted.
 */
export function useAccountDeletion({ open, onClose }: OverlayProps, tell: (error: unknown) => unknown) {
  const user = confirmedUser(useAuthUser());
  const [password, setPassword] = useState('');
  const { busy, run } = useBusy();
  const signOutToLogin = useSignOutToLogin();
  const close = () => !busy && onClose();
  const isDrawn = useOverlay({ open, onClose: close });

  const cancel = () => {
    onClose();
    setPassword('');
  };
  const deleteAccount = () =>
    run(async () => {
      if (!user) return;
      try {
        // Else the redirect rules would act as soon as the account document is gone.
        await duringLoginFlow(async () => {
          const { deleteOwnAccount } = await import('@/services/profile/ownSignIn');
          await deleteOwnAccount(user, password);
          cancel();
          await signOutToLogin();
        });
      } catch (error) {
        void tell(error);
      }
    });
  return { user, isDrawn, password, setPassword, busy, close, cancel, deleteAccount };
}
