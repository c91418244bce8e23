/*
 * Draws a bar for each ship with the number of crew aboard, and opens those people at a press.
 */
import { Ship } from 'lucide-react';
import { BarRow } from '@/components/ui/figures/BarRow';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { AnalysisProps } from './analyse';

export function ShipChart({ analysis: { crew, ships }, onOpen }: AnalysisProps) {
  // The first ship sets the full width, which relies on `ships` starting with the largest: 12, 9
  // and 3 give 100, 75 and 25. The fallback 0 is not divided by, since without ships there are no
  // rows.
  const most = ships[0]?.[1] ?? 0;
  return (
    <Panel icon={Ship} title={tx('Gemi Başına Personel')}>
      {ships.map(([name, count]) => (
        <BarRow
          key={name}
          label={name}
          percent={Math.round((100 * count) / most)}
          color="#3b82f6"
          figure={<b className="font-bold">{count}</b>}
          onClick={() =>
            onOpen(
              name,
              crew.filter(({ vessel }) => vessel === name),
            )
          }
        />
      ))}
    </Panel>
  );
}
