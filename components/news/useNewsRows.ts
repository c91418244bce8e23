import { useEffect, useMemo, useState } from 'react';
import { useSettled } from '@/components/ui/lists/useSettled';
import { searchNews } from '@/utils/news/searchNews';
import type { News } from './useNews';

const TYPING = 300;
/** With fewer rows the list looks on in further pages. */
const ENOUGH = 5;

/** What the list shows of the loaded news, by the reader's search and wish to see only unread items. */
export function useNewsRows(news: News) {
  const { filteredNews, readIds } = news;
  /** Null while the reader does not search. */
  const [searchText, setSearchText] = useState<string | null>(null);
  const [unreadOnly, setUnreadOnly] = useState(false);
  const settled = useSettled(searchText?.trim() ?? '', TYPING);
  const query = searchText === null ? '' : settled;
  const rows = useMemo(() => {
    const found = query ? searchNews(filteredNews, query) : filteredNews;
    return found.filter(({ id, analysis }) => analysis?.trim() && !(unreadOnly && readIds.has(id)));
  }, [filteredNews, query, unreadOnly, readIds]);
  const isLookingOn = useLookOn(news, rows.length);
  return { rows, isLookingOn, query, searchText, setSearchText, unreadOnly, setUnreadOnly };
}

/** Whether what is asked for may still stand in pages that are on their way. */
function useLookOn(news: News, found: number): boolean {
  const { loading, refreshing, loadingMore, hasMore, hasMoreFailed, error, loadMore } = news;
  const isThin = found < ENOUGH && news.news.length > 0 && hasMore && !hasMoreFailed && !error;
  const isBusy = loading || refreshing || loadingMore;
  useEffect(() => {
    if (isThin && !isBusy) void loadMore();
  }, [isThin, isBusy, loadMore]);
  return isThin;
}
