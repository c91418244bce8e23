import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import type { Applicant } from './BasvuruEksikModal';
import type { SheetJob } from './JobDetailSheet';
import type { Outcome } from './useApplying';

/** What the sheet hands in: an assistant's answer may tell little of a post. */
export const sheetApplication = (job: SheetJob, user: Applicant, companyName: string | undefined) => ({
  jobId: job.id || `ai-generated-${Date.now()}`,
  jobTitle: job.title || 'Belirtilmemiş',
  companyUid: job.companyUid || 'unknown-company',
  companyName: companyName || 'Belirtilmemiş',
  candidateUid: user.uid,
  candidateName: user.name || user.displayName || user.email || 'İsimsiz Aday',
  candidatePhone: user.phone || '',
  candidatePhoto: user.photoURL || null,
  jobStatus: job.status || 'active',
});

const messageOf = (error: unknown) => (error instanceof Error ? error.message : error);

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
        message: `Başvuru sırasında bir hata oluştu: ${messageOf(outcome.error)}`,
      });
  }
}
