/*
 * Turns the status of an application into a chip with a label and a tone, in a normal form and in
 * one with capitals for narrow windows. The first returns its label still to be translated, the
 * second returns finished text that must not be translated again. Capitals come from the card
 * table where it has an entry and are otherwise made from the row table.
 */
import type { Tone } from '@/components/ui/theme/tones';
import { buyukHarf } from '@/i18n/buyukHarf';
import { tx, txk } from '@/i18n/tx';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';

type Chip = { label: string; tone: Tone };
/**
 * Statuses may be left out, so one without an entry compiles and is shown as merely applied.
 */
type Chips = { [status in ApplicationStatus]?: Chip };

/**
 * Shared by two statuses below, so that their label and tone stay the same; AGREED works likewise.
 */
const REQUESTED: Chip = { label: txk('Talep gönderildi'), tone: 'accent' };
const AGREED: Chip = { label: txk('Görüşme onaylı'), tone: 'ok' };

/**
 * Built once on loading, so the labels are held as keys and translated only when a chip is shown.
 */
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
  async_interview: { label: txk('Mülakat Gönderildi'), tone: 'accent' },
  interview_submitted: { label: txk('Mülakat Yanıtlandı'), tone: 'warn' },
  offer_sent: { label: txk('Teklif gönderildi'), tone: 'accent' },
  rejected: { label: txk('Reddedildi'), tone: 'danger' },
  rejected_by_candidate: { label: txk('Aday reddetti'), tone: 'danger' },
  company_cancelled: { label: txk('İptal edildi'), tone: 'danger' },
  timed_out: { label: txk('Süresi doldu'), tone: 'neutral' },
  withdrawn_by_candidate: { label: txk('Geri çekti'), tone: 'neutral' },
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

/** How an application stands, for the company; to be translated. */
export const applicantStatusChip = (status: ApplicationStatus | undefined): Chip =>
  (status && ROW_CHIPS[status]) ?? { label: txk('Başvurdu'), tone: 'neutral' };

/** The same in capitals, in the page's language. */
export function applicantCardChip(status: ApplicationStatus | undefined): Chip {
  // The card table goes first because its tone may differ: IN_PROCESS is 'blue' here but 'accent'
  // in a row.
  const own = status && CARD_CHIPS[status];
  if (own) return { ...own, label: tx(own.label) };
  const row = status && ROW_CHIPS[status];
  // Translates first and capitalises after, since the key is the text as written in the table. For
  // interview_requested this gives "Talep gönderildi" in the page's language, in capitals, with
  // the tone 'accent'.
  return row ? { ...row, label: buyukHarf(tx(row.label)) } : { label: tx('BAŞVURDU'), tone: 'violet' };
}
