/*
 * Sends a link for resetting the password, in a dialog. `ResetDialog` is just the frame;
 * `ResetRequest` holds the address and the progress. A submission loads the sign-in services, asks
 * them to send the mail, and then either swaps the form for a confirmation or reports the error
 * and opens the form again.
 */
import { CircleCheck, Mail } from 'lucide-react';
import { type FormEvent, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { Button } from '@/components/ui/Button';
import { TextField } from '@/components/ui/fields/TextField';
import { Dialog } from '@/components/ui/overlays/Dialog';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { failureText } from '@/services/logging/failureText';
import { EMAIL_INPUT } from './emailInput';
import { loadSignInServices } from './signInServices';

export type ResetDialogProps = {
  open: boolean;
  onClose: () => void;
  /** What the sign-in form holds; each opening begins with it. */
  email: string;
};

const ResetDialog = ({ open, onClose, email }: ResetDialogProps) => (
  <Dialog
    open={open}
    onClose={onClose}
    title={tx('Şifre Sıfırlama')}
    detail={tx('E-posta adresinize link göndereceğiz')}
  >
    <ResetRequest initialEmail={email} onDone={onClose} />
  </Dialog>
);
/**
 * `SignInFields` fetches this module with `import()`, and the default export is the component it
 * gets.
 */
export default ResetDialog;

function ResetRequest({ initialEmail, onDone }: { initialEmail: string; onDone: () => void }) {
  const { showAlert } = useAlert();
  // `useState` reads `initialEmail` only on mounting: a later change of the prop doesn't overwrite
  // what has been typed here.
  const [email, setEmail] = useState(initialEmail);
  // Goes from `open` to `sending` and on to `sent`, or back to `open` after a failure. Nothing
  // leads out of `sent` except a new mount.
  const [state, setState] = useState<'open' | 'sending' | 'sent'>('open');

  const sendResetLink = async (event: FormEvent) => {
    event.preventDefault();
    // Enter in the field can submit again while the first request is under way; this keeps a
    // second mail from being asked for.
    if (state === 'sending') return;
    // Only an empty address is stopped here. The form has `noValidate`, so a malformed one goes on
    // to the service, and its refusal arrives in `catch`.
    if (!email)
      return void showAlert({
        type: 'warning',
        cancelText: null,
        title: tx('E-posta Gerekli'),
        message: tx('Lütfen şifre sıfırlama için e-posta adresinizi girin.'),
      });
    setState('sending');
    try {
      // Loading the services stands inside `try` too, so a failed load ends in the same alert as a
      // failed request.
      await (await loadSignInServices()).sendPasswordReset(email);
      setState('sent');
      void showAlert({
        type: 'success',
        title: tx('Link Gönderildi'),
        message: tx(
          'Şifre sıfırlama linki e-posta adresinize gönderildi. Lütfen gelen kutunuzu kontrol edin.',
        ),
      });
    } catch (error) {
      // Without this the state would stay at `sending`, and the check at the top would turn away
      // every further attempt. The typed address is kept.
      setState('open');
      void showAlert({
        type: 'error',
        title: tx('Sıfırlama Hatası'),
        message: failureText(error),
      });
    }
  };

  if (state === 'sent')
    return (
      <div className="text-center">
        <CircleCheck aria-hidden className="mx-auto size-14 text-emerald-600 dark:text-emerald-400" />
        <h3 className="mt-4 text-h4">{tx('Link Gönderildi!')}</h3>
        <p className="mt-2 whitespace-pre-line text-[15px]/6 text-ink-sub">
          {txj('Şifre sıfırlama linki\n{eposta}\nadresine gönderildi.', {
            eposta: <b className="font-semibold break-all text-ink">{email}</b>,
          })}
        </p>
        <Button size="lg" tone="ocean" className="mt-6 w-full" onClick={onDone}>
          {tx('Tamam')}
        </Button>
      </div>
    );
  return (
    <form noValidate onSubmit={sendResetLink} className="space-y-5">
      <TextField
        label={tx('E-posta adresiniz')}
        icon={Mail}
        value={email}
        onChange={setEmail}
        {...EMAIL_INPUT}
      />
      <Button type="submit" size="lg" tone="ocean" busy={state === 'sending'} className="w-full">
        {tx(state === 'sending' ? 'Gönderiliyor...' : 'Sıfırlama Linki Gönder')}
      </Button>
    </form>
  );
}
