import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import { failureText } from './pageApplying';
import type { Outcome } from './useApplying';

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
