import { useDeferredValue, useEffect, useMemo, useState } from 'react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useLastViewedAt } from '@/components/recruiting/useLastViewedAt';
import type { LoadedList } from '@/utils/loading';
import { orderJobs } from './orderJobs';
import { countFilters, NO_FILTERS, type PostFilters, type PostSort } from './postFilters';
import { usePostFigures } from './usePostFigures';

const FIRST = 15;
const STEP = 12;

/** The company's posts as its list shows them, with what the reader has set. */
export function usePostList() {
  const list = useCompanyJobs();
  const { items: jobs, more } = list;
  const figures = usePostFigures();
  const viewed = useLastViewedAt();
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<PostFilters>(NO_FILTERS);
  const [sort, setSort] = useState<PostSort>('newest');
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [visibleCount, setVisibleCount] = useState(FIRST);
  const listSearch = useDeferredValue(search);
  const ordered = useMemo(
    () => orderJobs(jobs, { search: listSearch, filters, sort, viewed }),
    [jobs, listSearch, filters, sort, viewed],
  );
  const visible = useMemo(() => ordered.slice(0, visibleCount), [ordered, visibleCount]);

  const filterCount = countFilters(filters);
  const isNarrowed = search.trim() !== '' || filterCount > 0;
  // What fits, what comes first and what one can choose from is known of all posts only.
  const needsAll = isNarrowed || isFilterOpen || sort !== 'newest';
  useEffect(() => {
    if (needsAll && more?.status === 'ready') more.load();
  }, [needsAll, more]);

  /** Another list begins at its start. */
  const anew =
    <Value>(set: (value: Value) => void) =>
    (value: Value) => {
      set(value);
      setVisibleCount(FIRST);
    };
  const hidden = ordered.length - visible.length;
  const shown: LoadedList<unknown> = { ...list, items: visible, more: hidden > 0 ? undefined : more };
  return {
    jobs,
    figures,
    viewed,
    /** For `LoadState`: what a press on the button at the end brings comes before older posts. */
    shown,
    found: ordered.length,
    visible,
    /** How many the button at the end still has to show. */
    remaining: hidden > 0 ? hidden + (isNarrowed ? 0 : (figures.posts ?? jobs.length) - jobs.length) : 0,
    showMore: () => setVisibleCount(visibleCount + STEP),
    search,
    setSearch: anew(setSearch),
    filters,
    setFilters: anew(setFilters),
    filterCount,
    isNarrowed,
    isFilterOpen,
    setFilterOpen,
    sort,
    setSort: anew(setSort),
  };
}
export type PostList = ReturnType<typeof usePostList>;
