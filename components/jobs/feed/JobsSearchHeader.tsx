import { SlidersHorizontal } from 'lucide-react';
import { Count } from '@/components/ui/Count';
import { SearchField } from '@/components/ui/SearchField';
import type { ActiveCompany } from '@/services/jobs/activeCompanies';
import { CompanyStrip, CompanyStripSkeleton } from './CompanyStrip';
import { QuickChips, type QuickChipsProps } from './QuickChips';

type JobsSearchHeaderProps = QuickChipsProps & {
  searchQuery: string;
  onSearchChange: (text: string) => void;
  filterCount: number;
  onOpenFilters: () => void;
  companyFilterList: readonly ActiveCompany[];
  /** Keeps the companies' room, so that nothing jumps when they come. */
  isWaiting: boolean;
  filterCompany: string;
  onSelectCompany: (companyUid: string) => void;
};

/** Search, companies and quick choices above the feed. It reports every press and keeps nothing itself. */
export function JobsSearchHeader({
  searchQuery,
  onSearchChange,
  filterCount,
  onOpenFilters,
  companyFilterList,
  isWaiting,
  filterCompany,
  onSelectCompany,
  ...chips
}: JobsSearchHeaderProps) {
  return (
    <div className="space-y-4">
      <div className="flex gap-2.5">
        <SearchField
          value={searchQuery}
          onChange={onSearchChange}
          placeholder="Pozisyon, Şirket, Gemi..."
          className="min-w-0 flex-1"
        />
        <button
          type="button"
          aria-label={filterCount ? `Filtrele ve sırala, ${filterCount} filtre` : 'Filtrele ve sırala'}
          aria-haspopup="dialog"
          onClick={onOpenFilters}
          className={`press relative grid size-14 shrink-0 place-items-center rounded-2xl ${filterCount ? 'bg-blue-600 text-white hover:bg-blue-700' : 'border border-line bg-card text-ink-sub shadow-card hover:text-ink'}`}
        >
          <SlidersHorizontal aria-hidden className="size-5" />
          <Count value={filterCount} corner />
        </button>
      </div>
      {companyFilterList.length > 0 ? (
        <CompanyStrip companies={companyFilterList} chosen={filterCompany} onChoose={onSelectCompany} />
      ) : (
        isWaiting && <CompanyStripSkeleton />
      )}
      <QuickChips {...chips} />
    </div>
  );
}
