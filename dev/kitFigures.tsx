/*
 * Fills the dashboard pieces with fixed figures: count tiles, stat tiles, bar rows, rings and
 * figure rows. One row of stat tiles is driven by state and works as a single choice, while the
 * other clickable pieces share a handler that does nothing. Values come as numbers or as
 * ready-made strings such as '1.284' and '%60', so grouping and percent signs are the caller's
 * work. The last row prints colours on themselves to check the text colour that readableOn returns
 * for each.
 */
import {
  Anchor,
  Briefcase,
  CalendarClock,
  ChartBarBig,
  Clock,
  Eye,
  FileCheck2,
  FileText,
  Palmtree,
  ShieldCheck,
  Ship,
  Swords,
  TrendingUp,
  TriangleAlert,
  Users,
} from 'lucide-react';
import { useState } from 'react';
import { Card } from '@/components/ui/Card';
import { BarRow } from '@/components/ui/figures/BarRow';
import { CountTile } from '@/components/ui/figures/CountTile';
import { FigureRow } from '@/components/ui/figures/FigureRow';
import { Panel } from '@/components/ui/figures/Panel';
import { ProgressRing } from '@/components/ui/figures/ProgressRing';
import { StatTile } from '@/components/ui/figures/StatTile';
import { readableOn } from '@/components/ui/theme/readableOn';
import { Sample } from './Sample';

/**
 * The first figure is the sum of the next two: 86 on board and 12 on leave make 98. The 4 critical
 * ones are counted within those, not on top. The const assertion keeps each tone as its exact word
 * instead of a plain string, which matters because the entries are spread into StatTile as props.
 * The id is taken out first and serves as key and choice.
 */
const CREW_FIGURES = [
  { id: 'all', label: 'Toplam', value: 98, icon: Users, tone: 'accent' },
  { id: 'onboard', label: 'Gemide', value: 86, icon: Ship, tone: 'ok' },
  { id: 'onleave', label: 'İzinde', value: 12, icon: Palmtree, tone: 'neutral' },
  { id: 'critical', label: 'Kritik', value: 4, icon: TriangleAlert, tone: 'danger' },
] as const;
/**
 * Share is the count as a rounded percentage of the 98 people above, worked out by hand: 31 of 98
 * is 31.6, shown as 32, and 22 of 98 is 22.4, shown as 22. The counts add up to 85, so the bars
 * don't fill a whole. A changed count needs its share changed too, since the bar's length follows
 * share while the text prints both.
 */
const RANKS: [label: string, count: number, share: number, color: string][] = [
  ['Gemici', 31, 32, '#d97706'],
  ['Kaptan', 22, 22, '#2563eb'],
  ['Mühendis', 18, 18, '#059669'],
  ['Diğer', 13, 13, '#64748b'],
  ['Elektrik', 1, 1, '#06b6d4'],
];
/**
 * Runs from deep to pale grounds, so both ends of the choice of text colour are covered. Each
 * colour is also the key of its label, so none may appear twice.
 */
const GROUNDS = ['#1d4ed8', '#7c3aed', '#0f766e', '#d97706', '#f97316', '#22c55e', '#facc15', '#e2e8f0'];
/**
 * Passing a handler, even an empty one, lets the tall tiles and the rank bars appear in their
 * clickable form. The three tiles for listings and applications get none and show the form without
 * it.
 */
const open = () => {};

/** What dashboards are made of. */
export function KitFigures() {
  // Starts on the id of the first tile in CREW_FIGURES. Since exactly one id is stored and ids are
  // unique, choosing a tile releases the one before; pressing the chosen tile again changes
  // nothing.
  const [chosen, choose] = useState('all');
  return (
    <Sample title="Göstergeler" className="space-y-5">
      <div className="grid grid-cols-2 gap-4 md:grid-cols-4">
        <CountTile icon={FileText} value={7} label="Başvurularım" tone="blue" />
        <CountTile icon={Anchor} value="1.284" label="Tüm İlanlar" tone="plain" />
        <CountTile icon={Eye} value={23} label="Görüntülenme" tone="violet" />
        <CountTile icon={ShieldCheck} value="9 / 11" label="Yüklenen Belgelerim" tone="green" />
        <CountTile icon={Swords} label="Satranç" tone="indigo" news={3} />
      </div>
      <div className="grid grid-cols-2 gap-2.5 lg:grid-cols-4 lg:gap-3">
        {CREW_FIGURES.map(({ id, ...figure }) => (
          <StatTile key={id} {...figure} selected={id === chosen} onClick={() => choose(id)} />
        ))}
      </div>
      <div className="grid grid-cols-3 gap-2.5 lg:gap-4">
        <StatTile icon={Briefcase} tone="violet" value={9} label="Aktif İlan" />
        <StatTile icon={Users} tone="blue" value={86} label="Başvuru" />
        <StatTile icon={FileText} tone="ok" value={12} label="Toplam İlan" />
      </div>
      <div className="grid grid-cols-2 gap-3 lg:grid-cols-4 lg:gap-4">
        <StatTile
          tall
          onClick={open}
          icon={Users}
          tone="blue"
          value={86}
          label="Aktif Personel"
          detail="Toplam 98"
        />
        <StatTile
          tall
          onClick={open}
          icon={TriangleAlert}
          tone="danger"
          value={4}
          label="Kritik Durum"
          detail="Acil eylem gerekli"
          alert
        />
        <StatTile
          tall
          onClick={open}
          icon={TrendingUp}
          tone="warn"
          value="%60"
          label="Sistem Sağlığı"
          detail="Orta"
        />
        <StatTile
          tall
          onClick={open}
          icon={Clock}
          tone="violet"
          value="6 Ay"
          label="Ort. Kontrat"
          detail="Gemide kalış süresi"
        />
      </div>
      <div className="grid gap-4 lg:grid-cols-2 lg:gap-5">
        <Panel icon={ChartBarBig} title="Rütbe Dağılımı">
          {RANKS.map(([label, count, share, color]) => (
            <BarRow
              key={label}
              label={label}
              percent={share}
              color={color}
              onClick={open}
              figure={
                <>
                  <b className="font-bold">{count}</b> <span className="text-ink-sub">(%{share})</span>
                </>
              }
            />
          ))}
        </Panel>
        <div className="space-y-4">
          <Card size="lg">
            <FigureRow
              figures={[
                { label: 'Kazanılan', value: 21 },
                { label: 'Toplam', value: 34 },
                { label: 'Tamamlama', value: '%62', strong: true },
              ]}
            />
          </Card>
          <Panel icon={FileCheck2} title="Sınav Raporu">
            <div className="flex flex-wrap items-center gap-5">
              <ProgressRing size="xl" value={84} label="Not">
                A
              </ProgressRing>
              <div className="flex-[1_0_10rem]">
                <BarRow label="Denizde Güvenlik" figure="92" percent={92} color="#10b981" />
                <BarRow label="Seyir" figure="64" percent={64} color="#f59e0b" />
                <BarRow label="Meteoroloji" figure="38" percent={38} color="#ef4444" />
              </div>
            </div>
          </Panel>
          <Panel
            icon={CalendarClock}
            title="Profil"
            end={<ProgressRing size="sm" value={22} label="Profil" tone="danger" />}
          >
            <FigureRow
              figures={[
                { label: 'Toplam', value: 24 },
                { label: 'Okunan', value: 9, note: 'Genel: 142' },
                { label: 'Kalan', value: 15 },
              ]}
            />
          </Panel>
        </div>
      </div>
      <div className="flex flex-wrap gap-2">
        {GROUNDS.map((ground) => (
          <span
            key={ground}
            className="rounded-full px-3 py-1.5 font-semibold text-caption"
            style={{ backgroundColor: ground, color: readableOn(ground) }}
          >
            {ground}
          </span>
        ))}
      </div>
    </Sample>
  );
}
