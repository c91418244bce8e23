import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useNewsPreferences } from '@/components/news/useNewsPreferences';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import { useLive } from '@/services/liveData/useLive';
import { newsHistorySource } from '@/services/news/newsHistoryFeed';
import type { NewsItem } from '@/services/news/newsItem';
import { isKnown } from '@/utils/loading';
import { personalFeed } from '@/utils/news/personalFeed';

const FAILURE = 'Haberler yüklenirken bir hata oluştu.';
const fetchNews = async () => (await import('@/services/news/fetchRecentNews')).fetchRecentNews();

/** The recent news as they matter to the signed-in reader: it follows what is read and wished for. */
export function usePersonalizedFeed() {
  const uid = useAuthUser()?.uid ?? null;
  const { userData } = useAuthData();
  const read = useLive(newsHistorySource, uid);
  const { items: history } = read;
  const { preferences, ...wishes } = useNewsPreferences();
  const { isOnline } = useNetworkStatus();
  const { news, error, refreshing, refresh } = useRecentNews();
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
  const loading = !error && (news === null || isReaderDue);
  return { feed: loading ? [] : feed, loading, refreshing, error, refresh };
}

function useRecentNews() {
  const [news, setNews] = useState<readonly NewsItem[] | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [refreshing, setRefreshing] = useState(false);
  const latest = useRef(0);
  const load = useCallback(async () => {
    const mine = ++latest.current;
    setError(null);
    const found = await fetchNews().catch(() => null);
    if (mine !== latest.current) return;
    if (found) setNews(found);
    else setError(FAILURE);
  }, []);
  useEffect(() => {
    void load();
    return () => void latest.current++;
  }, [load]);
  const refresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return { news, error, refreshing, refresh };
}
