/*
 * Checks the two numbers, fetches the registry's record, compares name and rank with the account,
 * then stores the record and generates the CV. A mismatch halts this before anything is stored:
 * the record waits in question until goOn or acceptOfficialRank takes it up. Failures of query,
 * storage and CV lead to the error step, while incomplete input and a failed rank update just
 * leave a message.
 */
import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import type { Told } from '@/components/ui/fields/FormProblem';
import type { Profile } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import type { Cv } from '@/services/cv/cv';
import { cvUserProfileOf } from '@/services/cv/cvProfile';
import { generateCv } from '@/services/cv/generateCv';
import { failureText } from '@/services/logging/failureText';
import { storeRegistryRecord } from '@/services/registry/storeRegistryRecord';
import { verifySeafarerWallet } from '@/services/registry/verifySeafarerWallet';
import { extractOfficialRank, type GemiadamiData } from '@/utils/documents/gemiadami';
import { isSameRank, officialRankToAppRank } from '@/utils/ranks/officialRankToAppRank';
import { matchesRecord, namesOf } from '@/utils/text/personNames';

/**
 * After a question the step remains "form" while the record is stored; "success" is reached only
 * when nothing had to be asked.
 */
type Step = 'form' | 'fetching' | 'success' | 'error';
type Form = { identityNumber: string; walletNumber: string; hasConsent: boolean };
/** What the seafarer has to decide about a record before it is stored. */
type Question = { about: 'name' | 'rank'; record: GemiadamiData; officialRank: string };

/**
 * Reports the first problem only, consent before the numbers. Ten digits fail the pattern, and a
 * wallet number of mere spaces counts as empty.
 */
function problemOf({ identityNumber, walletNumber, hasConsent }: Form): string | null {
  if (!hasConsent) return 'Devam etmek için veri doğrulama onayını kabul etmeniz gerekmektedir.';
  if (!/^\d{11}$/.test(identityNumber)) return 'TC Kimlik numarası 11 haneli rakamlardan oluşmalıdır.';
  return walletNumber.trim() ? null : 'Gemiadamı cüzdan numarası boş olamaz.';
}

type RegistryRoad = {
  account: Profile;
  jobId: string | undefined;
  onCv: (cv: Cv) => void;
  /** There is something to read or to decide, perhaps after the sheet was closed. */
  onNews: () => void;
};

/** The way from the two numbers to the stored record and the CV that it makes possible. */
export function useRegistryForCv({ account, jobId, onCv, onNews }: RegistryRoad) {
  const [step, setStep] = useState<Step>('form');
  const [problem, setProblem] = useState<Told | null>(null);
  const [form, setForm] = useState<Form>({ identityNumber: '', walletNumber: '', hasConsent: false });
  const [question, setQuestion] = useState<Question>();
  const [isAsking, setAsking] = useState(false);
  const { busy, run } = useBusy();

  // An empty string means that no rank is known, and then no rank question is asked.
  const ownRank = account.rank || account.position || '';

  const tell = (text: string) => setProblem({ text });
  // Merges into the latest form, so one field can be changed without the others. The old message
  // goes, since it may no longer apply.
  const change = (fields: Partial<Form>) => {
    setForm((now) => ({ ...now, ...fields }));
    setProblem(null);
  };
  const fail = (text: string) => {
    setStep('error');
    tell(text);
    onNews();
  };
  // Leaves form and question untouched, so nothing has to be typed again.
  const startAnew = () => {
    setStep('form');
    setProblem(null);
  };
  // Puts the form back behind the dialog, so that the waiting view does not remain if the question
  // is dismissed.
  const ask = (next: Question) => {
    setQuestion(next);
    setAsking(true);
    setStep('form');
    onNews();
  };

  const commitRegistryAndGenerateCv = async (record: GemiadamiData) => {
    try {
      // Stored first because the CV needs the expiry it returns. If generating fails, the record
      // is already stored.
      const stcwExpiry = await storeRegistryRecord(account.uid, record);
      onCv(await generateCv(cvUserProfileOf(account, record, stcwExpiry), jobId));
    } catch (error) {
      fail(failureText(error, 'CV oluşturulurken bir hata oluştu.'));
    }
  };

  const fetchRegistryForCv = () =>
    run(async () => {
      const missing = problemOf(form);
      if (missing) return tell(missing);
      setProblem(null);
      setStep('fetching');
      try {
        const result = await verifySeafarerWallet(form.identityNumber, form.walletNumber);
        if (!result.success) return fail(result.error || 'Bilgiler alınamadı.');
        const record = result.data;
        const official = extractOfficialRank(record.competences);
        // Empty when the record has no rank or it has no counterpart in the app; the rank check is
        // then skipped.
        const officialRank = (official && officialRankToAppRank(official)) || '';
        // The name comes first, as it tells whether the record belongs to this person. Once it is
        // corrected, goOn stores the record without a rank question.
        if (!matchesRecord(namesOf(account), record)) return ask({ about: 'name', record, officialRank });
        if (officialRank && ownRank && !isSameRank(officialRank, ownRank))
          return ask({ about: 'rank', record, officialRank });
        setStep('success');
        await commitRegistryAndGenerateCv(record);
      } catch (error) {
        fail((error as Error).message || 'Bir hata oluştu.');
      }
    });

  /** Goes on with the record that the question was about. */
  const goOn = () => {
    setAsking(false);
    setProblem(null);
    // Uses the record already fetched, so the registry is not queried a second time.
    if (question) void run(() => commitRegistryAndGenerateCv(question.record));
  };

  const acceptOfficialRank = async () => {
    if (!question) return;
    try {
      await updateAccountNow(account.uid, { rank: question.officialRank });
    } catch {
      // Returns before goOn, so the dialog stays open and the record is not stored.
      return tell('Rütbe güncellenirken bir hata oluştu.');
    }
    goOn();
  };

  return {
    step,
    problem,
    tell,
    form,
    change,
    busy,
    ownRank,
    question,
    isAsking,
    // Dismisses the question without storing the record; a new submit fetches and compares again.
    stopAsking: () => setAsking(false),
    startAnew,
    fetchRegistryForCv,
    acceptOfficialRank,
    goOn,
  };
}
export type RegistryForCv = ReturnType<typeof useRegistryForCv>;
