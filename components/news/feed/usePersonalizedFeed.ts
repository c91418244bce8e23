import { useMemo } from 'react';
import { useAuthData, useOwner } from '@/components/core/useAuth';
import { useNewsPreferences } from '@/components/news/useNewsPreferences';
import { useLive } from '@/services/backend/useLive';
import { useLoaded } from '@/services/backend/useLoaded';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import { newsHistorySource } from '@/services/news/newsHistoryFeed';
import type { NewsItem } from '@/services/news/newsItem';
import { isKnown, type LoadedList } from '@/utils/loading';
import { personalFeed } from '@/utils/news/personalFeed';

const fetchNews = async () => (await import('@/services/news/fetchRecentNews')).fetchRecentNews();

/** The recent news as they matter to the signed-in reader: it follows what is read and wished for. */
export function usePersonalizedFeed() {
  const { userData } = useAuthData();
  const read = useLive(newsHistorySource, useOwner());
  const { items: history } = read;
  const { preferences, ...wishes } = useNewsPreferences();
  const { isOnline } = useNetworkStatus();
  const { value: news, status, reload } = useLoaded('recent', fetchNews);
  const position = userData?.position || userData?.rank || userData?.gemiadamiData?.rank || '';
  const { enabledCategories, showLocalSourcesOnly } = preferences;
  const feed = useMemo(
    () => personalFeed(news ?? [], history, { position, enabledCategories, showLocalSourcesOnly }),
    [news, history, position, enabledCategories, showLocalSourcesOnly],
  );
  // One order from the beginning: cards that change places under the finger are worse than a moment's wait.
  const isReaderDue =
    isOnline &&
    ((read.status === 'loading' && !isKnown(read)) || (wishes.status === 'loading' && !wishes.isKnown));
  return {
    list: {
      items: isReaderDue ? [] : feed,
      status: isReaderDue && status === 'ready' ? 'loading' : status,
      reload,
    } satisfies LoadedList<NewsItem>,
    refreshing: news !== undefined && status === 'loading',
  };
}
