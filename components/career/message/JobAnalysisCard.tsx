/*
 * Draws the report on one job: score, verdict, strong points, gaps and advice. The verdict is
 * looked up once, and the colour found runs through border, shadow, score ring, badge and dividing
 * line. Parts without content are left out, except the score, which shows 0 when it is missing.
 */
import { memo } from 'react';
import { FormattedText } from '@/components/conversation/markdown/FormattedText';
import { tx } from '@/i18n/tx';
import type { JobAnalysis } from '@/services/career/answerCards';

/**
 * The keys are matched letter for letter against the verdict in the data, which is also shown as
 * it stands, without tx. 'Uygun' in small letters would not be found.
 */
const VERDICT_COLORS: Readonly<Record<string, string | undefined>> = {
  UYGUN: '#22c55e',
  'KISMEN UYGUN': '#f59e0b',
};
/**
 * Also the colour for an unknown or missing verdict. When it is missing, the card is red but has
 * no badge.
 */
const UNSUITABLE = '#ef4444';

/** How well the seafarer fits one job. The verdict colours the whole card. */
export const JobAnalysisCard = memo(({ analysis }: { analysis: JobAnalysis }) => {
  // The defaults stand in for undefined only. strengths and gaps have none and must be arrays, as
  // Points reads their length.
  const { verdict = '', overallScore = 0, strengths, gaps, suggestion } = analysis;
  const color = VERDICT_COLORS[verdict] ?? UNSUITABLE;
  // Two more hex digits add the opacity: 14 is 20 of 255, about 8%; 30 is about 19% and 50 about
  // 31%. This works only while the colours above are written as # and six digits; a name or rgb()
  // would give invalid CSS.
  const tinted = { color, backgroundColor: `${color}14` };
  return (
    <article
      className="max-w-[560px] rounded-[22px] border bg-[#0b0f17] p-4 text-white"
      style={{ borderColor: `${color}30`, boxShadow: `0 14px 44px -18px ${color}` }}
    >
      <header className="flex items-center justify-between gap-3">
        <div className="min-w-0">
          <p className="font-bold text-[11px]/4 text-slate-300 uppercase tracking-[.08em]">
            {tx('İlan Analizi')}
          </p>
          <h3 className="mt-0.5 font-extrabold text-[20px]/6.5 tracking-[-.3px]">{tx('Uygunluk Raporu')}</h3>
        </div>
        <p
          className="grid size-14 shrink-0 place-content-center justify-items-center rounded-full border-2"
          style={{ ...tinted, borderColor: color }}
        >
          <b className="font-extrabold text-[18px]/5 tabular-nums">{overallScore}</b>
          <span className="font-semibold text-[9px]/3">/ 100</span>
        </p>
      </header>
      {verdict && (
        <p
          className="mt-3 inline-flex min-h-7 items-center rounded-full border px-3 font-bold text-[12px]/4 tracking-[.04em]"
          style={{ ...tinted, borderColor: `${color}50` }}
        >
          {verdict}
        </p>
      )}
      <i
        className="my-4 block h-px"
        style={{ background: `linear-gradient(90deg, transparent, ${color}, transparent)` }}
      />
      <div className="grid gap-4 sm:auto-cols-fr sm:grid-flow-col">
        <Points
          title={tx('✓ GÜÇLÜ YÖNLER')}
          items={strengths}
          className="text-emerald-400 [--dot:var(--color-emerald-400)]"
        />
        <Points
          title={tx('✗ EKSİKLER')}
          items={gaps}
          className="text-orange-400 [--dot:var(--color-orange-400)]"
        />
      </div>
      {suggestion && (
        <FormattedText
          text={`💡 ${suggestion}`}
          className="mt-4 rounded-xl bg-blue-500/18 px-3.5 py-3 text-[13.5px]/5 text-blue-100"
        />
      )}
    </article>
  );
});

/**
 * className does two jobs: it colours the title and sets --dot, from which the bullets take their
 * colour.
 */
type PointsProps = { title: string; items: readonly string[]; className: string };

/**
 * An empty list takes its title with it. With gaps of ["Vize"] and no strengths, only one section
 * is rendered, and the grid gives it the full width.
 */
const Points = ({ title, items, className }: PointsProps) =>
  items.length > 0 && (
    <section className={className}>
      <h4 className="font-bold text-[11px]/4 tracking-[.06em]">{title}</h4>
      <ul className="mt-2 space-y-1.5">
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two points may read alike, and the last is being written
          <li key={index} className="flex gap-2.5 text-[13.5px]/5 text-slate-100">
            <i aria-hidden className="mt-[7px] size-1.5 shrink-0 rounded-full bg-(--dot)" />
            <span className="wrap-break-word min-w-0">{item}</span>
          </li>
        ))}
      </ul>
    </section>
  );
