/*
 * Lets the account's name be corrected when it does not match the registry's record. The form
 * starts from the stored names, checks the typed ones against the record, writes them to the
 * account and then calls onCorrected. Problems go up through onProblem and come back as the
 * problem prop, so the form keeps no message of its own.
 */
import { type FormEvent, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { TextField } from '@/components/ui/fields/TextField';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { Profile } from '@/services/account/accountDocument';
import { correctionProblem, correctNames } from '@/services/registry/correctNames';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { namesOf } from '@/utils/text/personNames';
import { MismatchDialog } from './MismatchDialog';

/**
 * NameMismatchDialog takes out open and onClose and hands the rest to NameForm unchanged.
 */
type NameCorrectionProps = {
  account: Profile;
  /** The registry's record, which bears another name. */
  record: GemiadamiData;
  /** The account now has names that fit the record. */
  onCorrected: () => void;
  /** Says what is wrong; the dialog stays. */
  onProblem: (problem: string) => void;
  /** Shown between fields and buttons. */
  problem?: string;
};

/** Lets the seafarer mend the account's name, but not take over another person's record. */
export const NameMismatchDialog = ({ open, onClose, ...correction }: OverlayProps & NameCorrectionProps) => (
  <MismatchDialog
    open={open}
    onClose={onClose}
    badge="bg-amber-500/15 text-amber-400"
    title="İsim / Soyisim Eşleşmedi"
    text="Kayıt sırasında girdiğiniz isim, devlet kayıtlarıyla uyuşmuyor. Lütfen doğru bilgilerinizi girin."
  >
    <NameForm {...correction} onCancel={onClose} />
  </MismatchDialog>
);

/**
 * A component of its own, so that the fields live inside the dialog and start again from the
 * account when it is mounted anew.
 */
function NameForm({
  account,
  record,
  onCorrected,
  onProblem,
  problem,
  onCancel,
}: NameCorrectionProps & { onCancel: () => void }) {
  // Read as initial state only: a later change of account does not overwrite what has been typed.
  const known = namesOf(account);
  const [firstName, setFirstName] = useState(known.firstName);
  const [lastName, setLastName] = useState(known.lastName);
  const { busy, run } = useBusy();

  const confirm = async () => {
    const names = { firstName, lastName };
    // Checked before anything is written, so names that do not fit the record leave the account as
    // it was.
    const found = correctionProblem(names, record);
    if (found) return onProblem(found);
    try {
      await correctNames(account.uid, names);
    } catch {
      // The return keeps onCorrected from running after a failed write; the typed names stay for
      // another try.
      return onProblem('Güncelleme sırasında bir hata oluştu.');
    }
    // Outside the try, so an error thrown by the next step is not reported as a failed name
    // update.
    onCorrected();
  };
  const submit = (event: FormEvent) => {
    // Without this the browser would send the form itself and reload the page.
    event.preventDefault();
    void run(confirm);
  };

  return (
    <form noValidate onSubmit={submit} className="mt-5">
      <div className="grid cramped:grid-cols-1 grid-cols-2 gap-3 text-left">
        <TextField
          label="Ad"
          placeholder="Adınız"
          autoComplete="given-name"
          value={firstName}
          onChange={setFirstName}
        />
        <TextField
          label="Soyad"
          placeholder="Soyadınız"
          autoComplete="family-name"
          value={lastName}
          onChange={setLastName}
        />
      </div>
      {problem && (
        <p role="alert" className="mt-3 font-medium text-danger text-sm">
          {problem}
        </p>
      )}
      <Button type="submit" size="lg" tone="orange" busy={busy} className="mt-5 w-full">
        Devam Et
      </Button>
      <Button tone="quiet" onClick={onCancel} className="mt-1 w-full">
        İptal
      </Button>
    </form>
  );
}
