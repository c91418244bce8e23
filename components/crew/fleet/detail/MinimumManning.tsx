import { BadgeCheck } from 'lucide-react';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { manningOf } from '@/utils/crew/safeManning';

/** One berth for each required hand: an empty one is seen before its number is read. */
export const MinimumManning = ({ onBoard }: { onBoard: readonly CrewMember[] }) => (
  <Panel icon={BadgeCheck} title={tx('Asgari Donatım')}>
    <ul className="divide-y divide-line">
      {manningOf(onBoard).map(({ rank, required, present }) => (
        <li key={rank} className="flex min-h-12 cramped:flex-wrap items-center gap-x-3 py-1.5">
          <span className="min-w-0 flex-1 text-row cramped:basis-full">{tx(rank)}</span>
          <span aria-hidden className="flex gap-1">
            {Array.from({ length: required }, (_, berth) => (
              <i
                // biome-ignore lint/suspicious/noArrayIndexKey: berths that never move
                key={berth}
                className={`h-4 w-2 rounded-[3px] ${berth < present ? 'bg-emerald-500' : 'ring-[1.5px] ring-danger ring-inset'}`}
              />
            ))}
          </span>
          <span className="min-w-9 text-right font-bold text-sm tabular-nums">
            {present}
            <span className="font-medium text-ink-sub"> / {required}</span>
          </span>
          <span
            className={`min-w-18 rounded-md px-1 py-1 text-center font-bold text-[11px]/4 [word-spacing:2px] ${present < required ? 'bg-danger-soft text-danger' : 'bg-ok-soft text-ok'}`}
          >
            {present < required ? tx('{v1} EKSİK', { v1: required - present }) : tx('TAM')}
          </span>
        </li>
      ))}
    </ul>
  </Panel>
);
