import type { AlertOptions } from '@/components/core/alerts/AlertProvider';
import { tarihMetni } from '@/i18n/tarihMetni';
import { tx, txk } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { tellInBox } from '@/services/messageBox';
import { readTime } from '@/utils/dates/readTime';
import { codeOf } from '@/utils/errorFields';
import type { Outcome } from './useApplying';

/** Both totals with the one that has just been sent. */
export function rewardOf(earlier: readonly Application[]) {
  const midnight = new Date().setHours(0, 0, 0, 0);
  const today = earlier.filter(({ appliedAt }) => (readTime(appliedAt) ?? 0) >= midnight);
  return {
    type: 'application' as const,
    metadata: {
      description: 'İş başvurusu yapıldı',
      totalApplications: earlier.length + 1,
      dailyApplications: today.length + 1,
    },
  };
}

const FAILURES: Record<string, string> = {
  'permission-denied': txk('Bu ilana başvuru yetkiniz yok. Profilinizi kontrol edip tekrar deneyin.'),
  unavailable: txk('Sunucuya ulaşılamadı. Bağlantınızı kontrol edip tekrar deneyin.'),
  'not-found': txk('İlan bulunamadı; kaldırılmış olabilir.'),
};
const OTHER_FAILURE = txk('Başvurunuz gönderilemedi. Lütfen tekrar deneyin.');

/** Why an application was not sent. */
export const failureText = (error: unknown) => tx(FAILURES[codeOf(error) ?? ''] ?? OTHER_FAILURE);

function commitmentText({ companyName, until }: Extract<Outcome, { how: 'bound' }>): string {
  const lockUntilStr = tarihMetni(new Date(until), {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });
  return tx(
    '🔒 Aktif Taahhüt\n\n{v1} ile görüşme süreciniz devam ettiğinden yeni başvuru yapamazsınız.\n\nGörüşme tarihine kadar: {lockUntilStr}',
    { v1: companyName || tx('Bir şirket'), lockUntilStr },
  );
}

/** What the page says when nothing was sent. */
export function tellOnPage(outcome: Outcome, showAlert: (alert: AlertOptions) => unknown) {
  switch (outcome.how) {
    case 'asCompany':
      return showAlert({
        type: 'warning',
        cancelText: null,
        title: tx('Uyarı'),
        message: tx('Şirket hesapları başvuru yapamaz.'),
      });
    case 'withoutConsent':
      return showAlert({
        type: 'warning',
        cancelText: null,
        title: tx('Onay Gerekli'),
        message: tx(
          'Başvuru yapabilmek için profil bilgilerinin bu şirketle paylaşılmasına izin vermen gerekiyor.',
        ),
      });
    case 'bound':
      return tellInBox(commitmentText(outcome));
    case 'sentEarlier':
      return tellInBox(tx('Bu ilana zaten başvuru yaptınız.'));
    case 'failed':
      return showAlert({
        type: 'error',
        title: tx('Başvuru Gönderilemedi'),
        message: failureText(outcome.error),
      });
  }
}
