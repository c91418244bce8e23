/*
 * Shows the assistant's analysis of the fleet: figures, highlights and recommendations. The table
 * of figures drives the grid, and pressing a figure opens a dashboard window for its kind. The
 * figures shown are those of the answer, while the window gets just a title and a kind, not the
 * number.
 */
import { Anchor } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Pressable } from '@/components/ui/Pressable';
import { tx, txk } from '@/i18n/tx';
import { type FigureKind, useDashboard } from '../dashboard/dashboard';
import { Advice, MarkedLines } from './Advice';
import { CardFrame } from './CardFrame';
import type { CardProps } from './cardProps';

/**
 * `stat` names the number in the answer and `kind` the window to open; they differ in places, as
 * with "onLeave" and "onleave". `as const satisfies` checks the entries and still keeps the
 * literal names, from which the type of `stats` is built. The order here is the order on screen.
 */
const FIGURES = [
  { stat: 'totalShips', label: txk('Gemi‖sayı'), kind: 'ships' },
  { stat: 'totalCrew', label: txk('Personel'), kind: 'crew' },
  { stat: 'onboard', label: txk('Gemide'), kind: 'onboard' },
  { stat: 'onLeave', label: txk('İzinde'), kind: 'onleave' },
  { stat: 'critical', label: txk('Kritik'), kind: 'critical' },
  { stat: 'activeJobs', label: txk('İlan‖sayı'), kind: 'jobs' },
] as const satisfies readonly { stat: string; label: string; kind: FigureKind }[];

type Analysis = {
  /**
   * The keys follow from the table above, so a figure added there is accepted here without another
   * edit.
   */
  stats?: Partial<Record<(typeof FIGURES)[number]['stat'], number>>;
  highlights?: readonly string[];
  recommendations?: readonly string[];
};

export function FleetAnalysisCard({ data }: CardProps) {
  const { openWindow } = useDashboard();
  // `totalShips` decides on the whole grid: without it no figure appears, even if others came,
  // while 0 does show it. Once the grid stands, another missing number reads "-". The critical
  // figure turns red when it is neither missing nor 0.
  const { stats = {}, highlights, recommendations } = data as Analysis;
  return (
    <CardFrame
      wide
      icon={Anchor}
      title={tx('Filo Analizi')}
      tone="navy"
      footer={
        <Button tone="accent" href="/(company)/fleet">
          {tx('⚓ Filoya Git')}
        </Button>
      }
    >
      {stats.totalShips !== undefined && (
        <div className="mb-4 grid grid-cols-3 gap-2 sm:grid-cols-6">
          {FIGURES.map(({ stat, label, kind }) => (
            <Pressable
              key={stat}
              onClick={() => openWindow({ name: 'figure', title: tx(label), kind })}
              className="press min-w-0 rounded-xl bg-surface-hover px-1 py-2.5 text-center hover:bg-surface-selected"
            >
              <b
                className={`block font-extrabold text-h4 tabular-nums ${kind === 'critical' && stats.critical ? 'text-danger' : ''}`}
              >
                {stats[stat] ?? '-'}
              </b>
              <span className="block truncate text-[12px]/4 text-ink-sub">
                {tx(label, { n: stats[stat] })}
              </span>
            </Pressable>
          ))}
        </div>
      )}
      <MarkedLines mark="•" lines={highlights} className="space-y-1.5 [&_b]:text-accent-ink" />
      <Advice title={tx('Öneriler')} mark="→" tone="amber" lines={recommendations} />
    </CardFrame>
  );
}
