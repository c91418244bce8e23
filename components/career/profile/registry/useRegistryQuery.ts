/*
 * Runs a registry lookup from the typed numbers to a record approved into the account. query and
 * queryAgain check the input and call lookUp, which keeps the answer in a draft and opens the name
 * correction or the preview. approve then stores the answer and clears the draft. found and step
 * drive the dialogs, while the draft lets an unapproved answer be shown again without another
 * request.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { useDraft } from '@/components/core/useDraft';
import type { Profile } from '@/services/account/accountDocument';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { approveRegistryRecord, type FoundRecord } from '@/services/registry/approveRegistryRecord';
import { countRequery, requeriesLeft } from '@/services/registry/requeries';
import { verifySeafarerWallet } from '@/services/registry/verifySeafarerWallet';
import { cuzdanNoDuzelt } from '@/utils/documents/gemiadami';
import { matchesRecord, namesOf } from '@/utils/text/personNames';
import { changeFailure } from '../changeFailure';
import type { CareerProfileState } from '../useCareerProfile';

/**
 * Tested against trimmed input: ten digits or a single letter among them fail.
 */
const IDENTITY_NUMBER = /^\d{11}$/;
const FAILURES = {
  'permission-denied': 'Bu işlem için yetkiniz yok.',
  unavailable: 'Sunucuya bağlanılamıyor.',
};

/** From two numbers to the state's record on the account, which the seafarer looks through first. */
export function useRegistryQuery(account: Profile, { form, edit }: CareerProfileState) {
  const { showAlert } = useAlert();
  const asking = useBusy();
  const approving = useBusy();
  const [found, setFound] = useState<FoundRecord>();
  // Apart from found, which tells the dialogs what to show, this holds the answer until approval,
  // so closing a dialog does not lose it.
  const waiting = useDraft<{ found?: FoundRecord }>('registry record', {});
  const [step, setStep] = useState<'names' | 'preview'>();

  const preview = (answer: FoundRecord) => {
    setFound(answer);
    // Names that differ from the account's must be settled first; the correction dialog then leads
    // on through showPreview.
    setStep(matchesRecord(namesOf(account), answer.record) ? 'preview' : 'names');
  };
  /** An answer that was not approved yet: queries are few. */
  const waitingFor = (walletNumber: string) => {
    const last = waiting.draft.found;
    // Both numbers go through cuzdanNoDuzelt before the comparison, so the match does not depend
    // on how they were typed. A different wallet gives undefined and leads to a fresh query.
    return last && cuzdanNoDuzelt(last.walletNumber) === cuzdanNoDuzelt(walletNumber) ? last : undefined;
  };
  // count is passed by renewals alone, so a first query does not use up the daily allowance.
  // Failures end in a message here, which is why callers need not await the result.
  const lookUp = (identityNumber: string, walletNumber: string, count?: () => Promise<void>) =>
    asking.run(async () => {
      try {
        const answer = await verifySeafarerWallet(identityNumber, walletNumber);
        if (!answer.success) return tellInBox(answer.error || 'Bilgiler doğrulanamadı.');
        // Counted after a successful answer and before it is kept: a refused or failed lookup
        // costs nothing, and if counting fails the answer is not shown.
        await count?.();
        const found = { record: answer.data, walletNumber };
        waiting.change({ found });
        preview(found);
      } catch (error) {
        tellInBox(failureText(error));
      }
    });

  const query = () => {
    const [identityNumber, walletNumber] = [form.identityNumber.trim(), form.walletNumber.trim()];
    // Looked up before the fields are checked, so a waiting answer opens even when the identity
    // number has been left empty.
    const last = waitingFor(walletNumber);
    if (last) return preview(last);
    if (!identityNumber || !walletNumber) return tellInBox('Lütfen TCKN ve Cüzdan No alanlarını doldurun.');
    if (!IDENTITY_NUMBER.test(identityNumber))
      return tellInBox('TC Kimlik numarası 11 haneli rakamlardan oluşmalıdır.');
    void lookUp(identityNumber, walletNumber);
  };

  /** Renews a stored record. */
  const queryAgain = () => {
    const identityNumber = form.identityNumber.trim();
    // An emptied wallet field falls back to the number of the stored record; the identity number
    // has no such fallback and must be typed.
    const walletNumber = form.walletNumber.trim() || account.gemiadamiData?.walletInfo?.number || '';
    const last = waitingFor(walletNumber);
    if (last) return preview(last);
    if (!IDENTITY_NUMBER.test(identityNumber) || !walletNumber)
      return tellInBox(
        'Yeniden sorgulamak için TC Kimlik No (11 hane, yalnızca rakam) ve gemiadamı cüzdan numaranı gir. TC Kimlik No kaydedilmiyor, yalnızca bu sorgu için kullanılıyor.',
      );
    // Comes after the waiting answer, which may still be reopened when nothing is left for today.
    if (requeriesLeft(account) === 0)
      return tellInBox(
        'Yeniden sorgulama hakkınız bugün için tükenmiştir (günlük 3 hak). Yarın tekrar deneyebilirsiniz.',
      );
    void lookUp(identityNumber, walletNumber, () => countRequery(account.uid, account));
  };

  const approve = () =>
    approving.run(async () => {
      // Without an answer there is nothing to store, and the dialogs are not rendered either.
      if (!found) return;
      try {
        await approveRegistryRecord(account.uid, found);
      } catch (error) {
        // Returning from here skips the clean-up below, so the answer, its draft and the open
        // preview remain for another attempt.
        const message = changeFailure(error, FAILURES, 'Kayıt başarısız');
        return void showAlert({ type: 'error', title: 'Hata', message });
      }
      // Puts the account's own value, or nothing, in place of the typed identity number, and shows
      // the wallet number in its corrected form.
      edit({ identityNumber: account.tckn || '', walletNumber: cuzdanNoDuzelt(found.walletNumber) });
      // Forgotten only after the record is stored; earlier, a failed save would cost the person
      // another query.
      waiting.forget();
      setStep(undefined);
      const message = 'Gemiadamı bilgileri profilinize kaydedildi.';
      void showAlert({ type: 'success', title: 'Kaydedildi ✅', message });
    });

  return {
    isAsking: asking.busy,
    isApproving: approving.busy,
    found,
    isWaiting: waiting.draft.found !== undefined,
    step,
    query,
    queryAgain,
    approve,
    // Does not compare the names again; it relies on the correction dialog having finished.
    showPreview: () => setStep('preview'),
    close: () => setStep(undefined),
  };
}
export type RegistryQuery = ReturnType<typeof useRegistryQuery>;
