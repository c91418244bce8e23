/*
 * Chooses the heading shown for the state of an application: an icon, a tone, a title and
 * sometimes a text on what to do next. processHeadOf looks the status up in a table and falls back
 * on the chip of the applicant list when the table has no entry. Texts leave here untranslated, so
 * whoever draws a head has to pass them through tx.
 */
import {
  Ban,
  CalendarClock,
  CircleCheck,
  Clock,
  FileText,
  Handshake,
  Hourglass,
  Inbox,
  Ship,
  TimerOff,
  Undo2,
} from 'lucide-react';
import type { Icon } from '@/components/ui/theme/tones';
import { txk } from '@/i18n/tx';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';
import { applicantStatusChip } from '../applicants/statusChips';

export type ProcessTone = 'plain' | 'accent' | 'ok' | 'warn' | 'danger';
/** Texts to be translated. */
export type ProcessHead = { icon: Icon; tone: ProcessTone; title: string; text?: string };

/** The seafarer said yes to an invitation: nothing is planned yet. */
export const INVITATION_ACCEPTED: ProcessHead = {
  icon: Handshake,
  tone: 'ok',
  title: txk('Aday davetinizi kabul etti 🎉'),
  text: txk(
    'Sıra sizde: görüşmenin tarihini, yerini ve görüşmeyi yapacak yetkiliyi belirleyin. Kaydettiğinizde görüşme kesinleşir ve iletişim bilgileri iki tarafa da açılır.',
  ),
};

/**
 * Shared by two statuses and, with another tone, by interview_submitted. A new title here changes
 * all three.
 */
const AGREED: ProcessHead = { icon: CircleCheck, tone: 'ok', title: txk('Görüşme Onaylandı') };

/**
 * A status may be left out and then takes its title from the chip. Keys have to match the status
 * letter by letter: IN_PROCESS is in capitals, and interview_requested and interview_request are
 * two entries with different titles. INVITATION_ACCEPTED is not in the table, so processHeadOf
 * does not return it; the caller has to choose it.
 */
const HEADS: { [status in ApplicationStatus]?: ProcessHead } = {
  interview_requested: { icon: Clock, tone: 'accent', title: txk('Talep Zaten Gönderildi ✓') },
  interview_request: {
    icon: Clock,
    tone: 'accent',
    title: txk('⏳ Görüşme talebi gönderildi, kullanıcıdan cevap bekleniyor.'),
  },
  reschedule_requested: {
    icon: CalendarClock,
    tone: 'warn',
    title: txk('Aday Yeni Zaman Önerdi'),
    text: txk(
      'Aday farklı bir görüşme zamanı önerdi. Onaylarsanız iletişim bilgileri açılır ve görüşme kesinleşir.',
    ),
  },
  candidate_accepted: {
    icon: Handshake,
    tone: 'warn',
    title: txk('Aday Seçiminizi Onayladı'),
    text: txk(
      'Aday görüşme saatini kabul etti. İletişim bilgilerini açmak ve görüşmeyi kesinleştirmek için onaylayın.',
    ),
  },
  interview_confirmed: AGREED,
  reschedule_accepted: AGREED,
  async_interview: { icon: Hourglass, tone: 'warn', title: txk('Asenkron Mülakat — Yanıt Bekleniyor') },
  interview_submitted: { ...AGREED, tone: 'accent' },
  offer_sent: {
    icon: FileText,
    tone: 'accent',
    title: txk('📄 Teklif gönderildi — Aday yanıtı bekleniyor.'),
  },
  IN_PROCESS: { icon: CircleCheck, tone: 'ok', title: txk('✅ Süreç Başlatıldı') },
  joined: { icon: Ship, tone: 'ok', title: txk('🚢 Gemiye Katıldı') },
  rejected: { icon: Ban, tone: 'danger', title: txk('Başvuru Reddedildi') },
  company_cancelled: { icon: Ban, tone: 'danger', title: txk('Süreç İptal Edildi') },
  rejected_by_candidate: { icon: Ban, tone: 'danger', title: txk('Aday Teklifi Kabul Etmedi') },
  timed_out: { icon: TimerOff, tone: 'plain', title: txk('Süresi doldu') },
  withdrawn_by_candidate: { icon: Undo2, tone: 'plain', title: txk('Aday başvurusunu geri çekti') },
};

export function processHeadOf(status: ApplicationStatus | undefined): ProcessHead {
  // The test for status keeps an absent one from being used as a key; it goes on to the chip,
  // which accepts undefined.
  const known = status && HEADS[status];
  if (known) return known;
  const { label, tone } = applicantStatusChip(status);
  // Of the chip's tones only 'ok' is carried over. Any other becomes plain with the inbox icon, so
  // a warning or danger heading needs an entry in HEADS.
  return tone === 'ok'
    ? { icon: CircleCheck, tone, title: label }
    : { icon: Inbox, tone: 'plain', title: label };
}
