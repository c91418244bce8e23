/*
 * Shows what lists and pages display while loading, after a failure and when empty. The top panel
 * is interactive: a switch picks the state, and a retry passes through loading to the filled list.
 * The samples below are fixed empty states, some with a drawing and some with an icon, with or
 * without an action.
 */
import { Inbox, SearchX, TriangleAlert } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { BoatDrawing } from '@/components/ui/drawings/BoatDrawing';
import { CrewDrawing } from '@/components/ui/drawings/CrewDrawing';
import { ExamDrawing } from '@/components/ui/drawings/ExamDrawing';
import { ShipDrawing } from '@/components/ui/drawings/ShipDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { ListRow } from '@/components/ui/ListRow';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { crewOf } from './crewSample';
import { Sample } from './Sample';

/**
 * The title is also the React key, so titles must differ. The list of empty states gives a button
 * only to the title that starts with 'Yolculuk', so rewording that entry can make the button
 * vanish.
 */
const DRAWINGS: [title: string, drawing: ReactNode][] = [
  ['Henüz personel eklenmedi', <CrewDrawing key="crew" />],
  ['Henüz gemi eklenmedi', <ShipDrawing key="ship" />],
  ['Sınav yok', <ExamDrawing key="exam" />],
  ['Yolculuk başlamadı', <BoatDrawing key="boat" />],
];

/** What lists and pages show when they have nothing, or not yet. */
export const KitStates = () => (
  <div className="space-y-8">
    <Loading />
    <Sample title="Boş haller" className="grid gap-5 md:grid-cols-2 lg:grid-cols-4">
      {DRAWINGS.map(([title, drawing]) => (
        <EmptyState
          key={title}
          drawing={drawing}
          title={title}
          description="Ne eksik, ne işe yarar: tek cümle."
          action={title.startsWith('Yolculuk') && <Button size="lg">İlanlara Göz At</Button>}
        />
      ))}
    </Sample>
    <Sample title="Küçük listeler" className="grid gap-5 lg:grid-cols-3">
      <Card>
        <EmptyState icon={Inbox} title="Bildirim yok" description="Yeni ilan ve mesajlar burada toplanır." />
      </Card>
      <Card>
        <EmptyState
          icon={SearchX}
          title="Sonuç bulunamadı"
          description="Başka bir kelime dene."
          action={<Button tone="plain">Filtreleri Temizle</Button>}
        />
      </Card>
      <Card>
        <EmptyState icon={TriangleAlert} iconColor="var(--danger)" title="Erişim Reddedildi" />
      </Card>
    </Sample>
  </div>
);

/**
 * These are the choices of the switch, not the statuses LoadState receives: 'empty' has no status
 * of its own and is translated in Loading.
 */
const STATES = [
  { value: 'loading', label: 'Yükleniyor' },
  { value: 'failed', label: 'Olmadı' },
  { value: 'empty', label: 'Boş' },
  { value: 'ready', label: 'Dolu' },
] as const;

function Loading() {
  const [state, setState] = useState<(typeof STATES)[number]['value']>('loading');
  // Kept apart from state so that a retry can show loading while the switch still stands on the
  // state it started from.
  const [busy, setBusy] = useState(false);
  // Imitates a reload that succeeds after 1.2 seconds. From 'failed', busy makes the status
  // 'loading' first; then the timer clears it and stores 'ready', and the five rows appear.
  const retry = () => {
    setBusy(true);
    setTimeout(() => {
      setBusy(false);
      setState('ready');
    }, 1200);
  };
  // busy outranks the chosen state. 'empty' is passed as status 'ready' with isEmpty true, since
  // an empty list is one that loaded but holds nothing. items is always [], so isEmpty has to come
  // from state: it is false only for 'ready', where the sample crew is drawn as children.
  return (
    <Sample title="Yükleme halleri" className="max-w-[560px] space-y-3">
      <ModeSwitch label="Hal" size="sm" items={STATES} value={state} onChange={setState} />
      <Card padding="tight" className="flex min-h-90 flex-col">
        <LoadState
          list={{ items: [], status: busy ? 'loading' : state === 'empty' ? 'ready' : state, reload: retry }}
          isEmpty={state !== 'ready'}
          skeleton={<ListSkeleton rows={5} />}
          note="Personel verileri yükleniyor..."
          empty={<EmptyState drawing={<CrewDrawing />} title="Henüz personel eklenmedi" />}
        >
          <div className="space-y-1">
            {crewOf(5).map(({ id, name, photo, rank }) => (
              <ListRow
                key={id}
                picture={<Avatar name={name} photoURL={photo} size="row" quiet />}
                title={name}
                subtitle={rank}
              />
            ))}
          </div>
        </LoadState>
      </Card>
    </Sample>
  );
}
