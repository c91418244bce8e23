/*
 * Lays out the written parts of a report: summary, highlights, risks, advice and the focus of the
 * next period. Each part has its own section, which appears only when there is something in it, so
 * a report may lack any of them. Risks and advice go through a card of their own, which copes with
 * missing fields.
 */
import { TriangleAlert } from 'lucide-react';
import { tx } from '@/i18n/tx';
import type { HRReport, ReportAdvice, ReportRisk } from '@/utils/crew/hrReport';
import { ReportSection } from './ReportSection';

/**
 * Also turns away a value that is no array, on which map would fail. The result is a plain boolean
 * that does not narrow the type, hence the exclamation marks after it. The comma in <Entry,> keeps
 * the type parameter from being read as a JSX tag.
 */
const filled = <Entry,>(list: readonly Entry[] | undefined) => Array.isArray(list) && list.length > 0;

/** What a model wrote; without one there is nothing here. */
export function Narrative({ report }: { report: HRReport }) {
  const { executiveSummary, highlights, riskAssessment, recommendations, nextPeriodFocus } = report;
  return (
    <>
      {executiveSummary && (
        <ReportSection title={tx('Yönetici özeti')}>
          <p className="whitespace-pre-line text-sm">{executiveSummary}</p>
        </ReportSection>
      )}
      {filled(highlights) && (
        <ReportSection title={tx('Öne çıkanlar')}>
          <ul className="space-y-1.5 text-sm">
            {highlights!.map((text) => (
              <li key={text} className="flex gap-2">
                <span aria-hidden className="text-accent-ink">
                  •
                </span>
                {text}
              </li>
            ))}
          </ul>
        </ReportSection>
      )}
      {filled(riskAssessment) && (
        <ReportSection title={tx('Riskler')}>
          <ul className="space-y-2">
            {riskAssessment!.map((risk) => (
              <RiskCard key={risk.risk} {...risk} />
            ))}
          </ul>
        </ReportSection>
      )}
      {filled(recommendations) && (
        <ReportSection title={tx('Öneriler')}>
          <ul className="space-y-2">
            {recommendations!.map((advice) => (
              <AdviceCard key={advice.recommendation} {...advice} />
            ))}
          </ul>
        </ReportSection>
      )}
      {nextPeriodFocus && (
        <ReportSection title={tx('Sonraki dönem odağı')}>
          <p className="rounded-xl border border-line p-3.5 text-sm">{nextPeriodFocus}</p>
        </ReportSection>
      )}
    </>
  );
}

/**
 * The keys are in capitals because RiskCard looks them up that way. LOW must stay: it is also the
 * look for everything unknown.
 */
const SEVERITIES = {
  HIGH: { card: 'border-danger-line bg-danger-soft', icon: 'text-red-500' },
  MEDIUM: { card: 'border-warn-line bg-warn-soft', icon: 'text-amber-500' },
  LOW: { card: 'border-line bg-surface-hover', icon: 'text-slate-400' },
};

function RiskCard({ severity, risk, affected, mitigation }: Partial<ReportRisk>) {
  // String keeps a severity that is no text from failing at toUpperCase. That method ignores the
  // reader's language, so medium becomes MEDIUM on a Turkish system too, without a dotted İ.
  const level = String(severity ?? '').toUpperCase();
  // A missing severity has become an empty text, which is no key, and so ends at LOW like any
  // unknown word.
  const { card, icon } = SEVERITIES[level as keyof typeof SEVERITIES] ?? SEVERITIES.LOW;
  return (
    <li className={`flex gap-3 rounded-xl border p-3.5 text-sm ${card}`}>
      <TriangleAlert aria-hidden className={`mt-px size-4.5 shrink-0 ${icon}`} />
      <div className="min-w-0 flex-1 space-y-1">
        <b className="block font-bold">{risk}</b>
        {affected && <p className="text-ink-sub">{tx('Etkilenen: {affected}', { affected })}</p>}
        {mitigation && <p>{mitigation}</p>}
      </div>
    </li>
  );
}

/**
 * Timeline and priority share one line; filtering first means that a single one stands without the
 * dot between them.
 */
const AdviceCard = ({ area, recommendation, priority, timeline }: Partial<ReportAdvice>) => (
  <li className="rounded-xl bg-blue-50 p-3.5 text-sm dark:bg-blue-500/15">
    <div className="mb-1 flex flex-wrap justify-between gap-x-4 text-blue-700 text-caption dark:text-blue-300">
      <b className="font-bold">{area}</b>
      <span>{[timeline, priority].filter(Boolean).join(' · ')}</span>
    </div>
    {recommendation}
  </li>
);
