/*
 * Offers a new query for a record that is already stored, in two presses of one button: the first
 * opens the number fields, the second sends the query. Both pass through the consent check. The
 * numbers typed are kept in the shared profile form.
 */
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import type { Profile } from '@/services/account/accountDocument';
import { requeriesLeft } from '@/services/registry/requeries';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import type { CareerProfileState } from '../useCareerProfile';
import { NumberFields } from './NumberFields';
import type { Consent } from './useConsent';
import type { RegistryQuery } from './useRegistryQuery';

type RenewalProps = {
  account: Profile;
  /**
   * Partial, because a stored record may lack parts that a fresh answer has; hence the optional
   * access to walletInfo below.
   */
  record: Partial<GemiadamiData>;
  profile: CareerProfileState;
  registry: RegistryQuery;
  consent: Consent;
};

/** Asks for the record again, a few times a day at most. */
export function Renewal({ account, record, profile, registry, consent }: RenewalProps) {
  const { form, edit } = profile;
  const [isOpen, setOpen] = useState(false);
  const left = requeriesLeft(account);
  // An answer waiting for approval can be shown again without a query, so the button must work
  // even at 0 queries left. With left = 0 and isWaiting true it stays enabled; with both exhausted
  // it is disabled.
  const mayAsk = left > 0 || registry.isWaiting;

  const open = () => {
    setOpen(true);
    // Fills in the stored wallet number just where the field is empty, so that a number already
    // typed is not replaced.
    if (!form.walletNumber) edit({ walletNumber: record.walletInfo?.number ?? '' });
  };
  return (
    <form noValidate onSubmit={consent.withConsent(isOpen ? registry.queryAgain : open)}>
      {consent.box}
      {isOpen && (
        <div className="mt-4">
          <NumberFields
            profile={profile}
            wallet="Gemiadamı Cüzdan No"
            note="TC Kimlik No'n kaydedilmiyor; yalnızca bu sorgu için kullanılıp atılıyor."
          />
        </div>
      )}
      <Button
        type="submit"
        tone="soft"
        busy={registry.isAsking}
        disabled={!mayAsk}
        className={`mt-4 w-full whitespace-pre! ${consent.buttonLook}`}
      >
        {renewalText(mayAsk, isOpen)}
      </Button>
      <p className="mt-2 text-center text-[12.5px]/4.5 text-ink-sub">
        {left ? `Bugün ${left} sorgulama hakkınız kaldı` : 'Yarın tekrar sorgulayabilirsiniz'}
      </p>
    </form>
  );
}

/**
 * The limit is tested first, so its text wins over both others even while the fields are open.
 */
function renewalText(mayAsk: boolean, isOpen: boolean) {
  if (!mayAsk) return '⛔  Günlük limit doldu';
  return isOpen ? '🔍  Sorgula' : '↻  Yeniden Sorgula';
}
