import { useMemo, useState } from 'react';
import { useSettled } from '@/components/ui/lists/useSettled';
import { searchNews } from '@/utils/news/searchNews';
import type { News } from './useNews';

const TYPING = 300;

/** What the list shows of the loaded news, by the reader's search and wish to see only unread items. */
export function useNewsRows({ filteredNews, readIds }: Pick<News, 'filteredNews' | 'readIds'>) {
  /** Null while the reader does not search. */
  const [searchText, setSearchText] = useState<string | null>(null);
  const [unreadOnly, setUnreadOnly] = useState(false);
  const settled = useSettled(searchText?.trim() ?? '', TYPING);
  const query = searchText === null ? '' : settled;
  const rows = useMemo(() => {
    const found = query ? searchNews(filteredNews, query) : filteredNews;
    return found.filter(({ id, analysis }) => analysis?.trim() && !(unreadOnly && readIds.has(id)));
  }, [filteredNews, query, unreadOnly, readIds]);
  return { rows, query, searchText, setSearchText, unreadOnly, setUnreadOnly };
}
