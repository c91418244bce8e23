/*
 * Draws one job as a dark card that can be pressed anywhere. PressLayer carries the accessible
 * name and the click, and it has to stay the first child of the article, since the shrinking on
 * press looks at exactly that child. Gaps in the data fall back step by step: vesselType, then
 * vessel, then 'Gemi'; voyageRegion, then region, then 'Sefer'. The score is compared with
 * undefined and not tested for truth, so a score of 0 still shows as %0.
 */
import { ChevronRight, Ship } from 'lucide-react';
import { memo } from 'react';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { JobCard } from '@/services/career/answerCards';
import { formatSalary, hasFigure } from '@/utils/text/formatSalary';

/**
 * onJobPress gets the very object that came in as card. As the component is memoised, a parent
 * that passes a new function on each render makes the card draw again each time. The label joins
 * position and company, as in "Aşçı, Pruva"; without a company it is "Aşçı", with no comma left
 * over.
 */
type AiJobCardProps = { card: JobCard; onJobPress: (card: JobCard) => void };

/**
 * Shape and type size of the chips, without colours: each chip adds its own for border, ground and
 * text. The class names stay written out in full, because Tailwind finds them by reading the
 * source.
 */
const CHIP = 'flex min-h-7 items-center rounded-full border px-2 font-medium text-[11.5px]/4';

/** A job that the mentor proposes: dark in both schemes, so that it stands out from the words around it. */
export const AiJobCard = memo(({ card, onJobPress }: AiJobCardProps) => (
  <article className="relative isolate flex min-w-0 flex-col overflow-hidden rounded-[20px] border border-white/12 bg-[#0b0f17] p-4 text-white shadow-[0_12px_32px_-12px_rgba(15,23,42,.45)] transition-transform duration-[180ms] ease-settle has-[>:first-child:active]:scale-[.98] dark:shadow-none">
    <PressLayer
      marksInside
      aria-label={[tx(card.position), card.company].filter(Boolean).join(', ')}
      onClick={() => onJobPress(card)}
    />
    <span
      aria-hidden
      className="absolute -top-[18%] -right-[12%] -z-10 h-[85%] w-[68%] rounded-full bg-[radial-gradient(closest-side,rgba(37,99,235,.5),transparent)]"
    />
    <div className="flex items-center gap-3">
      <span className="grid size-11 shrink-0 place-items-center rounded-xl bg-white/10 text-sky-200">
        <Ship aria-hidden className="size-5.5" />
      </span>
      <div className="min-w-0 flex-1">
        <h3 className="truncate font-bold text-body/5.5">{tx(card.position)}</h3>
        <p className="truncate text-[13px]/5 text-slate-300">{card.company}</p>
      </div>
      {card.matchScore !== undefined && (
        <span className="grid shrink-0 justify-items-center rounded-xl border border-emerald-400/35 bg-emerald-400/15 px-2.5 py-1.5 text-emerald-300">
          <b className="font-extrabold text-[15px]/4.5 tabular-nums">%{card.matchScore}</b>
          <span className="font-bold text-[9px]/3 tracking-[.05em]">{tx('EŞLEŞME')}</span>
        </span>
      )}
    </div>
    <div className="mt-3 flex flex-wrap gap-1.5">
      <span className={`${CHIP} border-blue-400/30 bg-blue-500/18 text-blue-200`}>
        ⛵ {tx(card.vesselType || card.vessel || 'Gemi')}
      </span>
      <span className={`${CHIP} border-violet-400/30 bg-violet-500/18 text-violet-200`}>
        📍 {card.voyageRegion || card.region || tx('Sefer')}
      </span>
      {card.isEmergency && (
        <span className={`${CHIP} border-red-400/35 bg-red-500/20 text-red-200`}>{tx('🔴 ACİL')}</span>
      )}
    </div>
    <footer className="mt-auto pt-[13px]">
      <div className="flex items-center justify-between gap-3 border-white/12 border-t pt-3">
        <p className="min-w-0 truncate font-extrabold text-[20px]/6 tabular-nums tracking-[-.4px]">
          {formatSalary(card.salary, card.currency)}
          {hasFigure(card.salary) && (
            <span className="font-medium text-[13px] text-slate-300 tracking-normal"> {tx('/ay')}</span>
          )}
        </p>
        <span className="flex shrink-0 items-center gap-0.5 font-semibold text-[13.5px] text-sky-200">
          {tx('Detay')}
          <ChevronRight aria-hidden className="size-4" />
        </span>
      </div>
    </footer>
  </article>
));
