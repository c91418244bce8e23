/*
 * Draws the controls that narrow and order the company's posts. It keeps no choice itself: the
 * values and setters come from `list`, so a press goes up through a setter and comes back as a new
 * `list`. The status chips and the rows of the panel write into one shared filters object, each
 * replacing a single field of it. Counts and choices are taken from `list.jobs`, the loaded posts
 * before filtering, so that setting one filter does not shrink what the others offer.
 */
import { ChevronDown, Ship, SlidersHorizontal } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Chip } from '@/components/ui/Chip';
import { Count } from '@/components/ui/Count';
import { SearchField } from '@/components/ui/fields/SearchField';
import { ChipChoice } from '@/components/ui/lists/ChipChoice';
import { Menu } from '@/components/ui/overlays/Menu';
import { useAnchor } from '@/components/ui/overlays/useAnchor';
import { ScrollRow } from '@/components/ui/ScrollRow';
import { tx, txk } from '@/i18n/tx';
import { newApplicationsOf } from '@/services/jobs/viewedApplicants';
import { RANKS } from '@/utils/ranks/ranks';
import {
  ALL,
  NO_FILTERS,
  type PostFilters,
  type PostSort,
  SORTS,
  shipTypesOf,
  vesselNamesOf,
} from './postFilters';
import type { PostList } from './usePostList';

/**
 * Pairs of the stored status and its label, which goes through `tx` only when drawn. `as const`
 * keeps the statuses literal, as `setStatus` requires. The fourth status, 'new_applications', has
 * a chip of its own below, because that one carries a count and its own colours.
 */
const STATUSES = [
  ['all', txk('Tümü')],
  ['active', txk('🟢 Aktif')],
  ['closed', txk('⚫ Kapalı')],
] as const;

/** Search, the quick choice by status, further filters and the order. */
export function PostFilterBar({ list }: { list: PostList }) {
  // `filterCount` includes the status: with the active posts chosen and one position set it is 2,
  // even though the panel shows only one of the two.
  const { filters, setFilters, filterCount, isFilterOpen } = list;
  // Copies the other fields, so that a press on a status keeps the position, ship type and ship's
  // name chosen in the panel.
  const setStatus = (status: PostFilters['status']) => setFilters({ ...filters, status });
  return (
    <div className="mt-5 space-y-3">
      <SearchField
        value={list.search}
        onChange={list.setSearch}
        placeholder={tx('İlan, pozisyon, gemi veya konum ara...')}
      />
      <div className="items-center gap-3 lg:flex">
        <div className="min-w-0 flex-1">
          <ScrollRow label={tx('İlanlar')}>
            {STATUSES.map(([status, label]) => (
              <Chip
                key={status}
                size="sm"
                tone="accent"
                selected={filters.status === status}
                onClick={() => setStatus(status)}
              >
                {tx(label)}
              </Chip>
            ))}
            <NewApplicationsChip list={list} onClick={() => setStatus('new_applications')} />
          </ScrollRow>
        </div>
        <div className="mt-2 flex items-center justify-between gap-2 lg:mt-0 lg:border-line lg:border-l lg:pl-3">
          <Button
            size="sm"
            tone="plain"
            icon={SlidersHorizontal}
            aria-expanded={isFilterOpen}
            className={filterCount ? 'border-accent! text-accent-ink!' : ''}
            onClick={() => list.setFilterOpen(!isFilterOpen)}
          >
            {tx('Filtrele')}
            <Count value={filterCount} />
          </Button>
          <SortButton sort={list.sort} onChange={list.setSort} />
        </div>
      </div>
      {isFilterOpen && <FilterPanel list={list} />}
    </div>
  );
}

/**
 * Sets the same `status` field as the chips beside it, so choosing this one releases the one
 * chosen before.
 */
function NewApplicationsChip({ list, onClick }: { list: PostList; onClick: () => void }) {
  const isSelected = list.filters.status === 'new_applications';
  // Counts posts, not applications: a post with three new applications adds 1. It goes through all
  // loaded posts, so the number stays the same whichever filter is set.
  const count = list.jobs.filter((post) => newApplicationsOf(post, list.viewed) > 0).length;
  // Being selected wins over having something new; with neither, the chip keeps its usual look.
  // The `!` at the end of each class marks it as important, so that it beats the chip's own
  // colours.
  const look = isSelected
    ? 'border-orange-700! bg-orange-700!'
    : count
      ? 'border-orange-500! text-orange-800! dark:text-orange-300!'
      : '';
  return (
    <Chip size="sm" selected={isSelected} className={look} onClick={onClick}>
      {tx('🔔 Yeni Başvurular')}
      <Count value={count} className={isSelected ? 'bg-white/25!' : ''} />
    </Chip>
  );
}

/**
 * The button shows the `name` of the current order, the menu the `choice` of each. Both are read
 * from `SORTS`, so a new entry there appears here by itself, though `WEIGHTS` in `orderJobs` needs
 * one too.
 */
function SortButton({ sort, onChange }: { sort: PostSort; onChange: (sort: PostSort) => void }) {
  const menu = useAnchor('menu');
  return (
    <>
      <Button {...menu.trigger} size="sm" tone="quiet" iconAfter={ChevronDown}>
        {tx(SORTS[sort].name)}
      </Button>
      <Menu
        {...menu.panel}
        label={tx(SORTS[sort].name)}
        items={(Object.keys(SORTS) as PostSort[]).map((choice) => ({
          label: tx(SORTS[choice].choice),
          checked: choice === sort,
          onSelect: () => onChange(choice),
        }))}
      />
    </>
  );
}

function FilterPanel({ list }: { list: PostList }) {
  const { jobs, filters, setFilters, filterCount } = list;
  // The ranks are a fixed list, the other two rows are gathered from the loaded posts and are left
  // out when they have no values. Each `field` must be a key of `PostFilters`, since it both reads
  // and writes the filter.
  const rows = [
    { field: 'position', label: tx('Pozisyon'), values: RANKS },
    { field: 'shipType', label: tx('Gemi Tipi'), values: shipTypesOf(jobs) },
    { field: 'vesselName', label: tx('Gemi Adı'), values: vesselNamesOf(jobs) },
  ] as const;
  // Pressing the chosen value again takes it back: with 'ADA' set, another press on 'ADA' equals
  // `filters[field]` and stores `ALL`. Ships' names are shown as stored, ranks and ship types in
  // translation. The button at the end also resets the status, but leaves the search text alone.
  return (
    <section aria-label={tx('Filtrele')} className="space-y-4 rounded-2xl border border-line bg-card p-5">
      {rows.map(
        ({ field, label, values }) =>
          values.length > 0 && (
            <div key={field}>
              <h2 className="mb-1 flex items-center gap-1.5 font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]">
                {field === 'vesselName' && <Ship aria-hidden className="size-3.5" />}
                {label}
              </h2>
              <ChipChoice
                label={label}
                tone="accent"
                options={[
                  { value: ALL, label: tx('Tümü') },
                  ...values.map((value) => ({ value, label: field === 'vesselName' ? value : tx(value) })),
                ]}
                value={filters[field]}
                onChange={(value) =>
                  setFilters({ ...filters, [field]: value === filters[field] ? ALL : value })
                }
              />
            </div>
          ),
      )}
      {filterCount > 0 && (
        <Button size="sm" tone="danger" onClick={() => setFilters(NO_FILTERS)}>
          {tx('Filtreleri Temizle')}
        </Button>
      )}
    </section>
  );
}
