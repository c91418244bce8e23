/*
 * Lists which figures moved since the previous report. Each row gives the old and the new value,
 * then an arrow with the size of the difference.
 */
import { tx } from '@/i18n/tx';
import type { ReportChange } from '@/utils/crew/hrReport';
import { ReportSection } from './ReportSection';

/**
 * The colour follows the verdict and not the arrow: a rise can be red. A verdict that is not in
 * this table gets the plain colour of the empty one.
 */
const VERDICTS: Record<ReportChange['yorum'], string> = {
  iyi: 'text-emerald-700 dark:text-emerald-500',
  kotu: 'text-red-600 dark:text-red-400',
  '': 'text-ink-sub',
};

type ChangesProps = { changes: readonly ReportChange[]; previousPeriod?: string };

export function Changes({ changes, previousPeriod }: ChangesProps) {
  // Without the zeros the arrow has just two cases: a fark of -3 becomes ▼ 3. When nothing is
  // left, a sentence takes the place of the rows.
  const rows = changes.filter(({ fark }) => fark !== 0);
  return (
    <ReportSection title={[tx('Önceki rapora göre'), previousPeriod].filter(Boolean).join(' · ')}>
      {rows.length === 0 && <p className="text-sm">{tx('Önceki rapora göre sayısal değişim yok.')}</p>}
      <ul className="divide-y divide-line text-sm">
        {rows.map(({ anahtar, etiket, eski, yeni, fark, yorum }) => (
          <li key={anahtar} className="flex items-baseline gap-4 py-2">
            <span className="min-w-0 flex-1">{tx(etiket)}</span>
            <span className="text-ink-sub tabular-nums">
              {eski} → {yeni}
            </span>
            <b className={`min-w-12 text-right tabular-nums ${VERDICTS[yorum] ?? VERDICTS['']}`}>
              {fark > 0 ? '▲' : '▼'} {Math.abs(fark)}
            </b>
          </li>
        ))}
      </ul>
    </ReportSection>
  );
}
