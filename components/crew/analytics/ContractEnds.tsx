import { CalendarClock } from 'lucide-react';
import { CrewInitial } from '@/components/crew/register/CrewInitial';
import { Button } from '@/components/ui/Button';
import { Panel } from '@/components/ui/figures/Panel';
import { dateInFigures } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import type { Analysis, AnalysisProps } from './analyse';
import { placeOf } from './placeOf';

const SHOWN = 8;
const NEAR = 30;

export function ContractEnds({ analysis: { ends }, onOpen }: AnalysisProps) {
  const others = ends.length - SHOWN;
  return (
    <Panel icon={CalendarClock} title={tx('Yaklaşan Kontrat Bitişleri')} className="lg:col-span-2">
      <ul className="gap-x-10 *:mb-1 *:break-inside-avoid lg:columns-2">
        {ends.slice(0, SHOWN).map((end) => (
          <ContractEnd key={end.id} end={end} />
        ))}
      </ul>
      {others > 0 && (
        <Button
          size="sm"
          tone="quiet"
          className="mt-1 w-full text-accent-ink!"
          onClick={() => onOpen(tx('Tüm Yaklaşan Bitişler'), ends)}
        >
          {tx('+{v1} daha görüntüle', { v1: others })}
        </Button>
      )}
    </Panel>
  );
}

function ContractEnd({ end }: { end: Analysis['ends'][number] }) {
  const { name, daysLeft, endDate } = end;
  const isNear = daysLeft <= NEAR;
  return (
    <li
      className={`-mx-2 flex min-h-14 items-center gap-3 rounded-xl px-2 py-1.5 ${isNear ? 'bg-danger-soft' : ''}`}
    >
      <CrewInitial name={name} isCritical={isNear} className="size-9 text-sm" />
      <span className="min-w-0 flex-1">
        <b className="wrap-anywhere line-clamp-2 font-semibold text-row">{name}</b>
        <span className="line-clamp-2 text-[12.5px]/4.5 text-ink-sub">{placeOf(end)}</span>
      </span>
      <span className="shrink-0 text-right tabular-nums">
        <b className={`block font-bold text-sm ${isNear ? 'text-danger' : 'text-warn'}`}>
          {daysLeft <= 0 ? tx('BİTTİ') : tx('{daysLeft} gün', { daysLeft })}
        </b>
        <span className="block text-[12px]/4.5 text-ink-sub">{dateInFigures(endDate)}</span>
      </span>
    </li>
  );
}
