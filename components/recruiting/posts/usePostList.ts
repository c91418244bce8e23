import { useDeferredValue, useMemo, useState } from 'react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useLastViewedAt } from '@/components/recruiting/useLastViewedAt';
import { orderJobs } from './orderJobs';
import { countFilters, NO_FILTERS, type PostFilters, type PostSort } from './postFilters';

const FIRST = 15;
const STEP = 12;

/** The company's posts as its list shows them, with what the reader has set. */
export function usePostList() {
  const { jobs, totalJobsCount, hasMoreJobs, loadMoreJobs, loadingMoreJobs, loadingCompanyData } =
    useCompanyJobs();
  const viewed = useLastViewedAt();
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<PostFilters>(NO_FILTERS);
  const [sort, setSort] = useState<PostSort>('newest');
  const [visibleCount, setVisibleCount] = useState(FIRST);
  const listSearch = useDeferredValue(search);
  const ordered = useMemo(
    () => orderJobs(jobs, { search: listSearch, filters, sort, viewed }),
    [jobs, listSearch, filters, sort, viewed],
  );
  const visible = useMemo(() => ordered.slice(0, visibleCount), [ordered, visibleCount]);

  /** Another list begins at its start. */
  const anew =
    <Value>(set: (value: Value) => void) =>
    (value: Value) => {
      set(value);
      setVisibleCount(FIRST);
    };
  const showMore = () => {
    const next = visibleCount + STEP;
    setVisibleCount(next);
    // Of a filtered list the end is near much sooner: the button would do nothing for several presses.
    if (hasMoreJobs && next >= ordered.length - STEP) void loadMoreJobs();
  };
  return {
    jobs,
    total: totalJobsCount || jobs.length,
    loading: loadingCompanyData,
    viewed,
    ordered,
    visible,
    /** How many the button at the end still has to show. */
    remaining: Math.max(ordered.length - visibleCount, 0) + (hasMoreJobs ? totalJobsCount - jobs.length : 0),
    hasMore: ordered.length > visibleCount || hasMoreJobs,
    loadingMore: loadingMoreJobs,
    showMore,
    search,
    setSearch: anew(setSearch),
    filters,
    setFilters: anew(setFilters),
    filterCount: countFilters(filters),
    sort,
    setSort: anew(setSort),
  };
}
export type PostList = ReturnType<typeof usePostList>;
