/*
 * Asks for a website address or a pasted text and sends both to the analysis service. A successful
 * answer with data goes to `onFound`. Any other is turned by `aiFillMessage` into a notice and
 * into what is left in the address field, and the sheet is not closed, so the next attempt can
 * start from the same entries.
 */
import { Sparkles } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { Notice } from '@/components/ui/Notice';
import { eachOpening } from '@/components/ui/overlays/eachOpening';
import { useIsOpen } from '@/components/ui/overlays/useIsOpen';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { FoundDetails } from '@/services/company/profile/analyzeCompanyProfile';
import { ProfileField } from '../ProfileField';
import { aiFillMessage } from './aiFillMessage';

type Source = { url: string; aboutText: string };
export type AiFillFormProps = OverlayProps & {
  /** Hears also which website was read. */
  onFound: (found: FoundDetails, url: string) => void;
};

/**
 * Can stand above the function because function declarations are hoisted; a `const` component
 * would not be ready here when the module loads.
 */
export default eachOpening(AiFillForm);

function AiFillForm({ open, onClose, onFound }: AiFillFormProps) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  // Asked again after the wait, because `open` inside a running call keeps the value it had at
  // submit.
  const isWanted = useIsOpen(open);
  const [message, setMessage] = useState('');
  const [source, setSource] = useState<Source>({ url: '', aboutText: '' });
  // Builds on the latest state, so putting back the address after an answer does not undo a text
  // typed during the wait.
  const change = (part: Partial<Source>) => setSource((last) => ({ ...last, ...part }));
  const field = (name: keyof Source) => ({
    value: source[name],
    onChangeText: (text: string) => {
      // The notice speaks of the last attempt, so typing in either field takes it away.
      setMessage('');
      change({ [name]: text });
    },
  });

  const runAiProfileFill = () =>
    run(async () => {
      const { url, aboutText } = source;
      // One of the two is enough. With both empty the run ends here, before the service is loaded.
      if (!url && !aboutText) {
        const text = tx('Lütfen web sitesi URL\'si veya "Hakkımızda" metni giriniz.');
        return void showAlert({ type: 'warning', cancelText: null, title: tx('Eksik Bilgi'), message: text });
      }
      setMessage('');
      // The service is loaded on demand. The `catch` stands behind both steps, so a failed load
      // and a failed analysis alike give undefined, for which `aiFillMessage` has a general text
      // that keeps the address.
      const answer = await import('@/services/company/profile/analyzeCompanyProfile')
        .then((service) => service.analyzeCompanyProfile(url, aboutText))
        .catch(() => undefined);
      // Closing the sheet does not stop the request. Without this check a late answer would still
      // call `onFound` and open the results after the person had turned away.
      if (!isWanted()) return;
      // Success without data counts as a refusal too.
      if (answer?.success && answer.data) return onFound(answer.data, url);
      const refusal = aiFillMessage(url, answer);
      setMessage(refusal.message);
      // For an address that could not be reached this is empty, so the next attempt with a pasted
      // text does not ask for the same site again. Otherwise it is the address that was sent.
      change({ url: refusal.url });
    });

  return (
    <FormSheet
      open={open}
      onClose={onClose}
      width={512}
      icon={Sparkles}
      tone="violet"
      title={tx('AI ile Profil Doldur')}
      onSubmit={(event) => {
        event.preventDefault();
        void runAiProfileFill();
      }}
      submitText={tx(busy ? 'Analiz Ediliyor...' : 'AI Analiz Et')}
      submitIcon={Sparkles}
      busy={busy}
    >
      <p className="mb-4 text-ink-sub text-sm">
        {tx(
          'Şirket web sitenizin URL\'sini girin veya "Hakkımızda" sayfanızdaki metni yapıştırın. AI şirket bilgilerinizi otomatik olarak dolduracaktır.',
        )}
      </p>
      {message && (
        <Notice tone="warn" emoji="⚠️" alert className="mb-4">
          {message}
        </Notice>
      )}
      <ProfileField
        label={tx('Web Sitesi URL')}
        placeholder="https://www.sirketiniz.example"
        keyboardType="url"
        {...field('url')}
      />
      <p className="my-3 text-center text-ink-sub text-section">{tx('veya')}</p>
      <ProfileField
        label={tx('Hakkımızda Metni')}
        placeholder={tx('Şirketiniz hakkında bilgi yapıştırın...')}
        multiline
        {...field('aboutText')}
      />
    </FormSheet>
  );
}
