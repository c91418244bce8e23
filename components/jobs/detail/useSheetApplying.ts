/*
 * Takes a press on the apply button through its checks and on to the sent application. Guests and
 * company accounts are stopped with an alert, then the applicant may be asked through the dialog
 * whether to go on, then earlier applications are looked up, and only then is anything sent. The
 * caller must draw `eleman`, or a question put during `apply` has no place to appear.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { isCompanyRole } from '@/services/account/accountDocument';
import { basvuruyaDevamEdilsinMi } from '@/services/applications/basvuruyaDevamEdilsinMi';
import { findApplications, sendApplication } from '@/services/applications/sendApplication';
import { calculateMatchScore } from '@/utils/jobs/matchScore';
import type { Applicant } from './BasvuruEksikModal';
import type { SheetJob } from './JobDetailSheet';
import { useBasvuruEksikModal } from './useBasvuruEksikModal';

type Options = {
  job: SheetJob;
  user: Applicant | null;
  companyName?: string;
  isApplied: boolean;
  profileGit: () => void;
  onSent: () => void;
};

/**
 * The fallbacks use `||`, so an empty string is replaced just as a missing value is: a `name` of
 * '' gives way to `displayName`, then to `email`.
 */
const newApplication = (
  job: SheetJob,
  user: Applicant,
  companyName: string | undefined,
  matchScore: number,
) => ({
  jobId: job.id || `ai-generated-${Date.now()}`,
  jobTitle: job.title || 'Belirtilmemiş',
  companyUid: job.companyUid || 'unknown-company',
  companyName: companyName || 'Belirtilmemiş',
  candidateUid: user.uid,
  candidateName: user.name || user.displayName || user.email || 'İsimsiz Aday',
  candidatePhone: user.phone || '',
  candidatePhoto: user.photoURL || null,
  matchScore,
  jobStatus: job.status || 'active',
});

/**
 * The detail sheet's way to an application. Stricter than the page's about earlier ones: who withdrew applies again
 * there, not here.
 */
export function useSheetApplying({ job, user, companyName, isApplied, profileGit, onSent }: Options) {
  const { showAlert } = useAlert();
  const { sor, eleman } = useBasvuruEksikModal(user);
  const { busy, run } = useBusy();
  const [consent, setConsent] = useState(false);
  // Remembers success, or an earlier application found, within this sheet, since `isApplied` comes
  // from the caller and may still be false.
  const [applied, setApplied] = useState(false);

  const tellOfEarlierOne = () => {
    setApplied(true);
    void showAlert({ type: 'warning', title: 'Bilgi', message: 'Bu ilana zaten başvuru yaptınız.' });
  };

  const apply = async () => {
    if (!user)
      return void showAlert({
        type: 'error',
        title: 'Hata',
        message: 'Başvuru yapmak için giriş yapmalısınız.',
      });
    if (isCompanyRole(user.role))
      return void showAlert({
        type: 'warning',
        title: 'Uyarı',
        message: 'Şirket hesapları başvuru yapamaz.',
      });
    if (isApplied || applied) return;
    // Computed once, before the question, so the dialog's check and the application carry the same
    // score.
    const matchScore = calculateMatchScore(job, user);
    if (!(await basvuruyaDevamEdilsinMi({ user, job, matchScore, sor, profileGit }))) return;
    // A failed lookup counts as none found and does not stop the applicant. A post without an id
    // has nothing to look up and skips this step.
    const earlier = job.id && (await findApplications(job.id, user.uid).catch(() => []));
    if (earlier && earlier.length > 0) return tellOfEarlierOne();
    try {
      const application = newApplication(job, user, companyName, matchScore);
      // A falsy result is told as an earlier application, not as an error; `onSent` is not called
      // then.
      if (!(await sendApplication(application))) return tellOfEarlierOne();
      setApplied(true);
      onSent();
    } catch (error) {
      const message = `Başvuru sırasında bir hata oluştu: ${error instanceof Error ? error.message : error}`;
      void showAlert({ type: 'error', title: 'Hata', message });
    }
  };

  return { consent, setConsent, applied: isApplied || applied, busy, apply: () => run(apply), eleman };
}
