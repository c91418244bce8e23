import { FileDown, Pencil, SearchX, Trash2 } from 'lucide-react';
import { useMemo, useState } from 'react';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { showNotice } from '@/components/ui/notices';
import { Person } from '@/components/ui/Person';
import type { Column } from '@/components/ui/table/columns';
import { Table } from '@/components/ui/table/Table';
import { crewOf, type Sailor, stateOf } from './crewSample';
import { Sample } from './Sample';

const COLUMNS: Column<Sailor>[] = [
  {
    title: 'Personel',
    cell: (row) => <Person name={row.name} photoURL={row.photo} subtitle={row.rank} />,
    sortBy: (row) => row.name,
  },
  { title: 'Gemi', cell: (row) => row.ship || 'Atanmamış', sortBy: (row) => row.ship },
  { title: 'Kalan Gün', cell: (row) => row.days, figures: true, sortBy: (row) => row.days, width: '120px' },
  {
    title: 'Durum',
    cell: (row) => {
      const { text, tone } = stateOf(row);
      return (
        <Badge tone={tone} dot>
          {text}
        </Badge>
      );
    },
    width: '140px',
  },
];

const SIZES = [
  { value: '5', label: '5 kişi' },
  { value: '2000', label: '2.000' },
  { value: '0', label: 'Boş' },
  { value: 'loading', label: 'Yükleniyor' },
] as const;

/** A table with everything that it can do. */
export function KitTables() {
  const [size, setSize] = useState<(typeof SIZES)[number]['value']>('5');
  const [chosen, choose] = useState<ReadonlySet<string>>(new Set(['1']));
  const crew = useMemo(() => crewOf(Number(size) || 0), [size]);
  return (
    <Sample title="Tablo" note="sıralama, seçim, satır menüsü" className="space-y-3">
      <div className="flex flex-wrap items-center gap-3">
        <ModeSwitch label="Satırlar" size="sm" items={SIZES} value={size} onChange={setSize} />
        <span className="text-ink-sub text-sm">{chosen.size} seçildi</span>
      </div>
      <Table
        label="Personel"
        columns={COLUMNS}
        rows={crew}
        rowKey={(row) => row.id}
        rowName={(row) => row.name}
        onOpen={(row) => showNotice(row.name)}
        chosen={chosen}
        onChoose={choose}
        actions={(row) => [
          { label: 'Düzenle', icon: Pencil, onSelect: () => showNotice(`${row.name}: düzenle`) },
          { label: 'Belgeleri indir', icon: FileDown, onSelect: () => showNotice(`${row.name}: belgeler`) },
          { label: 'Sil', icon: Trash2, danger: true, apart: true, onSelect: () => showNotice('Silindi') },
        ]}
        loading={size === 'loading'}
        empty={
          <EmptyState
            icon={SearchX}
            title="Personel bulunamadı"
            description="Filtreleri değiştirin veya yeni personel ekleyin."
          />
        }
      />
    </Sample>
  );
}
