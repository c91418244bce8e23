import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Applicant } from './BasvuruEksikModal';
import { failureText } from './pageApplying';
import type { Outcome } from './useApplying';

/** What the sheet hands in. */
export const sheetApplication = (job: JobPost, user: Applicant, companyName: string | undefined) => ({
  jobId: job.id,
  jobTitle: job.title || 'Belirtilmemiş',
  companyUid: job.companyUid,
  companyName: companyName || 'Belirtilmemiş',
  candidateUid: user.uid,
  candidateName: user.name || user.displayName || user.email || 'İsimsiz Aday',
  candidatePhone: user.phone || '',
  candidatePhoto: user.photoURL || null,
});

/** What the sheet says when nothing was sent. */
export function tellInSheet(outcome: Outcome, showAlert: (alert: AlertOptions) => unknown) {
  switch (outcome.how) {
    case 'asGuest':
      return showAlert({
        type: 'error',
        title: 'Hata',
        message: 'Başvuru yapmak için giriş yapmalısınız.',
      });
    case 'asCompany':
      return showAlert({
        type: 'warning',
        cancelText: null,
        title: 'Uyarı',
        message: 'Şirket hesapları başvuru yapamaz.',
      });
    case 'sentEarlier':
      return showAlert({
        type: 'warning',
        cancelText: null,
        title: 'Bilgi',
        message: 'Bu ilana zaten başvuru yaptınız.',
      });
    case 'failed':
      return showAlert({
        type: 'error',
        title: 'Hata',
        message: failureText(outcome.error),
      });
  }
}
