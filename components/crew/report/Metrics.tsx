/*
 * Shows the measured figures of a report as a grid of numbers, with the distribution of ranks
 * below it. The figures may be incomplete: a missing number counts as 0, and without any ranks
 * that whole part is left out.
 */
import { tx } from '@/i18n/tx';
import type { ReportMetrics } from '@/utils/crew/hrReport';
import { ReportSection } from './ReportSection';

/**
 * The list is cut and not sorted here: of eight ranks the first six appear, in the order they came
 * in.
 */
const MOST_RANKS = 6;

export function Metrics({ metrics }: { metrics: Partial<ReportMetrics> }) {
  const { rutbeDagilimi, rutbeKapsami } = metrics;
  // The sign is part of the translated text, so that a language can place it: 12 gives %12 in the
  // Turkish pattern.
  const share = (percent: number | undefined) => tx('%{n}', { n: percent ?? 0 });
  // Pairs of label and value. The label is also the React key, so no two may be the same. The
  // critical cell is a composed text, such as 3 (%12), and therefore fills in its own zeros; the
  // others get theirs where they are drawn.
  const cells = [
    [tx('Personel'), metrics.toplamPersonel],
    [tx('Gemide'), metrics.gemide],
    [tx('İzinde'), metrics.izinde],
    [tx('Kritik'), `${metrics.kritikPersonel ?? 0} (${share(metrics.kritikOran)})`],
    [tx('Gemi‖sayı', { n: metrics.toplamGemi }), metrics.toplamGemi],
    [tx('Açık ilan‖sayı', { n: metrics.acikIlan }), metrics.acikIlan],
    [tx('Başvuru‖sayı', { n: metrics.toplamBasvuru }), metrics.toplamBasvuru],
  ] as const;
  return (
    <ReportSection title={tx('Ölçümler')}>
      <div className="rounded-2xl border border-line p-4">
        <dl className="grid grid-cols-3 gap-x-3 gap-y-4 cramped:grid-cols-1 md:grid-cols-4">
          {cells.map(([label, value]) => (
            <div key={label} className="flex min-w-0 flex-col-reverse">
              <dt className="text-caption text-ink-sub">{label}</dt>
              <dd className="font-extrabold text-h4 tabular-nums">{value ?? 0}</dd>
            </div>
          ))}
        </dl>
        {Array.isArray(rutbeDagilimi) && rutbeDagilimi.length > 0 && (
          <div className="mt-4 border-line border-t pt-3">
            <h4 className="font-semibold text-caption text-ink-sub">
              {tx('Rütbe dağılımı')}
              {rutbeKapsami && rutbeKapsami !== 'tam' && <span className="text-warn"> · {rutbeKapsami}</span>}
            </h4>
            <ul className="mt-1.5 space-y-1 text-sm">
              {rutbeDagilimi.slice(0, MOST_RANKS).map(({ rutbe, adet, yuzde }) => (
                <li key={rutbe} className="flex justify-between gap-4">
                  <span className="truncate">{tx(rutbe)}</span>
                  <span className="shrink-0 tabular-nums">
                    <b className="font-semibold">{adet}</b>{' '}
                    <span className="inline-block min-w-10 text-right text-ink-sub">{share(yuzde)}</span>
                  </span>
                </li>
              ))}
            </ul>
          </div>
        )}
      </div>
    </ReportSection>
  );
}
