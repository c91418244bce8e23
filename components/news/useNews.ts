/*
 * Joins the loaded news with the ids of read items and the chosen category, and hands all of it on
 * as one object. The loaded list passes through the category filter first and then through
 * mixFurther, which also gets the reader's wish for local sources. Both steps are memoised, so the
 * order is worked out again only when the news, the category or that wish changes.
 */
import { useMemo, useRef, useState, useSyncExternalStore } from 'react';
import type { NewsItem } from '@/services/news/newsItem';
import { readNews } from '@/services/news/readNews';
import { mixFurther, type NewsMix } from '@/utils/news/mixNews';
import type { NewsCategory } from '@/utils/news/newsCategories';
import { useNewsList } from './useNewsList';
import { useNewsPreferences } from './useNewsPreferences';

/** The news by category and in the order of the list screen, with what of them is read. */
export function useNews() {
  const list = useNewsList();
  const readIds = useSyncExternalStore(readNews.subscribe, readNews.getIds, readNews.getIds);
  const [filterCategory, setFilterCategory] = useState<NewsCategory>('Hepsi');
  const { showLocalSourcesOnly } = useNewsPreferences().preferences;
  const filteredNews = useDisplayOrder(list.news, filterCategory, showLocalSourcesOnly);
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
  // Outlives renders without causing one: mixFurther gets the previous mix back with the new
  // items, and null the first time.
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
