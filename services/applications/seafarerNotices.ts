import type { NotificationKind } from '@/utils/notificationKinds';
import { fillWording } from '@/utils/notificationWordings';
import { asName } from '@/utils/text/asName';

export type Notice = { type: NotificationKind; title: string; body: string };

/**
 * What seafarers are told when a company works on their applications. The access rules know each title and sentence and
 * let nothing else pass; the cases in `tests/rules` are made from this table.
 */
export const SEAFARER_NOTICES = {
  requested: {
    type: 'interview_requested',
    title: 'Görüşme Talebi ⚓',
    body: '{companyName} size görüşme talebi gönderdi.',
  },
  updated: {
    type: 'interview_updated',
    title: 'Görüşme Talebi Güncellendi 📝',
    body: '{companyName} görüşme detaylarını güncelledi.',
  },
  confirmed: {
    type: 'interview_confirmed',
    title: 'Görüşme Onaylandı ✅',
    body: '{companyName} görüşmeyi onayladı. İletişim bilgileriniz paylaşıldı.',
  },
  settled: {
    type: 'interview_confirmed',
    title: 'Görüşme Kesinleşti ✅',
    body: '{companyName} görüşme detaylarını paylaştı: {agreedDate}. İletişim bilgileri açıldı.',
  },
  invitationSettled: {
    type: 'interview_confirmed',
    title: 'Görüşme Kesinleşti ✅',
    body: 'Görüşme detayları paylaşıldı: {agreedDate}. İletişim bilgileri açıldı.',
  },
  writtenInterview: {
    type: 'async_interview',
    title: 'Asenkron Mülakat Daveti 🎥',
    body: '{companyName} sizi asenkron mülakata davet etti. Lütfen mülakatı tamamlayın.',
  },
  cancelled: {
    type: 'company_cancelled',
    title: 'Görüşme İptal Edildi',
    body: '{companyName} mülakat sürecini iptal etti.',
  },
  rejected: {
    type: 'rejected',
    title: 'Başvuru Sonuçlandı',
    body: 'Başvurunuz {companyName} tarafından olumsuz değerlendirildi.',
  },
  stamped: {
    type: 'application_stamp',
    title: 'Başvurunuzda gelişme var',
    body: '"{jobTitle}" — {stamp}.',
  },
  profileViewed: {
    type: 'document_view',
    title: 'Profiliniz İncelendi',
    body: '"{jobTitle}" başvurunuzdaki detaylı profiliniz {aCompany} tarafından görüntülendi.',
  },
  documentViewed: {
    type: 'document_view',
    title: 'Belgeniz Görüntülendi',
    body: '"{jobTitle}" başvurunuzdaki "{document}" belgeniz {aCompany} tarafından görüntülendi.',
  },
} as const satisfies Record<string, Notice>;

/** Puts in what the one who moves knows; the rest is read with the move. */
export const filled = (notice: Notice, parts: Readonly<Record<string, string>>): Notice => ({
  ...notice,
  body: fillWording(notice.body, parts),
});

/** What stands for the company and the post; staff name their company, and not every company has given its name. */
export const companysWords = (companyName: string | undefined, jobTitle: string | undefined) => ({
  companyName: asName(companyName) || 'Şirket',
  aCompany: asName(companyName) || 'bir şirket',
  jobTitle: asName(jobTitle) || 'Başvurunuz',
});
