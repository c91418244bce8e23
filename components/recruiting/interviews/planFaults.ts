/*
 * Turns the shortcomings of an interview plan into faults a form can show: a text for the box, the
 * fields to mark and at times a short note beside them. dateFault judges the dates alone, while
 * requestFaults puts it among the checks for a whole request.
 */
import type { Fault } from '@/components/core/useForm';
import { tx } from '@/i18n/tx';
import type { InterviewPlan } from '@/services/applications/interviewPlan';
import { doubtfulDates } from '@/utils/dates/interviewDate';

type PlanFault = Fault<InterviewPlan>;

/** Who has no account gets neither a request nor questions. */
export const nobodyToAsk = () => ({
  box: tx('Bu adayın mevcut bir başvurusu bulunamadı. İşlem iptal edildi.'),
  fields: [],
});

/** Dates that nobody can keep. */
export function dateFault({ dates }: InterviewPlan): PlanFault | undefined {
  // The places are indexes into dates. Places [0, 2] list the first and third date in the message,
  // one per line, and mark dates.0 and dates.2.
  const found = doubtfulDates(dates);
  if (!found) return undefined;
  const named = { v1: found.places.map((at) => dates[at]).join('\n') };
  const fields = found.places.map((at) => `dates.${at}` as const);
  return found.reason === 'past'
    ? {
        box: tx('Görüşme tarihi bugünden ileride olmalıdır:\n{v1}', named),
        fields,
        note: tx('Görüşme tarihi bugünden ileride olmalı.'),
      }
    : {
        box: tx(
          'Geçersiz tarih formatı:\n{v1}\n\nKabul edilen format: GG.AA.YYYY SS:DD\nÖrnek: 15.06.2026 14:00',
          named,
        ),
        fields,
        note: tx('Biçim: GG.AA.YYYY SS:DD'),
      };
}

/** In the order in which they are told. */
export function requestFaults(plan: InterviewPlan): PlanFault[] {
  // One filled date is enough here; if there is none, the first field is marked. Checks that pass
  // leave false or undefined, which the filter drops, so an empty array means no fault.
  const { dates, location, reviewer } = plan;
  const hasDate = dates.some((date) => date.trim());
  return [
    !hasDate && { box: tx('Lütfen en az bir görüşme tarihi girin.'), fields: ['dates.0' as const] },
    dateFault(plan),
    !location.trim() && {
      box: tx('Lütfen görüşme linki veya koordinat/adres girin.'),
      fields: ['location' as const],
    },
    !reviewer.trim() && {
      box: tx('Lütfen görüşmeye katılacak yetkili(leri) belirtin.'),
      fields: ['reviewer' as const],
    },
  ].filter((fault) => fault !== undefined && fault !== false);
}
