/*
 * Draws the card on which a company picks its papers and submits them, asks to try the product
 * without them, or gives up its registration. The chosen files live in the caller's
 * `useCompanyPapers` and come in through `papers`; the form itself keeps just whether the test
 * dialog is open. `field` hands each `PaperField` its file, error, handler and disabled state, and
 * `send` uploads what was picked. The profile decides the rest: a returned note on top, a notice
 * in place of the test button, and whether signing out is offered.
 */
import { FileWarning, FlaskConical } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Notice } from '@/components/ui/Notice';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import type { Profile } from '@/services/account/accountDocument';
import { askInBox } from '@/services/messageBox';
import { PaperField } from './PaperField';
import { SignOut } from './SignOut';
import { TestRequest } from './TestRequest';
import type { CancelRegistration } from './useCancelRegistration';
import type { useCompanyPapers } from './useCompanyPapers';

type VerificationFormProps = {
  /**
   * Read on each render and not copied into state, so a new status or test request shows as soon
   * as the caller passes a new profile.
   */
  profile: Profile;
  /**
   * Held by the caller, so a file that was chosen does not depend on this form's own state.
   */
  papers: ReturnType<typeof useCompanyPapers>;
  cancel: CancelRegistration;
  /** A test request is on its way, or no longer. */
  onAsking: (isAsking: boolean) => void;
};

/** Takes the papers that prove a company's existence, or a request to try Keldo without them. */
export function VerificationForm({ profile, papers, cancel, onAsking }: VerificationFormProps) {
  // Tells just whether the dialog is open. Whether a request has been made is read from
  // `profile.testRequest`, which swaps the button for the notice.
  const [isTestOpen, setTestOpen] = useState(false);
  // `isReady` depends on the tax certificate alone: with just the activity certificate chosen, the
  // submit button stays disabled.
  const { field, send, isSending, isReady } = papers;
  const askToCancel = () => {
    // The answer is used without `await`, so `askInBox` has to return it directly. A promise would
    // count as a yes and cancel the registration unasked.
    const isSure = askInBox(
      tx(
        'Kayıt işlemini tamamlamadan çıkış yaparsanız, oluşturduğunuz şirket hesabı bilgileri tamamen silinecektir. Onaylıyor musunuz?',
      ),
    );
    // Called without `goOn`, so the default in `useCancelRegistration` applies and the user ends
    // at the login screen.
    if (isSure) cancel();
  };
  return (
    <div className="rounded-[28px] bg-card p-5 text-ink shadow-panel md:p-8">
      {profile.status === 'Revision' && profile.rejectionNote && <Returned note={profile.rejectionNote} />}
      <div className="grid gap-x-8 gap-y-7 md:grid-cols-2 md:grid-rows-[auto_auto] md:gap-y-4">
        <PaperField
          title={tx('Vergi Levhası')}
          need={tx('Zorunlu (PDF / JPG)')}
          hint={tx(
            'Şirket unvanı ve VKN (Vergi Kimlik Numarası) bilgilerinin net şekilde okunduğundan emin olun.',
          )}
          tone="orange"
          {...field('taxCertificate')}
        />
        <PaperField
          title={tx('Faaliyet Belgesi / Sicil Gazetesi')}
          need={tx('Opsiyonel (PDF / JPG)')}
          hint={tx(
            'Kuruluş amacının denizcilik faaliyetleri olduğunu gösterir ticaret sicil gazetesi veya güncel faaliyet belgesi onay sürecinizi hızlandırır.',
          )}
          tone="green"
          {...field('activityCertificate')}
        />
      </div>
      <Button
        size="lg"
        tone="orange"
        busy={isSending}
        disabled={!isReady}
        onClick={send}
        className="mt-7 w-full disabled:text-ink-sub!"
      >
        {isSending ? tx('Yükleniyor...') : tx('Onaya Gönder')}
      </Button>
      <p className="my-5 flex items-center gap-4 text-ink-sub text-sm before:h-px before:flex-1 before:bg-line after:h-px after:flex-1 after:bg-line">
        {tx('veya')}
      </p>
      {profile.testRequest ? (
        <Notice icon={FlaskConical} tone="accent" title={tx('Test Talebiniz Alındı')}>
          {tx(
            'Talebiniz admin ekibimize iletildi. Ortalama 2 iş günü içinde incelenerek size geri dönüş yapılacaktır.',
          )}
        </Notice>
      ) : (
        <Button
          tone="plain"
          icon={FlaskConical}
          className="min-h-12 w-full border-line-strong! border-dashed"
          onClick={() => setTestOpen(true)}
        >
          {tx('Test Etmek İstiyorum')}
        </Button>
      )}
      <Pressable
        onClick={askToCancel}
        className="touch mx-auto mt-6 block font-semibold text-danger text-sm hover:underline"
      >
        {tx('Kayıt İşlemini İptal Et')}
      </Pressable>
      {/* Before that, leaving deletes the account. */}
      {(profile.status === 'Revision' || profile.testRequest) && <SignOut />}
      <TestRequest
        uid={profile.uid}
        onSending={onAsking}
        open={isTestOpen}
        onClose={() => setTestOpen(false)}
      />
    </div>
  );
}

/**
 * The note is free text: its line breaks are kept, and a long unbroken word wraps instead of
 * widening the card. An empty note never gets here, as the caller tests for one.
 */
const Returned = ({ note }: { note: string }) => (
  <Notice alert icon={FileWarning} tone="danger" title={tx('Belgeleriniz İade Edildi')} className="mb-6">
    <p className="mt-0.5 whitespace-pre-line text-[15px]/6 text-ink wrap-anywhere">
      {tx('Yönetici Notu: {rejectionNote}', { rejectionNote: note })}
    </p>
    <p className="mt-1">{tx('Lütfen belirtilen sorunu çözerek belgelerinizi yeniden yükleyin.')}</p>
  </Notice>
);
