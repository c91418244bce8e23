/*
 * Changes the password after asking for the present one, and can send a reset link by e-mail
 * instead. The typed values belong to the parent and come in as passwords; each edit goes back up
 * through onChange. Submitting checks the input, then calls the sign-in service within the shared
 * run, and on success empties the form and tells the parent. Both network paths load their code
 * when first needed.
 */
import { KeyRound } from 'lucide-react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthUser } from '@/components/core/useAuth';
import { useForm } from '@/components/core/useForm';
import { Button } from '@/components/ui/Button';
import { PasswordField } from '@/components/ui/fields/PasswordField';
import { aktifDil } from '@/i18n/aktifDil';
import { failureText } from '@/services/logging/failureText';
import { confirmedUser } from '@/services/profile/signInProviders';
import { FixedValue } from '../FixedValue';
import type { ProfileVisit } from '../profileVisit';
import { SecurityPart } from './SecurityPart';

export type Passwords = { newPassword: string; password: string };
/**
 * Serves both as the parent's starting state and as the value that empties the form after success.
 */
export const NO_PASSWORDS: Passwords = { newPassword: '', password: '' };

type PasswordPartProps = Pick<ProfileVisit, 'busy' | 'run'> & {
  email: string | null | undefined;
  passwords: Passwords;
  onChange: (passwords: Passwords) => void;
  /** The present password was right; a new one holds from now on. */
  onDone: () => void;
};

export function PasswordPart({ email, passwords, onChange, onDone, busy, run }: PasswordPartProps) {
  const { showAlert } = useAlert();
  const user = confirmedUser(useAuthUser());
  // A field reports its own part alone, so it is merged over the present values; otherwise typing
  // in one box would drop the other.
  const { field, refuse, submit } = useForm(passwords, (part) => onChange({ ...passwords, ...part }));

  const changePassword = submit(async () => {
    const { password, newPassword } = passwords;
    // Checked first because the service needs the present password to confirm who is asking.
    // Naming the field lets the form point to it along with the message.
    if (!password)
      return refuse({
        box: { type: 'error', title: 'Hata', message: 'Mevcut şifrenizi girmelisiniz.' },
        fields: ['password'],
      });
    // Also narrows the type: past this line user and its email are known to be there for the
    // service call.
    if (!user?.email)
      return void showAlert({ type: 'error', title: 'Hata', message: 'Oturum bilgisi alınamadı.' });
    await run(async () => {
      try {
        // Loaded inside the try, so a failed download of the module is reported like a failed
        // change.
        const service = await import('@/services/profile/ownSignIn');
        await service.changePassword(user, password, newPassword);
      } catch (error) {
        // Returning here skips the lines below, so after a failure the typed passwords stay and
        // onDone isn't called.
        return void showAlert({
          type: 'error',
          title: 'Hata',
          message: failureText(error, 'Güncelleme başarısız.'),
        });
      }
      // The new password is optional. Left blank, it is still passed to the service along with the
      // present one, and on success no message appears, but the form is emptied and onDone runs.
      if (newPassword)
        void showAlert({ type: 'success', title: 'Başarılı', message: 'Şifreniz güncellendi.' });
      onChange(NO_PASSWORDS);
      onDone();
    });
  });

  const requestPasswordReset = async () => {
    // Without a known address the button does nothing, not even show a message.
    if (!user?.email) return;
    try {
      const { callFunction } = await import('@/services/backend/callFunction');
      // The address comes from the signed-in user, not from the email prop shown in the form. The
      // present language is sent along as dil.
      await callFunction('sendPasswordReset', { email: user.email, dil: aktifDil() });
      void showAlert({
        type: 'success',
        title: 'E-posta Gönderildi',
        message: `${user.email} adresine şifre sıfırlama bağlantısı gönderildi.`,
      });
    } catch {
      void showAlert({
        type: 'error',
        title: 'Hata',
        message: 'E-posta gönderilemedi. Lütfen tekrar deneyin.',
      });
    }
  };

  return (
    <SecurityPart title="Şifre & E-Posta" icon={KeyRound}>
      <form data-aside noValidate onSubmit={changePassword} className="space-y-4">
        <FixedValue label="Yeni E-posta" value={email ?? ''} />
        {/* Tells password managers whose password it is. */}
        <input hidden readOnly autoComplete="username" value={email ?? ''} />
        <PasswordField
          label="Yeni Şifre (İsteğe bağlı)"
          autoComplete="new-password"
          {...field('newPassword')}
        />
        <div className="border-line border-t pt-4">
          <PasswordField
            label="Onay İçin Mevcut Şifre"
            placeholder="********"
            autoComplete="current-password"
            {...field('password')}
          />
        </div>
        <Button type="submit" size="lg" busy={busy} disabled={busy} className="w-full">
          Güncelle
        </Button>
        <Button tone="quiet" onClick={requestPasswordReset} className="w-full">
          Şifremi Unuttum — E-posta ile sıfırla
        </Button>
      </form>
    </SecurityPart>
  );
}
