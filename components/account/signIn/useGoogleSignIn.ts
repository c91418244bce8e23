import type { User } from 'firebase/auth';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { type Run, useBusy } from '@/components/core/useBusy';
import { tx, txk } from '@/i18n/tx';
import { preload, useIsShown, useRouter } from '@/router';
import { duringLoginFlow } from '@/services/account/duringLoginFlow';
import type { GoogleProfile, GoogleRefusal } from '@/services/account/googleUser';
import { codeOf } from '@/utils/errorFields';
import { checkGoogleProfile } from './formChecks';
import { type Notice, POPUP_FAILURES, REFUSALS } from './googleFailures';
import type { ChangeForm, SignInForm } from './signInForm';
import { loadSignInServices, type SignInServices } from './signInServices';
import type { TellFailure } from './useFailure';

/** Google sign-in for seafarers, and the short registration of those who are new. */
export function useGoogleSignIn(form: SignInForm, change: ChangeForm, run: Run, tellError: TellFailure) {
  const router = useRouter();
  const isShown = useIsShown();
  const { showAlert } = useAlert();
  const googleWindow = useBusy();
  const [newcomer, setNewcomer] = useState<GoogleProfile | null>(null);

  const tell = ({ type, title, message }: Notice) =>
    showAlert({ type, title: tx(title), message: tx(message), cancelText: null });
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

  /** Yields the reason when the account may not come in this way; it is signed out again then. */
  const admit = async (services: SignInServices, user: User): Promise<GoogleRefusal | undefined> => {
    try {
      const { newcomer, refusal } = await services.admitGoogleUser(user);
      // Whoever has gone to another page meanwhile stays there. New ones have not begun then.
      if (!isShown()) {
        if (newcomer) await services.leaveGoogleAccount();
        return;
      }
      if (newcomer) greet(newcomer);
      // Before the redirect rules wake up: from here they would lead to the activation.
      else if (!refusal) {
        await preload('/(app)').catch(() => {}); // the area itself reports it
        if (isShown()) router.replace('/(app)');
      }
      return refusal;
    } catch (error) {
      if (isShown()) tellError(tx('Hata'), error);
    }
  };

  const signIn = () =>
    googleWindow.run(async () => {
      try {
        const services = await loadSignInServices();
        const user = await services.askGoogle().catch((error) => tellPopupFailure(error, services));
        if (!user || !isShown()) return;
        // Dropped where the form is signing somebody in itself.
        await run(async () => {
          const refusal = await duringLoginFlow(() => admit(services, user));
          if (refusal) await tell(REFUSALS[refusal]);
          if (refusal === 'company') change({ mode: 'login', role: 'company' });
        });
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

  return { newcomer, isAsking: googleWindow.busy, signIn, complete, leave };
}
