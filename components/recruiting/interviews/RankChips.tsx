import { useState } from 'react';
import { Chip } from '@/components/ui/Chip';
import { ScrollRow } from '@/components/ui/ScrollRow';
import { tx } from '@/i18n/tx';
import { RANKS } from '@/utils/ranks/ranks';

const LINES = 3;
/** In letters: what stands around the words counts too. */
const widthOf = (rank: string) => rank.length + 6;
const WIDTH = RANKS.reduce((sum, rank) => sum + widthOf(rank), 0) / LINES;

/** In their order, and all about as long. */
function rankLines(): string[][] {
  const lines: string[][] = Array.from({ length: LINES }, () => []);
  let before = 0;
  for (const rank of RANKS) {
    lines[Math.floor(before / WIDTH)]!.push(rank);
    before += widthOf(rank);
  }
  return lines;
}
const RANK_LINES = rankLines();

const bringIntoView = (chip: HTMLElement | null) =>
  chip?.scrollIntoView({ behavior: 'instant', block: 'nearest', inline: 'center' });

type RankChipsProps = { value: string; onChange: (rank: string) => void };

/** All ranks at a glance, in lines that run off the edge: they take no more room than ten. */
export function RankChips({ value, onChange }: RankChipsProps) {
  const [first] = useState(value);
  return (
    <ScrollRow label={tx('Pozisyon *')} className="flex-col gap-2">
      {RANK_LINES.map((ranks) => (
        <div key={ranks[0]} className="flex gap-2">
          {ranks.map((rank) => (
            <Chip
              key={rank}
              ref={rank === first ? bringIntoView : undefined}
              size="sm"
              tone="accent"
              selected={rank === value}
              onClick={() => onChange(rank)}
            >
              {tx(rank)}
            </Chip>
          ))}
        </div>
      ))}
    </ScrollRow>
  );
}
