/*
 * Asks for a last confirmation before an account is deleted and hands the deletion itself to
 * useAccountDeletion. That hook owns the password, the busy state and the ways to close; this
 * component lists what will be lost and draws the form. Someone who signs in with Google alone is
 * told about the Google window, while everyone else has to type the present password. The texts
 * for a refused deletion are passed to the hook, so the wording stays here and the handling there.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Trash2, TriangleAlert } from 'lucide-react';
import type { FormEvent } from 'react';
import { type DeletionRefusals, useAccountDeletion } from '@/components/core/useAccountDeletion';
import { PasswordField } from '@/components/ui/fields/PasswordField';
import { MessageButton } from '@/components/ui/MessageCard';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Spinner } from '@/components/ui/Spinner';
import { hasProvider } from '@/services/profile/signInProviders';

/**
 * Each text doubles as the React key of its row, so no two may be the same.
 */
const WHAT_GOES = [
  ['👤', 'Profil bilgileri ve fotoğraf'],
  ['📋', 'Tüm iş başvuruları'],
  ['📄', 'Yüklenen belgeler'],
  ['🔖', 'Favoriler ve bildirimler'],
  ['💬', 'Sohbet geçmişi'],
] as const;

/**
 * Defined outside the component, so the hook gets the same object on every render. An old sign-in
 * is put as a question with a button for signing out, since trying again wouldn't help; the other
 * two are plain errors.
 */
const REFUSALS: DeletionRefusals = {
  wrongPassword: {
    type: 'error',
    title: 'Hatalı Şifre',
    message: 'Girdiğiniz şifre yanlış. Lütfen tekrar deneyin.',
  },
  signInTooOld: {
    type: 'confirm',
    title: 'Güvenlik Uyarısı',
    message:
      'Hesabınızı silmek için yakın zamanda giriş yapmış olmanız gerekiyor. Lütfen çıkış yapıp tekrar giriş yaptıktan sonra tekrar deneyin.',
    cancelText: 'İptal',
    confirmText: 'Çıkış Yap',
  },
  failure: { type: 'error', title: 'Hata', message: 'Hesap silinemedi.' },
};

/** The last question before an account goes for good. */
export function AccountDeletionModal(overlay: OverlayProps) {
  const deletion = useAccountDeletion(overlay, REFUSALS);
  // There are two ways out: the frame calls close, while the button beside the delete button calls
  // cancel. Keep them apart when changing either.
  const { user, isDrawn, password, setPassword, busy: deleting, close, cancel, deleteAccount } = deletion;
  // The hook decides when to draw, not overlay.open directly. Any further hook must go above this
  // line, or the order of hooks would change between renders.
  if (!isDrawn) return null;

  // True just when Google is linked and a password is not. With both linked, or with neither, the
  // password field is shown. The submit button follows the same value: without it a password of
  // blanks, such as three spaces, is trimmed to nothing and keeps the button disabled.
  const isGoogleOnly = hasProvider(user, 'google.com') && !hasProvider(user, 'password');
  const submit = (event: FormEvent) => {
    // Without this the browser would send the form itself and reload the page. Deletion hangs on
    // the form's submit, so Enter in the password field starts it just as the button does.
    event.preventDefault();
    void deleteAccount();
  };
  return (
    <DialogFrame
      open={overlay.open}
      onClose={close}
      insist
      className="max-h-full max-w-[420px] overflow-y-auto rounded-3xl border-red-600 border-t-4 p-6"
    >
      <form onSubmit={submit}>
        <div className="text-center">
          <span className="mx-auto grid size-16 place-items-center rounded-full bg-danger-soft text-danger">
            <TriangleAlert aria-hidden className="size-8" />
          </span>
          <Dialog.Title className="mt-4 text-balance text-h3">Bu işlem geri alınamaz</Dialog.Title>
          <p className="mt-1 font-semibold text-danger text-sm">Tüm verileriniz kalıcı olarak silinecek</p>
        </div>
        <ul className="mt-5 space-y-2 rounded-2xl bg-surface-hover px-4 py-3 text-sm">
          {WHAT_GOES.map(([emoji, text]) => (
            <li key={text} className="flex gap-3">
              <span aria-hidden>{emoji}</span>
              {text}
            </li>
          ))}
        </ul>
        {isGoogleOnly ? (
          <div className="mt-5 space-y-2 text-ink-sub text-sm">
            <p className="font-medium text-ink">
              🌐 Hesabınızı silmek için Google hesabınızla kimlik doğrulaması yapılması gerekmektedir.
            </p>
            <p>Aşağıdaki butona tıkladığınızda Google kimlik doğrulama penceresi açılacaktır.</p>
          </div>
        ) : (
          <PasswordField
            className="mt-5 [&_label]:text-balance"
            label="🔒 Güvenlik doğrulaması için şifrenizi girin:"
            placeholder="Mevcut şifreniz"
            autoComplete="current-password"
            value={password}
            onChange={setPassword}
            invalid={password !== ''}
            aria-invalid={false}
          />
        )}
        <div className="mt-6 grid grid-cols-[2fr_3fr] gap-3 cramped:grid-cols-1">
          <MessageButton disabled={deleting} onClick={cancel}>
            İptal
          </MessageButton>
          <MessageButton
            type="submit"
            tone="red"
            busy={deleting}
            disabled={!isGoogleOnly && password.trim() === ''}
          >
            <span className="inline-flex items-center gap-2">
              {deleting ? <Spinner className="size-4" /> : <Trash2 aria-hidden className="size-4 shrink-0" />}
              Kalıcı Olarak Sil
            </span>
          </MessageButton>
        </div>
      </form>
    </DialogFrame>
  );
}
