/*
 * Asks for the password before the company's account is deleted. The dialog holds the form and the
 * wording, while `useAccountDeletion` supplies the password, the busy flag and the deletion
 * itself, and takes from `refusals` the alerts for the cases in which it does not go through.
 * Submitting with a password starts the deletion; without one it only brings up a warning.
 */
import { Dialog } from '@base-ui/react/dialog';
import { TriangleAlert } from 'lucide-react';
import type { FormEvent } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { type DeletionRefusals, useAccountDeletion } from '@/components/core/useAccountDeletion';
import { PasswordField } from '@/components/ui/fields/PasswordField';
import { IconTile } from '@/components/ui/IconTile';
import { MessageButton } from '@/components/ui/MessageCard';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';

/**
 * A function and not a constant, so `tx` runs when the dialog renders and not once when the module
 * loads, before a language may have been chosen.
 */
const refusals = (): DeletionRefusals => ({
  wrongPassword: {
    type: 'error',
    title: tx('Hatalı Şifre'),
    message: tx('Girdiğiniz şifre yanlış. Lütfen tekrar deneyin.'),
  },
  signInTooOld: {
    type: 'warning',
    cancelText: null,
    title: tx('Güvenlik Uyarısı'),
    message: tx(
      'Hesabınızı silmek için yakın zamanda giriş yapmış olmanız gerekiyor. Lütfen çıkış yapıp tekrar giriş yaptıktan sonra deneyin.',
    ),
  },
  failure: { type: 'error', title: tx('Hata'), message: tx('Hesap silinemedi.') },
});

/** The last question before a company goes with all that is its own. */
export default function CompanyDeletion(overlay: OverlayProps) {
  const { showAlert } = useAlert();
  const deletion = useAccountDeletion(overlay, refusals());
  const { isDrawn, password, setPassword, busy, close, cancel } = deletion;
  // Has to stay below the hooks, which must run in every render, also in those that draw nothing.
  if (!isDrawn) return null;

  const deleteCompanyAccount = (event: FormEvent) => {
    // Keeps the browser from sending the form itself, which would load a new page just as the
    // deletion starts.
    event.preventDefault();
    // An empty password ends in the warning below and never reaches `deleteAccount`. The promise
    // is not awaited here; progress comes back through `busy`.
    if (password) return void deletion.deleteAccount();
    void showAlert({
      type: 'warning',
      cancelText: null,
      title: tx('Şifre Gerekli'),
      message: tx('Hesabınızı silmek için lütfen şifrenizi girin.'),
    });
  };
  // Both ways out go through the hook: the frame's own closing calls `close`, the Vazgeç button
  // calls `cancel`, and neither calls `overlay.onClose` directly. Keep it so when adding another.
  // While `busy` holds, both buttons are disabled, so neither a second deletion nor a cancel can
  // start from them. `current-password` lets a password manager offer the saved password, unlike
  // the `new-password` of `ProfileField`.
  return (
    <DialogFrame
      open={overlay.open}
      onClose={close}
      insist
      className="max-h-full max-w-112 overflow-y-auto rounded-3xl p-6"
    >
      <form onSubmit={deleteCompanyAccount}>
        <header className="flex items-center gap-3.5">
          <IconTile icon={TriangleAlert} tone="danger" />
          <div className="min-w-0">
            <Dialog.Title className="text-balance text-h4">{tx('Hesabı Kalıcı Olarak Sil')}</Dialog.Title>
            <p className="font-semibold text-danger text-sm">{tx('Bu işlem geri alınamaz')}</p>
          </div>
        </header>
        <p className="mt-4 text-ink-sub text-sm">
          {tx(
            'Hesabınızı sildiğinizde tüm verileriniz (profil, ilanlar, başvurular, personel, alt kullanıcılar, belgeler) kalıcı olarak silinir.',
          )}
        </p>
        <PasswordField
          className="mt-5"
          label={tx('Onaylamak için lütfen şifrenizi girin:')}
          placeholder={tx('Şifreniz')}
          autoComplete="current-password"
          value={password}
          onChange={setPassword}
        />
        <div className="mt-6 grid grid-cols-2 gap-3 cramped:grid-cols-1">
          <MessageButton disabled={busy} onClick={cancel}>
            {tx('Vazgeç')}
          </MessageButton>
          <MessageButton type="submit" tone="red" busy={busy} disabled={busy}>
            <span className="inline-flex items-center gap-2">
              {busy && <Spinner className="size-4" />}
              {tx('Hesabımı Sil')}
            </span>
          </MessageButton>
        </div>
      </form>
    </DialogFrame>
  );
}
