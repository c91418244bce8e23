import { Lock } from 'lucide-react';
import type { FormEvent } from 'react';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { FormProblem } from '@/components/ui/fields/FormProblem';
import { TextField } from '@/components/ui/fields/TextField';
import { IdentityNumberField } from './IdentityNumberField';
import { NameCorrection } from './NameCorrection';
import type { Activation } from './useActivation';

type ActivationFieldsProps = { activation: Activation; hasStoredIdentity: boolean };

export function ActivationFields({ activation, hasStoredIdentity }: ActivationFieldsProps) {
  const { form, change, message, isConsentMissing, isMismatch, queryRegistry } = activation;
  const submit = (event: FormEvent) => {
    event.preventDefault();
    void queryRegistry();
  };
  return (
    <>
      <CheckBox
        tone="ocean"
        checked={form.hasConsent}
        onChange={(hasConsent) => change({ hasConsent })}
        invalid={isConsentMissing}
      >
        <span className={`block text-section font-normal ${isConsentMissing ? 'text-danger' : ''}`}>
          TC Kimlik Numaram ve Gemi Adamı Cüzdan numaram üzerinden Ulaştırma ve Altyapı Bakanlığı Denizcilik
          Genel Müdürlüğü resmi kayıtlarından verilerimin çekilmesine, sertifikalarımın ve yeterliliklerimin
          Keldo platformunda işlenmesine ve KVKK kapsamında korunmasına{' '}
          <b className={`font-semibold ${isConsentMissing ? '' : 'text-sky-700 dark:text-sky-400'}`}>
            izin veriyorum
          </b>
          .
        </span>
      </CheckBox>
      {message && <FormProblem told={message} />}
      {isMismatch && <NameCorrection {...activation} />}
      <form noValidate onSubmit={submit} className="space-y-4 md:space-y-5">
        <IdentityNumberField
          isStored={hasStoredIdentity}
          value={form.identityNumber}
          onChange={(identityNumber) => change({ identityNumber })}
        />
        <TextField
          label="Gemiadamı Cüzdan No"
          icon={Lock}
          placeholder="Örn. S 00123456"
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect="off"
          spellCheck={false}
          className="[&_input:not(:placeholder-shown)]:uppercase"
          value={form.walletNumber}
          onChange={(walletNumber) => change({ walletNumber })}
        />
        <Button type="submit" size="lg" tone={isMismatch ? 'plain' : 'ocean'} className="w-full">
          Hesabımı Onayla
        </Button>
      </form>
      <p className="text-center text-caption font-normal text-ink-sub">
        T.C. Ulaştırma ve Altyapı Bakanlığı entegrasyonu
        <br />
        Verileriniz şifrelenerek korunur • 3. kişilerle paylaşılmaz
      </p>
    </>
  );
}
