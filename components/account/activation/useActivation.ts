/*
 * Holds the state of the activation screen and moves it from the form, through the registry query,
 * to the identity card. A query stores its record in found; matching names lead to the card, while
 * others return to the form with isMismatch set until confirmNames has saved a correction.
 * finishActivation then writes record and names to the account, and skip leaves without them. Both
 * confirmNames and finishActivation need found and do nothing while it is null.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import type { Told } from '@/components/ui/fields/FormProblem';
import { useIsShown, useRouter } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { updateAccount } from '@/services/account/accountStore';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { syncUserNameToCrew } from '@/services/crew/syncUserNameToCrew';
import { correctionProblem, correctNames } from '@/services/registry/correctNames';
import { verifySeafarerWallet } from '@/services/registry/verifySeafarerWallet';
import { cuzdanNoDuzelt } from '@/utils/documents/gemiadami';
import { quietly } from '@/utils/quietly';
import { matchesRecord, namesOf } from '@/utils/text/personNames';
import {
  type ActivationForm,
  activatedFields,
  CONSENT_MISSING,
  type Found,
  problemOf,
} from './activationForm';

type Step = 'welcome' | 'loading' | 'identity-card';

/** Lets the full bar be seen before the record takes its place. */
const FULL_BAR = 500;

/** The way from the two numbers to the verified account. */
export function useActivation(profile: Profile) {
  const { uid } = profile;
  const router = useRouter();
  const isShown = useIsShown();
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  const [step, setStep] = useState<Step>('welcome');
  // The profile seeds the form once, on the first render; later profile changes don't overwrite
  // what was typed. Consent starts unticked even when both numbers are known.
  const [form, setForm] = useState<ActivationForm>(() => ({
    identityNumber: profile.tckn ?? '',
    walletNumber: profile.cuzdanNo ?? '',
    hasConsent: false,
  }));
  const [names, setNames] = useState(() => namesOf(profile));
  const [message, setMessage] = useState<Told | null>(null);
  const [found, setFound] = useState<Found | null>(null);
  /** `found` bears another name than the account. */
  const [isMismatch, setMismatch] = useState(false);

  const isConsentMissing = message?.text === CONSENT_MISSING;

  const change = (fields: Partial<ActivationForm>) => {
    setForm((now) => ({ ...now, ...fields }));
    // Touching the consent box clears the consent message alone; a message about the numbers or
    // the registry stays until the next query.
    if ('hasConsent' in fields && isConsentMissing) setMessage(null);
  };
  const tell = (text: string) => setMessage({ text });

  const queryRegistry = async () => {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur(); // closes the phone's keyboard
    const problem = problemOf(form);
    if (problem) return tell(problem);
    // The last attempt is wiped before the new one starts, so a failed query can't leave an older
    // record ready for confirmNames or finishActivation.
    setMessage(null);
    setFound(null);
    setMismatch(false);
    setStep('loading');
    try {
      const walletNumber = form.walletNumber.trim();
      const result = await verifySeafarerWallet(form.identityNumber.trim(), walletNumber);
      // A refusal is thrown so that it takes the same way back as a failed call: message, then
      // form.
      if (!result.success)
        throw new Error(result.error || 'Veri alınamadı. Lütfen bilgilerinizi kontrol edin.');
      // The comparison uses the profile's names, not the edited ones, and setNames below puts them
      // back in the fields. A correction typed for an earlier record is thus dropped.
      const ownNames = namesOf(profile);
      const isOwn = matchesRecord(ownNames, result.data);
      setFound({ record: result.data, cuzdanNo: cuzdanNoDuzelt(walletNumber) });
      setNames(ownNames);
      setMismatch(!isOwn);
      // found is already set here while step is still 'loading', which gives the bar its half
      // second at full width. A mismatch returns to the form at once.
      if (isOwn) setTimeout(setStep, FULL_BAR, 'identity-card');
      else setStep('welcome');
    } catch (error) {
      tell((error as Error).message || 'Bir hata oluştu.');
      setStep('welcome');
    }
  };

  const confirmNames = () =>
    run(async () => {
      if (!found) return;
      const problem = correctionProblem(names, found.record);
      if (problem) return tell(problem);
      try {
        // The correction is awaited before isMismatch is cleared: if saving fails, the panel and
        // the typed names stay for another try.
        await correctNames(uid, names);
      } catch {
        return tell('Güncelleme sırasında bir hata oluştu.');
      }
      setMismatch(false);
      setMessage(null);
      setStep('identity-card');
    });

  const finishActivation = () =>
    run(async () => {
      if (!found) return;
      const fields = activatedFields(names, found);
      try {
        // Nothing after this line runs unless the account was written; on failure the user stays
        // on the card and can press again.
        await updateAccountNow(uid, fields);
      } catch {
        void showAlert({ type: 'error', title: 'Hata', message: 'Kayıt sırasında bir hata oluştu.' });
        return;
      }
      // Not awaited, so the crew copy of the name doesn't hold up the way into the app.
      void syncUserNameToCrew(uid, fields.name ?? '');
      // The user may have left during the write; replacing the route then would pull them away
      // from where they are.
      if (isShown()) router.replace('/(app)');
    });

  const skip = () => {
    updateAccount(uid, { activationSkipped: true }).catch(quietly); // then the next start asks again
    router.replace('/(app)');
  };

  return {
    step,
    form,
    change,
    names,
    setNames,
    message,
    isConsentMissing,
    found,
    isMismatch,
    busy,
    queryRegistry,
    confirmNames,
    finishActivation,
    skip,
  };
}
/**
 * Derived from the hook, so components can pick the members they need without a second list to
 * maintain.
 */
export type Activation = ReturnType<typeof useActivation>;
