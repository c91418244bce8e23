/*
 * A sheet of filters for the jobs on the home. It holds no state: the values come in through
 * `filters`, and each control sends a complete new set through `onChange`, which the caller has to
 * store for the choice to show. The footer offers a reset, which also closes the sheet, and a
 * button that merely closes it.
 */
import { Button } from '@/components/ui/Button';
import { Count } from '@/components/ui/Count';
import { TextField } from '@/components/ui/fields/TextField';
import { ChipChoice } from '@/components/ui/lists/ChipChoice';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { activeFilterCountOf, type HomeFilters } from './homeJobs';

export type DashboardFilterDrawerProps = OverlayProps & {
  /**
   * The values on display; the sheet keeps no copy or draft of them.
   */
  filters: HomeFilters;
  /**
   * Each name serves as both value and label of its chip, so names have to be distinct.
   */
  vesselTypes: readonly string[];
  /**
   * Gets the whole set, not just the field that changed.
   */
  onChange: (filters: HomeFilters) => void;
  /**
   * The starting values are the caller's matter; nothing here knows them.
   */
  onReset: () => void;
};

/**
 * Ties a chip's value to the type of its filter field, so a value that the field does not allow
 * fails to compile.
 */
type Choice<Value> = { value: Value; label: string };

/**
 * What the code calls `relevance` is labelled as newest on the chip.
 */
const SORTS: readonly Choice<HomeFilters['sortOption']>[] = [
  { value: 'relevance', label: '🕐  En Yeni' },
  { value: 'salary_desc', label: '💰  Yüksek Maaş' },
];
/**
 * By these labels a contract of exactly four months counts as long.
 */
const DURATIONS: readonly Choice<HomeFilters['duration']>[] = [
  { value: 'all', label: 'Tümü' },
  { value: 'short', label: 'Kısa (< 4 ay)' },
  { value: 'long', label: 'Uzun (≥ 4 ay)' },
];
const DATES: readonly Choice<HomeFilters['datePosted']>[] = [
  { value: 'all', label: 'Tümü' },
  { value: '24h', label: 'Son 24 saat' },
  { value: '3d', label: 'Son 3 gün' },
  { value: '7d', label: 'Son 7 gün' },
];

/** Every choice takes effect at once, in the lists behind it; closing applies nothing. */
export default function DashboardFilterDrawer({
  filters,
  vesselTypes,
  onChange,
  onReset,
  ...overlay
}: DashboardFilterDrawerProps) {
  // Stands in the title and on the closing button, where 2 gives `Uygula (2)` and 0 leaves out the
  // brackets.
  const count = activeFilterCountOf(filters);
  // Lays one change over the current filters: choosing `3d` with a minimum salary of 2000 keeps
  // the 2000.
  const set = (change: Partial<HomeFilters>) => onChange({ ...filters, ...change });
  const reset = () => {
    onReset();
    overlay.onClose();
  };
  // The salary stays text, of which only the digits are kept: `2.000 $` becomes `2000`, and an
  // emptied field stays empty instead of turning into 0.
  return (
    <Sheet
      {...overlay}
      title={
        <>
          Filtreler <Count value={count} tone="blue" className="align-middle" />
        </>
      }
      height="max-h-[78%]"
      footer={
        <div className="flex gap-3">
          <Button tone="plain" size="lg" onClick={reset}>
            Sıfırla
          </Button>
          <Button size="lg" className="flex-1" onClick={overlay.onClose}>
            Uygula{count > 0 && ` (${count})`}
          </Button>
        </div>
      }
    >
      <div className="space-y-6">
        <ChipChoice
          inPanel
          label="Sıralama"
          options={SORTS}
          value={filters.sortOption}
          onChange={(sortOption) => set({ sortOption })}
        />
        <TextField
          label="Minimum Maaş ($)"
          inputMode="numeric"
          placeholder="Örn: 2000"
          value={filters.minSalary}
          onChange={(text) => set({ minSalary: text.replace(/\D/g, '') })}
        />
        <ChipChoice
          inPanel
          label="Gemi Tipi"
          options={vesselTypes.map((type) => ({ value: type, label: type }))}
          value={filters.vesselType}
          onChange={(vesselType) => set({ vesselType })}
        />
        <ChipChoice
          inPanel
          label="Sözleşme Süresi"
          options={DURATIONS}
          value={filters.duration}
          onChange={(duration) => set({ duration })}
        />
        <ChipChoice
          inPanel
          label="Yayın Tarihi"
          options={DATES}
          value={filters.datePosted}
          onChange={(datePosted) => set({ datePosted })}
        />
      </div>
    </Sheet>
  );
}
