import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import type { NewsItem } from '@/services/news/newsItem';
import { readNews } from '@/services/news/readNews';
import { mixFurther, type NewsMix } from '@/utils/news/mixNews';
import type { NewsCategory } from '@/utils/news/newsCategories';
import { useNewsList } from './useNewsList';
import { useNewsPreferences } from './useNewsPreferences';

/** So many items make a category worth reading; for fewer, so many further pages are loaded. */
const ENOUGH = 5;
const MOST_LOADS = 3;

/** The news by category and in the order of the list screen, with what of them is read. */
export function useNews() {
  const list = useNewsList();
  const readIds = useSyncExternalStore(readNews.subscribe, readNews.getIds, readNews.getIds);
  const [filterCategory, setFilterCategory] = useState<NewsCategory>('Hepsi');
  const { showLocalSourcesOnly } = useNewsPreferences().preferences;
  const filteredNews = useDisplayOrder(list.news, filterCategory, showLocalSourcesOnly);
  useFillCategory(list, filterCategory, filteredNews.length);
  return {
    ...list,
    filteredNews,
    filterCategory,
    setFilterCategory,
    readIds,
    reloadReadIds: readNews.reload,
  };
}

export type News = ReturnType<typeof useNews>;

function useDisplayOrder(news: readonly NewsItem[], category: NewsCategory, localOnly: boolean) {
  const last = useRef<NewsMix<NewsItem>>(null);
  const items = useMemo(
    () => (category === 'Hepsi' ? news : news.filter((item) => item.category === category)),
    [news, category],
  );
  return useMemo(() => {
    last.current = mixFurther(last.current, items, localOnly);
    return last.current.mixed;
  }, [items, localOnly]);
}

/** A category of which the loaded pages hold little gets some more. */
function useFillCategory(list: ReturnType<typeof useNewsList>, category: NewsCategory, found: number) {
  const loads = useRef({ category, count: 0 });
  const { loading, refreshing, loadingMore, hasMore, loadMore } = list;
  const isThin = category !== 'Hepsi' && found < ENOUGH && hasMore;
  const isBusy = loading || refreshing || loadingMore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each load it is asked again, also when nothing was found
  useEffect(() => {
    if (loads.current.category !== category) loads.current = { category, count: 0 };
    if (!isThin || isBusy || loads.current.count >= MOST_LOADS) return;
    loads.current.count++;
    void loadMore();
  }, [loadMore, category, found, isThin, isBusy]);
}
