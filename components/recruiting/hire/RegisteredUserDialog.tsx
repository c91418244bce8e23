/*
 * Shows the account found for a new crew member and passes the answer on through onReject or
 * onLink. It keeps no state: the parent decides when it is open and what follows an answer. Beside
 * the name it shows the detail by which the account was matched, so that the user can judge
 * whether it is the same person.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Button } from '@/components/ui/Button';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { tx } from '@/i18n/tx';
import type { MatchedAccount } from '@/services/crew/matchedAccount';

type RegisteredUserDialogProps = {
  open: boolean;
  /**
   * matchedBy picks the second row: 'phone' shows the phone, anything else the e-mail.
   */
  account: MatchedAccount;
  /**
   * Disables the reject button too, so that a link under way cannot be answered twice.
   */
  busy: boolean;
  onReject: () => void;
  onLink: () => void;
};

/**
 * Stands in for the frame's onClose, so a request to close that comes from the frame itself
 * changes nothing.
 */
const nothing = () => {};

/** Asks whether to link the new member to an account that fits. Only an answer closes it. */
export const RegisteredUserDialog = ({
  open,
  account: { name, email, phone, matchedBy },
  busy,
  onReject,
  onLink,
}: RegisteredUserDialogProps) => (
  <DialogFrame open={open} insist onClose={nothing} className="max-w-[380px] rounded-3xl p-6">
    <Dialog.Title className="text-h4">{tx("Keldo'da Kayıtlı Kullanıcı")}</Dialog.Title>
    <dl className="mt-4 grid grid-cols-[auto_minmax(0,1fr)] gap-x-3 gap-y-1.5 text-sm">
      {[[tx('Ad:'), name], matchedBy === 'phone' ? [tx('Telefon:'), phone] : [tx('E-posta:'), email]].map(
        ([label, value]) => (
          <div key={label} className="contents">
            <dt className="font-normal text-ink-sub">{label}</dt>
            <dd className="wrap-anywhere font-medium">{value}</dd>
          </div>
        ),
      )}
    </dl>
    <p className="mt-4 font-normal text-ink-sub text-row">
      {tx("Bu kişi zaten Keldo'da kayıtlı. Personel olarak eklemek istiyor musunuz?")}
    </p>
    <div className="mt-6 grid grid-cols-2 gap-3">
      <Button tone="plain" disabled={busy} onClick={onReject}>
        {tx('İptal')}
      </Button>
      <Button tone="accent" busy={busy} onClick={onLink}>
        {tx('Ekle ✅')}
      </Button>
    </div>
  </DialogFrame>
);
