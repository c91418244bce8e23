import { useState } from 'react';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { deletionNote } from '@/services/account/deletionNote';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
import { failureText } from '@/services/logging/failureText';
import { confirmedUser } from '@/services/profile/signInProviders';
import { codeOf } from '@/utils/errorFields';
import { type AlertOptions, useAlert } from './alerts/AlertProvider';
import { useAuthUser } from './useAuth';
import { useBusy } from './useBusy';
import { useSignOutToLogin } from './useSignOutToLogin';

const REFUSALS: Readonly<Record<string, 'wrongPassword' | 'signInTooOld'>> = {
  'auth/wrong-password': 'wrongPassword',
  'auth/invalid-credential': 'wrongPassword',
  'auth/requires-recent-login': 'signInTooOld',
  'functions/failed-precondition': 'signInTooOld',
};

/** What is said when the account stays. */
export type DeletionRefusals = {
  wrongPassword: AlertOptions;
  /** One that asks offers to sign out. */
  signInTooOld: AlertOptions;
  /** Its message stands where the failure has none. */
  failure: AlertOptions;
};

/**
 * What stands behind the last question before an account goes for good. "Back" keeps the password, `cancel` forgets it;
 * nothing closes the question while the account is being deleted.
 */
export function useAccountDeletion({ open, onClose }: OverlayProps, refusals: DeletionRefusals) {
  const { showAlert } = useAlert();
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
  const tell = async (error: unknown) => {
    const reason = REFUSALS[codeOf(error) ?? ''];
    const { failure } = refusals;
    const refusal = reason ? refusals[reason] : { ...failure, message: failureText(error, failure.message) };
    const answer = await showAlert(refusal);
    if (answer && reason === 'signInTooOld' && refusal.type === 'confirm') await signOutToLogin();
  };
  const deleteAccount = () =>
    run(async () => {
      if (!user) return;
      try {
        // Else the redirect rules would act as soon as the account document is gone.
        await duringLoginFlow(async () => {
          const { deleteOwnAccount } = await import('@/services/profile/ownSignIn');
          await deleteOwnAccount(user, password);
          deletionNote.leave();
          cancel();
          await signOutToLogin();
        });
      } catch (error) {
        void tell(error);
      }
    });
  return { user, isDrawn, password, setPassword, busy, close, cancel, deleteAccount };
}
