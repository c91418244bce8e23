import { useEffect, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Run } from '@/components/core/useBusy';
import { tx, txk } from '@/i18n/tx';
import { preload, useIsShown, useRouter } from '@/router';
import { checkLogin, checkPasswordAndConsents, checkPersonAndAddress, type Problem } from './formChecks';
import type { ChangeForm, SignInForm } from './signInForm';
import { loadSignInServices } from './signInServices';
import type { TellFailure } from './useFailure';

/** Sign-in and registration with e-mail and password. The redirect rules lead on from a finished sign-in. */
export function useEmailSignIn(form: SignInForm, change: ChangeForm, run: Run, tellFailure: TellFailure) {
  const router = useRouter();
  const isShown = useIsShown();
  const { showAlert } = useAlert();
  const [wrong, setWrong] = useState<Pick<Problem, 'field'>>();
  // After the dialog has gone, which gives the focus back to the button.
  useEffect(() => {
    if (wrong?.field)
      document.querySelector<HTMLElement>(`[name=${wrong.field}]`)?.focus({ focusVisible: true });
  }, [wrong]);
  const warn = ({ title, message, field }: Problem) =>
    void showAlert({ type: 'warning', cancelText: null, title: tx(title), message: tx(message) }).then(() =>
      setWrong({ field }),
    );

  const attempt = (flow: () => Promise<void>) =>
    run(async () => {
      try {
        await flow();
      } catch (error) {
        tellFailure(tx('Giriş Hatası'), error);
      }
    });

  const signIn = () =>
    attempt(async () => {
      const { signInWithEmail } = await loadSignInServices();
      // The next page's code comes while the backend thinks.
      preload(form.role === 'company' ? '/(company)' : '/(app)').catch(() => {});
      const isAdmitted = await signInWithEmail({ email: form.email.trim(), password: form.password });
      if (!isAdmitted) warn(ADDRESS_UNCONFIRMED);
    });

  const register = (email: string) =>
    attempt(async () => {
      const { registerWithEmail } = await loadSignInServices();
      const isLetterSent = await registerWithEmail({ email, password: form.password }, form);
      change({ mode: 'login' });
      // A reload would begin another registration.
      if (isShown()) router.replace('/(auth)/login');
      if (!isLetterSent) return warn(LETTER_UNSENT);
      void showAlert({
        type: 'success',
        title: tx('E-postanı Doğrula'),
        message: tx(
          'Kayıt başarılı! Hesabınızı etkinleştirmek için e-posta adresinize gönderdiğimiz doğrulama bağlantısına tıklayın, ardından giriş yapın. ⚓️',
        ),
      });
    });

  /** Asks about an address that the link will probably not reach. Yields the one to register, none when asked anew. */
  const confirmAddress = async () => {
    const typed = form.email.trim();
    const services = await loadSignInServices().catch(() => null); // the registration tells of a lost line
    const finding = services?.ePostaSorunuBul(form.email);
    if (!finding) return typed;
    const isSuggestion = finding.oneri !== typed;
    const answer = await showAlert({
      type: 'confirm',
      title: tx('E-postanızı Kontrol Edin'),
      message: finding.mesaj,
      confirmText: tx(isSuggestion ? 'Düzelt ve devam et' : 'Tamam'),
      cancelText: tx('Böyle kalsın'),
    });
    if (answer === undefined) return; // a second press has asked again and goes on
    if (!answer || !isSuggestion) return typed;
    change({ email: finding.oneri });
    return finding.oneri;
  };

  return async () => {
    const problem = form.mode === 'login' ? checkLogin(form) : checkPersonAndAddress(form);
    if (problem) return warn(problem);
    if (form.mode === 'login') return signIn();
    const email = await confirmAddress();
    if (!email) return;
    const laterProblem = checkPasswordAndConsents(form);
    if (laterProblem) return warn(laterProblem);
    await register(email);
  };
}

const ADDRESS_UNCONFIRMED: Problem = {
  title: txk('E-posta Doğrulaması Gerekli'),
  message: txk(
    'Giriş yapabilmek için e-posta adresinizi doğrulamanız gerekiyor. Doğrulama bağlantısını e-postanıza yeniden gönderdik. Lütfen gelen kutunuzu (ve spam klasörünü) kontrol edin.',
  ),
};

const LETTER_UNSENT: Problem = {
  title: txk('E-postanı Doğrula'),
  message: txk(
    'Hesabınız açıldı, ancak doğrulama e-postası gönderilemedi. Giriş yapmayı deneyin; bağlantıyı yeniden göndeririz.',
  ),
};
