/*
 * Draws the fields for identity number, wallet number and consent, with a notice of what the CV
 * still lacks. Values, messages and the query belong to the road object; this form passes changes
 * to it and starts fetchRegistryForCv on submit. It has no submit button of its own: one outside
 * reaches it through the id.
 */
import { Anchor, IdCard } from 'lucide-react';
import type { FormEvent } from 'react';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { FormProblem } from '@/components/ui/fields/FormProblem';
import { Notice } from '@/components/ui/Notice';
import { NumberCard } from './NumberCard';
import type { RegistryForCv } from './useRegistryForCv';

/**
 * Used for cutting the input, for the note and for the green frame; problemOf in
 * useRegistryForCv.ts has its own 11 in a pattern, so the two must change together.
 */
const IDENTITY_LENGTH = 11;

/**
 * Goes by the count alone: 0 digits give no note, 8 give "3 hane eksik", 11 give the tick. The
 * input is cut to 11, so the difference does not turn negative.
 */
function identityNote(digits: number) {
  if (!digits) return '';
  return digits === IDENTITY_LENGTH ? '✓ Geçerli format' : `${IDENTITY_LENGTH - digits} hane eksik`;
}

type RegistryFormProps = {
  /**
   * Must equal the form attribute of the submit button in the sheet's footer.
   */
  id: string;
  road: RegistryForCv;
  /**
   * The texts double as list keys, so they should differ from one another. Undefined and an empty
   * list both draw no notice.
   */
  missingFields: readonly string[] | undefined;
};

export function RegistryForm({ id, road, missingFields }: RegistryFormProps) {
  const { form, change, problem, fetchRegistryForCv } = road;
  const { identityNumber, walletNumber, hasConsent } = form;
  const submit = (event: FormEvent) => {
    event.preventDefault();
    // Incomplete input is not stopped here; fetchRegistryForCv checks it and sets the problem
    // shown below.
    void fetchRegistryForCv();
  };
  // The identity number is reduced to digits and then cut: "123 456 789012" becomes "123456789012"
  // and is kept as "12345678901". Stripping first matters, or spaces would use up places. The
  // wallet number is kept as typed, since it may hold letters and spaces.
  return (
    // What has been typed counts only while it stands here: during the query the sheet closes without a question.
    <form
      id={id}
      noValidate
      data-filled={identityNumber || walletNumber ? true : undefined}
      onInput={(event) => event.stopPropagation()}
      onSubmit={submit}
      className="space-y-4"
    >
      {missingFields?.length ? (
        <Notice tone="warn" title="CV için eksik olanlar">
          <ul className="mt-1 text-ink">
            {missingFields.map((field) => (
              <li key={field}>• {field}</li>
            ))}
          </ul>
        </Notice>
      ) : null}
      <NumberCard
        icon={IdCard}
        title="TC Kimlik Numarası"
        line="11 haneli T.C. Kimlik No"
        placeholder="Örn: 12345678901"
        inputMode="numeric"
        value={identityNumber}
        onChange={(typed) => change({ identityNumber: typed.replace(/\D/g, '').slice(0, IDENTITY_LENGTH) })}
        isDone={identityNumber.length === IDENTITY_LENGTH}
        note={identityNote(identityNumber.length)}
      />
      <NumberCard
        icon={Anchor}
        title="Gemiadamı Cüzdan No"
        line="Fiziksel cüzdanınızın ön yüzündeki numara"
        placeholder="Örn: S 00123456"
        autoCapitalize="characters"
        value={walletNumber}
        onChange={(typed) => change({ walletNumber: typed })}
        isDone={walletNumber !== ''}
      />
      {problem && <FormProblem told={problem} />}
      <div className="rounded-2xl bg-ok-soft p-4">
        <CheckBox
          checked={hasConsent}
          onChange={(given) => change({ hasConsent: given })}
          className="[&_input]:checked:before:border-emerald-600 [&_input]:checked:before:bg-emerald-600"
        >
          <span className="text-ink">
            TC Kimlik numaram ve Gemiadamı Cüzdan numaram üzerinden Ulaştırma ve Altyapı Bakanlığı
            kayıtlarından <b>sertifika adlarımın ve geçerlilik tarihlerimin</b> sorgulanmasına ve profilime
            işlenmesine <b className="text-ok">izin veriyorum</b>.
          </span>
        </CheckBox>
        <p className="mt-3 font-normal text-caption text-ink-sub">
          Belgelerinin kendisi (fotoğraf/PDF) Keldo'da saklanmaz — yalnızca sertifika adı ve son geçerlilik
          tarihi tutulur, süresi dolmadan seni uyarabilelim diye.
        </p>
        {/* In a tab of its own: leaving the screen would close the sheet. */}
        <a
          href="/kvkk"
          target="_blank"
          rel="noopener"
          className="touch mt-2 inline-block font-semibold text-caption text-ok underline underline-offset-2"
        >
          Gemiadamı Sorgulaması Aydınlatma Metni'ni oku
        </a>
      </div>
    </form>
  );
}
