/*
 * Draws the filter and sort choices as chips and check boxes. It holds no settings of its own:
 * each press builds a complete new settings object from the `settings` prop and sends it up, and
 * the caller's next render lights the right chips. Ranks go up separately through `onPressRank`,
 * since the caller may refuse one. The only state kept here is whether the full list of ranks is
 * open.
 */
import { type ReactNode, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Chip } from '@/components/ui/Chip';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { useOneStop } from '@/components/ui/useOneStop';
import { POSITIONS } from '@/utils/ranks/positions';
import type { Rank } from '@/utils/ranks/ranks';
import { type FeedSettings, filterCountOf, NO_FILTERS, pressed, withSuitsMe } from './feedSettings';

export type FilterSheetProps = {
  open: boolean;
  onClose: () => void;
  settings: FeedSettings;
  /**
   * Takes the whole settings, not a part, and replaces the former ones.
   */
  onChange: (settings: FeedSettings) => void;
  onPressRank: (rank: Rank) => void;
  vesselTypes: readonly string[];
  /** Company accounts and guests have no posts that suit them. */
  isSeafarer: boolean;
  /**
   * Only used to word the detail under the check box for suitable posts; without it that line is
   * left out.
   */
  ownRank: string | undefined;
  /**
   * At 0 the check box for hiding applied posts is not offered.
   */
  applicationCount: number;
};

/**
 * Ties each list to one setting, so a value which that setting cannot hold fails to compile.
 */
type Choices<Name extends keyof FeedSettings> = readonly (readonly [FeedSettings[Name], label: string])[];

const SORTS: Choices<'sort'> = [
  ['relevance', '🕐 En Yeni'],
  ['salary_desc', '💰 Yüksek Maaş'],
];
const REGIONS: Choices<'region'> = [
  ['all', 'Tümü'],
  ['uzakyol', 'Uzak Yol'],
  ['yakinyol', 'Yakın Yol'],
  ['kabotaj', 'Kabotaj'],
];
/**
 * Amounts are strings because chips are compared with the setting by `===`; a number 4000 would
 * never light the '4000' chip.
 */
const SALARIES: Choices<'minSalary'> = [
  ['', 'Tümü'],
  ['2000', '$2000'],
  ['4000', '$4000'],
  ['6000', '$6000'],
  ['8000', '$8000'],
];
const DURATIONS: Choices<'duration'> = [
  ['all', 'Tümü'],
  ['short', 'Kısa süreli'],
  ['long', 'Uzun süreli'],
];
/**
 * The quick filter for today writes the same '24h' as the second entry here, so both chips light
 * up together.
 */
const DATES: Choices<'date'> = [
  ['all', 'Tümü'],
  ['24h', 'Bugün'],
  ['7d', 'Bu hafta'],
  ['30d', 'Bu ay'],
];

/** Before one asks for the others: ship type, region and pay come after them. */
const FIRST_RANKS = 6;

/** Every choice takes effect at once; closing applies nothing. */
export function FilterSheet(props: FilterSheetProps) {
  const { open, onClose, settings, onChange, onPressRank, vesselTypes, ownRank, applicationCount } = props;
  // Compared with `> 0` further down since React would draw a bare 0 as text. Clearing sends
  // `NO_FILTERS` whole, so the sort order is replaced along with the filters.
  const count = filterCountOf(settings);
  // While false, a rank is shown if it is among the first six or already chosen. A chosen rank at
  // place 9 thus stays in sight beside places 0 to 5 and can be pressed again without opening the
  // full list.
  const [showsAllRanks, setShowsAllRanks] = useState(false);
  // Builds on the `settings` of this render. Two calls in one handler would both start from the
  // same object and the second would undo the first, so put joint changes into one call.
  const set = (change: Partial<FeedSettings>) => onChange({ ...settings, ...change });
  // For chips whose second press has a meaning: `pressed` sees the old settings and decides what
  // the press results in. The quick filters and ship types use it.
  const press = <Name extends keyof FeedSettings>(name: Name, value: FeedSettings[Name]) =>
    onChange(pressed(settings, name, value));
  // Makes the chips for a setting with exactly one value at a time. Pressing the selected chip
  // just sets the same value again; the way back is the chip for all, where the list has one.
  // Labels serve as keys and must differ within a list.
  const choose = <Name extends keyof FeedSettings>(name: Name, choices: Choices<Name>) =>
    choices.map(([value, label]) => (
      <Chip
        key={label}
        selected={settings[name] === value}
        onClick={() => onChange({ ...settings, [name]: value })}
      >
        {label}
      </Chip>
    ));

  return (
    <Sheet
      open={open}
      onClose={onClose}
      title="Filtrele & Sırala"
      action={
        count > 0 && (
          <Button tone="quiet" size="sm" className="text-danger!" onClick={() => onChange(NO_FILTERS)}>
            Temizle ({count})
          </Button>
        )
      }
      footer={
        <Button size="lg" className="w-full" onClick={onClose}>
          İlanları Göster
          {count > 0 && (
            <span className="rounded-full bg-white px-2.5 py-1 text-blue-700 text-caption">
              {count} Filtre
            </span>
          )}
        </Button>
      }
    >
      <div className="space-y-6">
        <Section title="Sıralama">{choose('sort', SORTS)}</Section>
        <Section title="Hızlı Filtreler">
          <Chip selected={settings.date === '24h'} onClick={() => press('date', '24h')}>
            📅 Bugünün İlanları
          </Chip>
          <Chip selected={settings.duration === 'long'} onClick={() => press('duration', 'long')}>
            📆 4+ Aylık
          </Chip>
          <Chip selected={settings.minSalary === '4000'} onClick={() => press('minSalary', '4000')}>
            💵 4000$+
          </Chip>
        </Section>
        {props.isSeafarer && (
          <div className="space-y-3">
            <CheckBox
              boxed
              checked={settings.suitsMe}
              onChange={(suitsMe) => onChange(withSuitsMe(settings, suitsMe))}
              detail={
                ownRank && `${ownRank} ve ehliyetinizin yettiği tüm sefer bölgelerindeki denk rütbe ilanları`
              }
            >
              Sadece Bana Uygun İlanlar
            </CheckBox>
            {applicationCount > 0 && (
              <CheckBox
                boxed
                checked={settings.hideApplied}
                onChange={(hideApplied) => set({ hideApplied })}
                detail={`${applicationCount} başvurun gizlenecek`}
              >
                Başvurduklarımı Gösterme
              </CheckBox>
            )}
          </div>
        )}
        <Section title="Pozisyon">
          <Chip selected={settings.ranks.length === 0} onClick={() => set({ ranks: [] })}>
            Tümü
          </Chip>
          {POSITIONS.filter(
            (rank, place) => showsAllRanks || place < FIRST_RANKS || settings.ranks.includes(rank),
          ).map((rank) => (
            <Chip key={rank} selected={settings.ranks.includes(rank)} onClick={() => onPressRank(rank)}>
              {rank}
            </Chip>
          ))}
          {!showsAllRanks && <Chip onClick={() => setShowsAllRanks(true)}>Tüm pozisyonlar…</Chip>}
        </Section>
        <Section title="Gemi Tipi">
          {vesselTypes.map((type) => (
            <Chip
              key={type}
              selected={type === settings.vesselType}
              onClick={() => press('vesselType', type)}
            >
              {type}
            </Chip>
          ))}
        </Section>
        <Section title="Sefer Bölgesi">{choose('region', REGIONS)}</Section>
        <Section title="Minimum Maaş (USD)">{choose('minSalary', SALARIES)}</Section>
        <Section title="Kontrat Süresi">{choose('duration', DURATIONS)}</Section>
        <Section title="İlan Tarihi">{choose('date', DATES)}</Section>
      </div>
    </Sheet>
  );
}

/**
 * A titled group of chips. The title also names the toolbar for screen readers, and the props from
 * `useOneStop` must go to the element that directly holds the chips.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const stop = useOneStop<HTMLDivElement>();
  return (
    <section>
      <h3 className="font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]">{title}</h3>
      <div role="toolbar" {...stop} aria-label={title} className="mt-2.5 flex flex-wrap gap-2">
        {children}
      </div>
    </section>
  );
}
