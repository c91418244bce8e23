import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { useFocusEffect } from '@/router';
import { subscribeConnection } from '@/services/backend/connection';
import { LOOK_PAUSE, NewsList } from '@/services/news/NewsList';
import type { NewsItem } from '@/services/news/newsItem';
import { readNews } from '@/services/news/readNews';
import { mixFurther, type NewsMix } from '@/utils/news/mixNews';
import type { NewsCategory } from '@/utils/news/newsCategories';
import { useNewsPreferences } from './useNewsPreferences';

/** So many items make a category worth reading; for fewer, so many further pages are loaded. */
const ENOUGH = 5;
const MOST_LOADS = 3;

/**
 * The news, with what of them is read. `cacheOnly` is for a screen that only looks an item up: it is content with the
 * list that the device holds.
 */
export function useNews({ cacheOnly = false } = {}) {
  const [list] = useState(() => new NewsList(cacheOnly));
  const state = useSyncExternalStore(list.subscribe, list.getState, list.getState);
  const readIds = useSyncExternalStore(readNews.subscribe, readNews.getIds, readNews.getIds);
  const [filterCategory, setFilterCategory] = useState<NewsCategory>('Hepsi');
  const { showLocalSourcesOnly } = useNewsPreferences().preferences;

  useLookForNew(list); // before the list opens: its first page itself brings what is new
  useEffect(() => {
    readNews.reload();
    void list.open();
    return () => list.close();
  }, [list]);
  useEffect(() => subscribeConnection((isConnected) => isConnected && list.reconnect()), [list]);
  useNewsBadge(list);

  const filteredNews = useDisplayOrder(state.news, filterCategory, showLocalSourcesOnly);
  useFillCategory(list, filterCategory, filteredNews.length);

  return {
    ...state,
    filteredNews,
    filterCategory,
    setFilterCategory,
    refresh: list.refresh,
    loadMore: list.loadMore,
    clearNewCount: list.clearNewCount,
    readIds,
    markAsRead: readNews.mark,
    reloadReadIds: readNews.reload,
  };
}

export type News = ReturnType<typeof useNews>;

/** Looks for newer items while the reader is here. */
function useLookForNew(list: NewsList) {
  useFocusEffect(() => {
    const look = () => void list.checkForNew();
    const lookWhenVisible = () => document.visibilityState === 'visible' && look();
    if (list.isLookDue()) look();
    const timer = setInterval(lookWhenVisible, LOOK_PAUSE);
    document.addEventListener('visibilitychange', lookWhenVisible);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', lookWhenVisible);
    };
  }, [list]);
}

/** Straight from the list: a screen behind another tab is not drawn anew, but its count may still change. */
function useNewsBadge(list: NewsList) {
  const { setNewsBadge } = useTabBadges();
  useEffect(() => {
    const tell = () => setNewsBadge(list.getState().newCount);
    tell();
    return list.subscribe(tell);
  }, [list, setNewsBadge]);
}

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
function useFillCategory(list: NewsList, category: NewsCategory, found: number) {
  const loads = useRef({ category, count: 0 });
  const { loading, refreshing, loadingMore, hasMore } = list.getState();
  const isThin = category !== 'Hepsi' && found < ENOUGH && hasMore;
  const isBusy = loading || refreshing || loadingMore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each load it is asked again, also when nothing was found
  useEffect(() => {
    if (loads.current.category !== category) loads.current = { category, count: 0 };
    if (!isThin || isBusy || loads.current.count >= MOST_LOADS) return;
    loads.current.count++;
    void list.loadMore();
  }, [list, category, found, isThin, isBusy]);
}
