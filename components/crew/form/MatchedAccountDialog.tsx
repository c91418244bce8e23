/*
 * Shows the account found for a new crew member and asks whether it is the right person. It keeps
 * no state: the caller opens and closes it, and the two buttons report the answer through
 * `onReject` and `onLink`. Beside the person's name and contact data it compares the typed rank
 * with the one in the account, and warns where both are known and differ.
 */
import { Mail, Phone, Repeat2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { Notice } from '@/components/ui/Notice';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import type { MatchedAccount } from '@/services/crew/matchedAccount';

type MatchedAccountDialogProps = {
  /**
   * `CrewForm` lowers this but keeps `account`, so the content is still there when the dialog is
   * told to close.
   */
  open: boolean;
  account: MatchedAccount;
  /** As the company typed it. */
  rank: string;
  /**
   * Both buttons take it, so that no second answer is given while the first is being stored.
   */
  busy: boolean;
  onReject: () => void;
  onLink: () => void;
};

/**
 * The frame gets a close handler that does nothing, so a request to close leaves the question open
 * until a button is pressed.
 */
const nothing = () => {};

/**
 * "Is this the one you mean?" Only an answer closes it. Of the typed contact data it shows what led to the account: the
 * rest may be another's, who shares a telephone.
 */
export function MatchedAccountDialog({
  open,
  account,
  rank,
  busy,
  onReject,
  onLink,
}: MatchedAccountDialogProps) {
  const { name, photoURL, phone, email, matchedBy } = account;
  // `||` rather than `??`: an empty `position` also falls back to `rank`. If both are empty, the
  // badge and the warning are left out. The comparison below uses the untranslated texts; `tx`
  // serves the display alone.
  const knownRank = account.position || account.rank;
  return (
    <DialogFrame
      open={open}
      insist
      onClose={nothing}
      className="max-h-full max-w-[420px] overflow-y-auto rounded-3xl p-6 text-center"
    >
      <Avatar name={name} photoURL={photoURL} size={88} className="mx-auto ring-4 ring-accent-soft" />
      <h2 className="mt-4 text-h3">{name || tx('İsimsiz')}</h2>
      {knownRank && (
        <p className="mt-1.5">
          <Badge tone="accent">{tx(knownRank)}</Badge>
        </p>
      )}
      <div className="mt-4 space-y-1.5 text-sm">
        {phone && matchedBy !== 'email' && (
          <p className="flex items-center justify-center gap-2 tabular-nums">
            <Phone aria-label={tx('Telefon')} className="size-4 shrink-0 text-ink-sub" />
            {phone}
          </p>
        )}
        {email && matchedBy !== 'phone' && (
          <p className="flex items-center justify-center gap-2">
            <Mail aria-label={tx('E-posta')} className="size-4 shrink-0 text-ink-sub" />
            <span className="min-w-0 wrap-anywhere">{email}</span>
          </p>
        )}
      </div>
      {knownRank && rank && knownRank !== rank && (
        <Notice icon={Repeat2} tone="warn" title={tx('Rütbe Uyuşmazlığı')} className="mt-5 text-left">
          {txj("Siz {secilen} seçtiniz ancak {kisi} Keldo'da {kayitli} olarak kayıtlı.", {
            secilen: <Bold key="typed">{tx(rank)}</Bold>,
            kisi: name || tx('bu kişi'),
            kayitli: <Bold key="known">{tx(knownRank)}</Bold>,
          })}
          <span className="mt-1 block">
            {tx("Onaylarsanız Keldo'daki rütbesiyle ({v1}) eklenecektir.", { v1: tx(knownRank) })}
          </span>
        </Notice>
      )}
      <h3 className="mt-6 mb-3 text-h4">{tx('Eklemek istediğiniz kişi bu mu?')}</h3>
      <div className="grid grid-cols-2 gap-3">
        <Button size="lg" tone="plain" disabled={busy} onClick={onReject}>
          {tx('Hayır')}
        </Button>
        <Button size="lg" tone="accent" busy={busy} onClick={onLink}>
          {tx('Evet, Ekle')}
        </Button>
      </div>
    </DialogFrame>
  );
}

const Bold = ({ children }: { children: ReactNode }) => <b className="font-semibold text-ink">{children}</b>;
