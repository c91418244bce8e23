import type { KeptReport, KeptReports, ReportChange, ReportFigures } from '@/utils/crew/hrReport';
import { db } from '../../shared/backend';

const INDICATORS: readonly { key: keyof ReportFigures; label: string; more: ReportChange['yorum'] }[] = [
  { key: 'toplamPersonel', label: 'Toplam personel', more: '' },
  { key: 'gemide', label: 'Gemide', more: 'iyi' },
  { key: 'izinde', label: 'İzinde', more: '' },
  { key: 'kritikPersonel', label: 'Kritik personel', more: 'kotu' },
  { key: 'toplamGemi', label: 'Gemi sayısı', more: '' },
  { key: 'acikIlan', label: 'Açık ilan', more: '' },
  { key: 'toplamBasvuru', label: 'Toplam başvuru', more: 'iyi' },
];
const OPPOSITE = { iyi: 'kotu', kotu: 'iyi', '': '' } as const;

/** What is kept of a report's figures. */
export const comparable = (figures: ReportFigures) =>
  Object.fromEntries(INDICATORS.map(({ key }) => [key, figures[key]])) as ReportFigures;

export const changesSince = (before: ReportFigures, now: ReportFigures): ReportChange[] =>
  INDICATORS.map(({ key, label, more }) => {
    const fark = now[key] - before[key];
    return {
      ...{ anahtar: key, etiket: label, eski: before[key], yeni: now[key], fark },
      yorum: fark > 0 ? more : fark < 0 ? OPPOSITE[more] : '',
    };
  });

/**
 * Keeps the new figures and gives those to compare them with: the last ones of an earlier month, so that a report made
 * twice tells the same changes. Only in a company's first month is it the report before.
 */
export async function replaceLatest(companyUid: string, latest: KeptReport): Promise<KeptReport | undefined> {
  const place = db.doc(`hrReports/${companyUid}`);
  return db.runTransaction(async (transaction) => {
    const kept = (await transaction.get(place)).data() as KeptReports | undefined;
    const earlier = kept && kept.latest.month < latest.month ? kept.latest : kept?.earlier;
    transaction.set(place, { latest, ...(earlier && { earlier }) } satisfies KeptReports);
    return earlier ?? kept?.latest;
  });
}
