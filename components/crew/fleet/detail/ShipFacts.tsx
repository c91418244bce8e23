import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { Ship } from '@/services/ships/ship';
import { SHIP_FACTS } from './shipFacts';

/** Label over value in two columns: 33 facts, half the height of a list. */
export const ShipFacts = ({ ship }: { ship: Ship }) => (
  <div className="@container min-w-0 space-y-4 lg:space-y-5 xl:col-start-1 xl:row-start-1">
    {SHIP_FACTS.map(({ title, icon, facts }) => (
      <Panel key={title} icon={icon} title={tx(title)}>
        <dl className="grid cramped:grid-cols-1 grid-cols-2 gap-x-5 gap-y-3.5 @min-[560px]:grid-cols-3">
          {facts.map(([label, read]) => (
            <div key={label} className={`min-w-0 ${label === 'Address' ? 'col-span-full' : ''}`}>
              <dt className="text-[12.5px]/4.5 text-ink-sub">{tx(label)}</dt>
              <dd className="wrap-break-word mt-0.5 font-semibold text-sm tabular-nums">
                {read(ship) || '-'}
              </dd>
            </div>
          ))}
        </dl>
      </Panel>
    ))}
  </div>
);
