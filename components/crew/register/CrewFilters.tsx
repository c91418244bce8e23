/*
 * Offers the search, a folding panel of choices and a line that tells what is set. The filter
 * itself belongs to the parent: every control sends a partial change through `onChange` and shows
 * what comes back in `filter`. Only whether the panel is open is kept here, so folding it loses no
 * choice.
 */
import { X } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { ChipChoice } from '@/components/ui/lists/ChipChoice';
import { FilterBar } from '@/components/ui/lists/FilterBar';
import { tx, txk } from '@/i18n/tx';
import { type CrewFilter, countFilters, NO_FILTER } from './crewFilter';

/**
 * The empty value stands for no filter on papers. These labels, like the ones below, pass through
 * `tx` at render and not when the module loads.
 */
const PAPERS = [
  { value: '', label: txk('Tümü') },
  { value: 'expired', label: txk('🔴 Süresi Geçmiş') },
  { value: 'expiring', label: txk('🟡 60 Gün İçinde') },
  { value: 'ok', label: txk('🟢 Geçerli') },
] as const;
/**
 * There is no empty choice here, because the list is in some order at all times; for the same
 * reason its chips do not toggle.
 */
const ORDERS = [
  { value: 'name', label: txk('Ada Göre') },
  { value: 'rank', label: txk('Rütbeye') },
  { value: 'contract', label: txk('Kontrat %') },
] as const;
/**
 * Has no entry for the empty value, so look it up only after checking that `filter.papers` is set.
 */
const CHOSEN_PAPERS = {
  expired: txk('Süresi Geçmiş'),
  expiring: txk('60 Gün İçinde'),
  ok: txk('Belgeler Geçerli'),
};

/**
 * Copies each option and leaves the constants untouched. The type parameter keeps the literal
 * values, so a chip can hand back only a value that the filter knows.
 */
const translated = <Option extends { label: string }>(options: readonly Option[]) =>
  options.map((option) => ({ ...option, label: tx(option.label) }));
/**
 * Ship names are data and are shown as they are, without `tx`.
 */
const named = (names: readonly string[]) => names.map((name) => ({ value: name, label: name }));

/** Short enough for a chip: the translation, or else the English name in the brackets. */
function chipOfRank(rank: string): string {
  // A result equal to the input counts as having no translation. 'Aşçı (Cook)' then becomes
  // 'Cook', while 'Fitter', which has no brackets, stays whole.
  const translation = tx(rank);
  if (translation !== rank) return translation;
  return rank.includes('(') ? rank.slice(rank.indexOf('(') + 1).replace(')', '') : rank;
}

type CrewFiltersProps = {
  filter: CrewFilter;
  /**
   * Receives only the keys that change; clearing sends a whole filter.
   */
  onChange: (change: Partial<CrewFilter>) => void;
  /** Of the whole crew. */
  ranks: readonly string[];
  ships: readonly string[];
  /** How many fit, and how many there are, once that is known. */
  found: number;
  /**
   * While undefined, the line with the numbers stays away, even if a filter is set.
   */
  total: number | undefined;
};

/** Search, the panel of filters, and what is set of them. */
export function CrewFilters({ filter, onChange, ranks, ships, found, total }: CrewFiltersProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Feeds the number on the filter button and helps decide whether the clearing button and the
  // line of results appear.
  const count = countFilters(filter);
  /** A chip that is pressed again lets go of its filter. */
  const toggle = (key: 'rank' | 'ship' | 'papers') => (value: string) =>
    onChange({ [key]: value === filter[key] ? '' : value });
  // Clearing keeps the search text and the status, since both are set outside the panel. Its
  // button also appears when just the order differs from 'name'. The line of results names rank,
  // ship and papers as chips; unset ones are empty and fall out through `filter(Boolean)`.
  return (
    <>
      <FilterBar
        tone="accent"
        text={filter.text}
        onText={(text) => onChange({ text })}
        placeholder={tx('İsim, rütbe veya gemi ile ara...')}
        filters={{ label: tx('Filtreler'), count, isOpen, onClick: () => setIsOpen(!isOpen) }}
      />
      {isOpen && (
        <Card size="sm" className="rise mt-3 grid grid-cols-[minmax(0,1fr)] gap-5 lg:grid-cols-2 lg:gap-x-8">
          <ChipChoice
            inPanel
            isLong
            tone="accent"
            label={tx('Rütbeye Göre Filtrele')}
            options={[
              { value: '', label: tx('Tümü') },
              ...ranks.map((rank) => ({ value: rank, label: tx(rank) })),
            ]}
            value={filter.rank}
            onChange={toggle('rank')}
          />
          {ships.length > 0 && (
            <ChipChoice
              inPanel
              isLong={ships.length > 5}
              tone="accent"
              label={tx('Gemiye Göre Filtrele')}
              options={[{ value: '', label: tx('Tüm Gemiler') }, ...named(ships)]}
              value={filter.ship}
              onChange={toggle('ship')}
            />
          )}
          <ChipChoice
            inPanel
            tone="accent"
            label={tx('Belge Durumu')}
            options={translated(PAPERS)}
            value={filter.papers}
            onChange={toggle('papers')}
          />
          <ChipChoice
            inPanel
            tone="accent"
            label={tx('Sırala')}
            options={translated(ORDERS)}
            value={filter.order}
            onChange={(order) => onChange({ order })}
          />
          {(count > 0 || filter.order !== 'name') && (
            <Button
              size="sm"
              tone="quiet"
              icon={X}
              className="-ml-3.5 w-fit"
              onClick={() => onChange({ ...NO_FILTER, text: filter.text, status: filter.status })}
            >
              {tx('Tüm Filtreleri Temizle')}
            </Button>
          )}
        </Card>
      )}
      {total !== undefined && (filter.text || count > 0) && (
        <p role="status" className="mt-4 flex flex-wrap items-center gap-2 text-ink-sub text-sm">
          {tx('{filteredCrewSayisi} / {processedCrewSayisi} personel gösteriliyor', {
            filteredCrewSayisi: found,
            processedCrewSayisi: total,
          })}
          {[
            filter.rank && chipOfRank(filter.rank),
            filter.ship,
            filter.papers && tx(CHOSEN_PAPERS[filter.papers]),
          ]
            .filter(Boolean)
            .map((chosen) => (
              <span
                key={chosen}
                className="rounded-lg bg-accent-soft px-2.5 py-1 font-semibold text-accent-ink text-caption"
              >
                {chosen}
              </span>
            ))}
        </p>
      )}
    </>
  );
}
