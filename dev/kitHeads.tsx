/*
 * Shows a page header at three widths, then a filter bar over a sample crew. The rank and ship
 * choices are derived from the same crew that Filters counts, so a choice cannot name a rank or
 * ship that nobody has. Filters owns the state of every control and hands each one its value and
 * setter, and the count under the bar follows from the chosen rank and ship.
 */
import { Bell, UserPlus } from 'lucide-react';
import { useMemo, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Count } from '@/components/ui/Count';
import { IconButton } from '@/components/ui/IconButton';
import { ChipChoice } from '@/components/ui/lists/ChipChoice';
import { FilterBar } from '@/components/ui/lists/FilterBar';
import { PageHeader } from '@/components/ui/PageHeader';
import { crewOf } from './crewSample';
import { Sample } from './Sample';

/**
 * The text under the filter bar spells out 40 as the total, so this size and that text have to
 * change together.
 */
const CREW = crewOf(40);
/**
 * The empty value stands for no restriction: the filter in Filters tests !rank and !ship before
 * comparing.
 */
const ALL = { value: '', label: 'Tümü' };
/**
 * The Set drops repeats and keeps the order of first appearance; filter(Boolean) drops empty
 * strings, which would otherwise share their value with ALL. So ['A', 'B', 'A', ''] gives the
 * entries ALL, A and B.
 */
const choicesOf = (values: readonly string[]) => [
  ALL,
  ...[...new Set(values)].filter(Boolean).map((value) => ({ value, label: value })),
];
const RANKS = choicesOf(CREW.map(({ rank }) => rank));
const SHIPS = choicesOf(CREW.map(({ ship }) => ship));
/**
 * Widths meant for the header itself. The frame adds 26 px when it sets maxWidth: 12 px of padding
 * and 1 px of border on both sides, so 1216 becomes 1242.
 */
const WIDTHS = [1216, 760, 560];

/** The head of a page and the bar above its list. */
export const KitHeads = () => (
  <div className="space-y-8">
    <Sample title="Sayfa başlığı" className="space-y-4">
      {WIDTHS.map((width) => (
        <div
          key={width}
          className="rounded-2xl border border-line border-dashed p-3"
          style={{ maxWidth: width + 26 }}
        >
          <PageHeader
            title="Personel Listesi"
            subtitle="Personel yönetimi ve takip"
            actions={
              <>
                <IconButton icon={Bell} label="Bildirimler, 4 yeni" tone="plain">
                  <Count value={4} corner />
                </IconButton>
                <Button tone="accent" icon={UserPlus} aria-label="Personel Ekle" className="max-md:px-3.5">
                  <span className="max-md:hidden">Personel Ekle</span>
                </Button>
              </>
            }
          />
        </div>
      ))}
    </Sample>
    <Filters />
  </div>
);

function Filters() {
  const [text, setText] = useState('');
  const [isOpen, setOpen] = useState(true);
  const [rank, setRank] = useState('');
  // Starts on a ship, so the count on the filter button begins at 1 while rank is still empty.
  const [ship, setShip] = useState('M/V Mavi Ufuk');
  const [state, setState] = useState('all');
  // Both conditions must hold, and an empty one lets everybody through. Text and state are not
  // read here, which is why they are not among the dependencies.
  const found = useMemo(
    () => CREW.filter((one) => (!rank || one.rank === rank) && (!ship || one.ship === ship)).length,
    [rank, ship],
  );
  return (
    <Sample title="Arama ve filtre" className="">
      <FilterBar
        tone="accent"
        text={text}
        onText={setText}
        placeholder="İsim, rütbe veya gemi ile ara..."
        filters={{
          label: 'Filtreler',
          count: [rank, ship].filter(Boolean).length,
          isOpen,
          // Closing takes the card with both choices out of the tree, but rank and ship live in
          // Filters, so the filter stays in force and reopening shows the same choices.
          onClick: () => setOpen(!isOpen),
        }}
      >
        {isOpen && (
          <Card size="sm" className="grid gap-5 lg:grid-cols-2 lg:gap-x-8">
            <ChipChoice
              inPanel
              tone="accent"
              label="Rütbeye Göre Filtrele"
              options={RANKS}
              value={rank}
              onChange={setRank}
            />
            <ChipChoice
              inPanel
              tone="accent"
              label="Gemiye Göre Filtrele"
              options={SHIPS}
              value={ship}
              onChange={setShip}
            />
          </Card>
        )}
        <ChipChoice
          label="Durum"
          tone="accent"
          options={[
            { value: 'all', label: 'Tümü' },
            { value: 'active', label: '🟢 Aktif' },
            { value: 'closed', label: '⚫ Kapalı' },
            { value: 'new', label: '🔔 Yeni Başvurular', count: 2 },
          ]}
          value={state}
          onChange={setState}
        />
      </FilterBar>
      <p className="mt-4 text-ink-sub text-sm">{found} / 40 personel gösteriliyor</p>
    </Sample>
  );
}
