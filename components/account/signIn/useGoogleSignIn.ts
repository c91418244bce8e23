import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Run } from '@/components/core/useBusy';
import { tx, txk } from '@/i18n/tx';
import { useIsShown, useRouter } from '@/router';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
import type { GoogleProfile, GoogleRefusal } from '@/services/account/googleUser';
import { codeOf } from '@/services/logging/errorFields';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import { checkGoogleProfile } from './formChecks';
import { type Notice, POPUP_FAILURES, REFUSALS } from './googleFailures';
import type { ChangeForm, SignInForm } from './signInForm';
import { loadSignInServices, type SignInServices } from './signInServices';

/** Google sign-in for seafarers, and the short registration of those who are new. */
export function useGoogleSignIn(form: SignInForm, change: ChangeForm, run: Run) {
  const router = useRouter();
  const isShown = useIsShown();
  const { showAlert } = useAlert();
  const [newcomer, setNewcomer] = useState<GoogleProfile | null>(null);

  const tell = ({ type, title, message }: Notice) =>
    showAlert({ type, title: tx(title), message: tx(message), cancelText: null });
  const tellError = (title: string, error: unknown) =>
    void showAlert({ type: 'error', title, message: getFirebaseErrorMessage(error) });

  const greet = (profile: GoogleProfile) => {
    const { firstName, lastName } = profile;
    change({ firstName, lastName, phone: '', position: '', acceptsTerms: false, allowsAnalytics: false });
    setNewcomer(profile);
  };

  const tellPopupFailure = (error: unknown, services: SignInServices) => {
    const failure = POPUP_FAILURES[codeOf(error) ?? ''];
    if (!failure || failure.log) void services.logErrorToFirestore(failure?.log ?? 'google_auth', error);
    if (!isShown()) return;
    if (!failure) tellError(tx('Google Giriş Hatası'), error);
    if (failure?.notice) void tell(failure.notice);
    if (failure?.leadsToLogin) change({ mode: 'login' });
  };

  /**
   * Yields the reason when the account may not come in this way; it is signed out again then. Whoever has gone to
   * another page meanwhile stays there: known people are signed in, for new ones it is as if they had not begun.
   */
  const admit = async (services: SignInServices): Promise<GoogleRefusal | undefined> => {
    const user = await services.signInThroughGoogle().catch((error) => {
      tellPopupFailure(error, services);
    });
    if (!user) return;
    try {
      const { newcomer, refusal } = await services.admitGoogleUser(user);
      if (!isShown()) {
        if (newcomer) await services.leaveGoogleAccount();
        return;
      }
      if (newcomer) greet(newcomer);
      // Before the redirect rules wake up: from here they would lead to the activation.
      else if (!refusal) router.replace('/(app)');
      return refusal;
    } catch (error) {
      if (isShown()) tellError(tx('Hata'), error);
    }
  };

  const signIn = () =>
    run(async () => {
      try {
        const services = await loadSignInServices();
        const refusal = await duringLoginFlow(() => admit(services));
        if (refusal) await tell(REFUSALS[refusal]);
        if (refusal === 'company') change({ mode: 'login', role: 'company' });
      } catch (error) {
        tellError(tx('Google Giriş Hatası'), error);
      }
    });

  const complete = async () => {
    if (!newcomer) return;
    const problem = checkGoogleProfile(form, newcomer.email);
    if (problem) return void tell({ type: 'warning', ...problem });
    await run(async () => {
      try {
        await (await loadSignInServices()).registerGoogleUser(newcomer, form);
        void tell({
          type: 'success',
          title: txk('Başarılı'),
          message: txk('Kayıt başarılı! Hoş geldiniz. ⚓️'),
        });
      } catch (error) {
        tellError(tx('Kayıt Hatası'), error);
      }
    });
  };

  const leave = () =>
    run(async () => {
      await (await loadSignInServices()).leaveGoogleAccount();
      setNewcomer(null);
    });

  return { newcomer, signIn, complete, leave };
}
