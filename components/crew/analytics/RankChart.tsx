/*
 * Draws a bar for each rank category with its count and share of the crew, and opens its members
 * at a press. The counts come ready from the analysis; the people are filtered out of the crew
 * only when a bar is pressed.
 */
import { ChartBarBig } from 'lucide-react';
import { BarRow } from '@/components/ui/figures/BarRow';
import { Panel } from '@/components/ui/figures/Panel';
import { BAGLAM, tx } from '@/i18n/tx';
import { RANK_CATEGORY_COLORS, rankCategory } from '@/utils/crew/rankCategory';
import type { AnalysisProps } from './analyse';

export const RankChart = ({ analysis: { crew, ranks }, onOpen }: AnalysisProps) => (
  <Panel icon={ChartBarBig} title={tx('Rütbe Dağılımı')}>
    {ranks.map(([category, count]) => {
      const label = tx(`${category}${BAGLAM}kategori`);
      // Measured against the whole crew: 5 of 20 gives 25. Each share is rounded on its own, so
      // they need not add up to 100; three equal categories show 33 each.
      const share = Math.round((100 * count) / crew.length);
      return (
        <BarRow
          key={category}
          label={label}
          percent={share}
          color={RANK_CATEGORY_COLORS[category]}
          figure={
            <>
              <b className="font-bold">{count}</b>{' '}
              <span className="text-ink-sub">({tx('%{n}', { n: share })})</span>
            </>
          }
          onClick={() =>
            onOpen(
              tx('{rank} Rütbesi', { rank: label }),
              crew.filter(({ rank }) => rankCategory(rank) === category),
            )
          }
        />
      );
    })}
  </Panel>
);
