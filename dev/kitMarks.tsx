/*
 * Sets out tabs, switches, chips, badges, counters, facts, rings and progress bars in their sizes
 * and tones. Constant lists at the top feed the interactive samples and also supply the types of
 * the state behind them. Tab, mode and chip are three independent choices: each control gets its
 * current value and a setter, and redraws when the setter runs. The remaining samples take fixed
 * values and keep no state.
 */
import {
  Anchor,
  Bookmark,
  Briefcase,
  Calendar,
  FileText,
  Globe,
  KanbanSquare,
  List,
  MapPin,
  Ship,
  Sparkles,
} from 'lucide-react';
import { useState } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Chip } from '@/components/ui/Chip';
import { Count } from '@/components/ui/Count';
import { Fact } from '@/components/ui/figures/Fact';
import { FactTile } from '@/components/ui/figures/FactTile';
import { MatchRing } from '@/components/ui/figures/MatchRing';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { ProgressRing } from '@/components/ui/figures/ProgressRing';
import { ModeSwitch } from '@/components/ui/ModeSwitch';
import { ScrollRow } from '@/components/ui/ScrollRow';
import { Tabs } from '@/components/ui/Tabs';
import { Sample } from './Sample';

/**
 * Each string is at once the chip's text, its React key and the value compared for selection, so
 * the entries must be unique; a duplicate would repeat a key and select two chips together. The
 * first three are sort orders and the rest ship types, but they share one choice, so picking a
 * ship type drops the chosen sort order.
 */
const SHIPS = [
  '🚨 Acil İlanlar',
  '🕐 En Yeni',
  '💰 Maaşa Göre',
  'Kimyasal Tanker',
  'Tanker (Genel)',
  'Gaz Tankeri (LPG/LNG)',
  'Bulk carrier (Dökme)',
  'General cargo (Kuru Yük)',
  'Container (Konteyner)',
  'Ro-Ro',
  'Römorkör',
];
/**
 * "as const" keeps each value a literal, which is what lets the state accept just 'jobs', 'saved'
 * or 'sent'. Without it they would widen to string and a misspelt value would pass the type check.
 * One entry alone has a count, so tabs with and without a number stand side by side.
 */
const VIEWS = [
  { value: 'jobs', label: 'İş İlanları', icon: Briefcase },
  { value: 'saved', label: 'Favorilerim', icon: Bookmark, count: 3 },
  { value: 'sent', label: 'Başvurularım', icon: FileText },
] as const;
/**
 * Feeds both switches, so a mode added here appears in the large and the small one and in the type
 * of their state.
 */
const MODES = [
  { value: 'list', label: 'Liste', icon: List },
  { value: 'board', label: 'Pipeline', icon: KanbanSquare },
] as const;

export function KitMarks() {
  // Starts on the second entry, '🕐 En Yeni'. The start is taken by position, so reordering SHIPS
  // changes which chip is selected first.
  const [ship, setShip] = useState(SHIPS[1]);
  // The type is read from VIEWS by indexing, so it grows with the list and setView can be passed
  // to Tabs as it is.
  const [view, setView] = useState<(typeof VIEWS)[number]['value']>('jobs');
  // One state drives both switches: choosing 'board' in the large one moves the small one too.
  const [mode, setMode] = useState<(typeof MODES)[number]['value']>('list');
  // The small chips under the scrolling row have no onClick, so they keep the look they are given.
  // The ring values 100, 85, 70, 40 and 0 double as React keys and must therefore differ; they
  // cover both ends of the percentage range, and the last progress bar repeats the zero case. The
  // counters 7 and 128 compare one digit with three.
  return (
    <div className="space-y-8">
      <Sample title="Sekmeler" className="grid gap-6 lg:grid-cols-2 lg:items-center">
        <Tabs label="İşler" items={VIEWS} value={view} onChange={setView} />
        <div className="flex flex-wrap items-center gap-3">
          <ModeSwitch label="Görünüm" items={MODES} value={mode} onChange={setMode} className="w-80" />
          <ModeSwitch label="Görünüm" items={MODES} value={mode} onChange={setMode} size="sm" />
        </div>
      </Sample>
      <Sample title="Seçim" className="">
        <ScrollRow label="Sıralama ve gemi tipi">
          {SHIPS.map((name) => (
            <Chip key={name} selected={name === ship} onClick={() => setShip(name)}>
              {name}
            </Chip>
          ))}
        </ScrollRow>
        <div className="mt-2 flex flex-wrap gap-2">
          <Chip size="sm" tone="accent" selected>
            Tümü
          </Chip>
          <Chip size="sm" icon={Anchor}>
            Katılmaya Hazır
          </Chip>
          <Chip size="sm">
            Yeni Başvurular <Count value={2} />
          </Chip>
          <Chip size="sm" disabled>
            Kapalı
          </Chip>
        </div>
      </Sample>
      <div className="grid gap-8 lg:grid-cols-2">
        <Sample title="Durum" className="flex flex-wrap items-center gap-2">
          <Badge tone="ok" dot>
            Aktif
          </Badge>
          <Badge tone="warn" dot>
            Yakında doluyor
          </Badge>
          <Badge tone="danger" dot>
            Süresi Doldu
          </Badge>
          <Badge tone="accent" dot>
            Görüşülüyor
          </Badge>
          <Badge dot>Kapalı</Badge>
          <Badge tone="orange" dot>
            +2 Yeni
          </Badge>
          <Badge tone="blue">3 ilan</Badge>
          <Badge tone="violet" icon={Sparkles}>
            AI puanı
          </Badge>
          <Badge tone="gold">Yedek</Badge>
          <Badge tone="blue" tag>
            2. Kaptan (Chief Officer)
          </Badge>
          <Badge tone="ok" tag>
            Görüşme onaylı
          </Badge>
          <Count value={7} />
          <Count value={128} />
          <Count value={3} tone="blue" />
          <Count value={3} tone="accent" />
        </Sample>
        <Sample title="Bilgiler" className="space-y-3">
          <div className="flex flex-wrap gap-1.5">
            <Fact icon={Ship}>Konteyner</Fact>
            <Fact icon={Calendar}>4 Ay</Fact>
            <Fact icon={MapPin}>Akdeniz – Karadeniz</Fact>
            <Fact icon={Globe}>Yakın Yol</Fact>
          </div>
          <div className="grid grid-cols-3 gap-2.5">
            <FactTile icon={Ship} label="Gemi Tipi">
              Konteyner
            </FactTile>
            <FactTile icon={Calendar} label="Kontrat">
              4 Ay
            </FactTile>
            <FactTile icon={MapPin} label="Rota">
              Akdeniz – Karadeniz
            </FactTile>
          </div>
        </Sample>
        <Sample title="Uyum halkası" className="flex flex-wrap items-center gap-4">
          {[100, 85, 70, 40, 0].map((value) => (
            <MatchRing key={value} value={value} label="Uyum" />
          ))}
          <ProgressRing value={62} label="Profil" tone="blue" size="lg">
            %62
          </ProgressRing>
        </Sample>
        <Sample title="İlerleme" className="space-y-4 pt-2">
          <ProgressBar value={90} label="Profil" />
          <ProgressBar value={55} label="Yükleme" tone="blue" />
          <ProgressBar value={30} label="Belgeler" tone="warn" size="sm" />
          <ProgressBar value={0} label="Belgeler" size="sm" />
        </Sample>
      </div>
    </div>
  );
}
