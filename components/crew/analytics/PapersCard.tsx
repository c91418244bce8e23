/*
 * Sums up the state of the crew's papers in three groups, once as a strip of shares and once as
 * tiles with counts. Both are drawn from the same table, whose names are the keys into the
 * analysed papers. Pressing a tile hands that group's title and people to the screen, which opens
 * the list.
 */
import { CircleCheck, Clock, FileText, TriangleAlert } from 'lucide-react';
import { Panel } from '@/components/ui/figures/Panel';
import { Pressable } from '@/components/ui/Pressable';
import { tx, txk } from '@/i18n/tx';
import type { AnalysisProps } from './analyse';

/**
 * The order here is the order of the segments and of the tiles. `label` stands on the tile while
 * `list` is the title of the opened list; both are put through `tx` only on rendering. `as const`
 * keeps the names literal, so the compiler can check them as keys of `papers`.
 */
const GROUPS = [
  {
    name: 'ok',
    label: txk('Sorunsuz'),
    list: txk('Belgesi Sorunsuz Personel'),
    icon: CircleCheck,
    bar: 'bg-emerald-500',
    look: 'bg-ok-soft text-ok',
  },
  {
    name: 'warning',
    label: txk('90g Uyarı'),
    list: txk('Belge Uyarısı Olan Personel'),
    icon: Clock,
    bar: 'bg-amber-500',
    look: 'bg-warn-soft text-warn',
  },
  {
    name: 'expired',
    label: txk('Süresi Dolmuş'),
    list: txk('Belgesi Süresi Dolmuş Personel'),
    icon: TriangleAlert,
    bar: 'bg-red-500',
    look: 'bg-danger-soft text-danger',
  },
] as const;

/** The strip shows the shares, the tiles open the people. */
export const PapersCard = ({ analysis: { crew, papers }, onOpen }: AnalysisProps) => (
  <Panel icon={FileText} title={tx('Belge Durumu Özeti')}>
    {crew.length > 0 && (
      <div aria-hidden className="mb-3 flex h-3 gap-0.5 overflow-hidden rounded-full">
        {GROUPS.filter(({ name }) => papers[name].length > 0).map(({ name, bar }) => (
          <i key={name} className={`min-w-2 ${bar}`} style={{ flexGrow: papers[name].length }} />
        ))}
      </div>
    )}
    <div className="grid grid-cols-3 gap-2 cramped:grid-cols-1 lg:gap-3">
      {GROUPS.map(({ name, label, list, icon: Glyph, look }) => {
        // An empty group keeps its tile, showing 0 and disabled, but gets no segment in the strip,
        // where the minimum width would make even a zero share visible. Groups of 6, 3 and 1
        // people share the strip roughly 6:3:1.
        const people = papers[name];
        const isEmpty = people.length === 0;
        return (
          <Pressable
            key={name}
            disabled={isEmpty}
            onClick={() => onOpen(tx(list), people)}
            className={`min-w-0 rounded-xl p-3 text-left lg:p-4 ${isEmpty ? '' : 'press'} ${look}`}
          >
            <Glyph aria-hidden className="size-5" />
            <b className="mt-2 block font-extrabold text-h2 tabular-nums">{people.length}</b>
            <span className="block font-semibold text-caption">{tx(label)}</span>
          </Pressable>
        );
      })}
    </div>
  </Panel>
);
