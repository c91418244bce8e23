import type { Tone } from '@/components/ui/theme/tones';
import { txk } from '@/i18n/tx';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';

type Chip = { label: string; tone: Tone };
type Chips = { [status in ApplicationStatus]?: Chip };

const REQUESTED: Chip = { label: txk('Talep gönderildi'), tone: 'accent' };
const AGREED: Chip = { label: txk('Görüşme onaylı'), tone: 'ok' };

const ROW_CHIPS: Chips = {
  approved: { label: txk('Onaylandı'), tone: 'ok' },
  joined: { label: txk('Katıldı'), tone: 'ok' },
  IN_PROCESS: { label: txk('Görüşülüyor'), tone: 'accent' },
  interview_requested: REQUESTED,
  interview_request: REQUESTED,
  interview_confirmed: AGREED,
  reschedule_accepted: AGREED,
  candidate_accepted: { label: txk('Aday onayladı'), tone: 'warn' },
  reschedule_requested: { label: txk('Yeni zaman önerdi'), tone: 'warn' },
  rejected: { label: txk('Reddedildi'), tone: 'danger' },
  rejected_by_candidate: { label: txk('Aday reddetti'), tone: 'danger' },
  company_cancelled: { label: txk('İptal edildi'), tone: 'danger' },
};

/** On narrow windows. */
const CARD_CHIPS: Chips = {
  company_cancelled: { label: txk('İPTAL EDİLDİ'), tone: 'danger' },
  approved: { label: txk('ONAYLANDI'), tone: 'ok' },
  joined: { label: txk('KATILDI'), tone: 'ok' },
  IN_PROCESS: { label: txk('GÖRÜŞÜLÜYOR'), tone: 'blue' },
  rejected: { label: txk('REDDEDİLDİ'), tone: 'danger' },
  rejected_by_candidate: { label: txk('ADAY REDDETTİ'), tone: 'danger' },
};

/** How an application stands, for the company. */
export const applicantStatusChip = (status: ApplicationStatus | undefined): Chip =>
  (status && ROW_CHIPS[status]) ?? { label: txk('Başvurdu'), tone: 'neutral' };

export const applicantCardChip = (status: ApplicationStatus | undefined): Chip =>
  (status && CARD_CHIPS[status]) ?? { label: txk('BAŞVURDU'), tone: 'violet' };
