import { FilterBar } from '@/components/ui/lists/FilterBar';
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
    <FilterBar
      text={searchQuery}
      onText={onSearchChange}
      placeholder="Pozisyon, Şirket, Gemi..."
      filters={{ label: 'Filtrele ve sırala', count: filterCount, onClick: onOpenFilters }}
    >
      {companyFilterList.length > 0 ? (
        <CompanyStrip companies={companyFilterList} chosen={filterCompany} onChoose={onSelectCompany} />
      ) : (
        isWaiting && <CompanyStripSkeleton />
      )}
      <QuickChips {...chips} />
    </FilterBar>
  );
}
