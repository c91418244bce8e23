/*
 * Renders the form for the first registry lookup: the identity number as entered so far, the two
 * number fields, the consent box and the button. It keeps no state of its own; the numbers live in
 * the profile form and the request in registry.
 */
import { Button } from '@/components/ui/Button';
import type { CareerProfileState } from '../useCareerProfile';
import { NumberFields } from './NumberFields';
import type { Consent } from './useConsent';
import type { RegistryQuery } from './useRegistryQuery';

type FirstQueryProps = { profile: CareerProfileState; registry: RegistryQuery; consent: Consent };

export function FirstQuery({ profile, registry, consent }: FirstQueryProps) {
  // noValidate keeps the browser's own field checks from blocking the submit, so withConsent and
  // then registry.query decide what is missing.
  return (
    <form noValidate onSubmit={consent.withConsent(registry.query)}>
      <p className="mb-2.5 flex justify-between gap-4 rounded-xl bg-surface-hover px-3.5 py-3 text-[13.5px]/5">
        <span className="text-ink-sub">TC Kimlik No</span>
        <b className="font-semibold tabular-nums">{profile.form.identityNumber || '—'}</b>
      </p>
      <NumberFields
        profile={profile}
        wallet="Cüzdan No"
        note="TC Kimlik No'n kaydedilmiyor — yalnızca Bakanlık sorgusu için kullanılıp atılıyor."
      />
      {consent.box}
      <Button
        type="submit"
        tone="soft"
        busy={registry.isAsking}
        className={`mt-4 w-full ${consent.buttonLook}`}
      >
        Sorgula ve Eşitle
      </Button>
    </form>
  );
}
