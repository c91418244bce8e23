import { useCallback, useMemo, useRef, useState } from 'react';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import { useSettled } from '@/components/ui/lists/useSettled';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { Spinner } from '@/components/ui/Spinner';
import { useFocusEffect, useRouter } from '@/router';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import { removeBriefingCopy } from '@/services/news/dailyBriefing';
import type { NewsItem } from '@/services/news/newsItem';
import { countNews } from '@/utils/news/countNews';
import { searchNews } from '@/utils/news/searchNews';
import { briefingDepartment } from '@/utils/ranks/briefingDepartment';
import { BriefingCard } from './BriefingCard';
import { BriefingSheet } from './BriefingSheet';
import { CategoryRow } from './CategoryRow';
import { NewNewsBanner } from './NewNewsBanner';
import { NewsCards } from './NewsCards';
import { NewsHead, NewsLinks } from './NewsHead';
import { NewsSearchHead } from './NewsSearchHead';
import { NewsSkeleton, NoNews } from './NoNews';
import { PopularSearches } from './PopularSearches';
import { ReadingCard } from './ReadingCard';
import { useBriefing } from './useBriefing';
import { useNews } from './useNews';

const TYPING = 300;

/** What happens at sea: the list of all news, with search, categories and the reader's progress. */
export function NewsScreen() {
  const news = useNews();
  const { readIds, clearNewCount, reloadReadIds, refresh } = news;
  const { isOnline } = useNetworkStatus();
  const uid = useAuthUser()?.uid;
  const { userData } = useAuthData();
  const department = briefingDepartment(userData?.rank || userData?.position);
  const briefing = useBriefing(department);
  const router = useRouter();
  const scroller = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);

  const [searchText, setSearchText] = useState<string | null>(null);
  const isSearching = searchText !== null;
  const settled = useSettled((searchText ?? '').trim().toLowerCase(), TYPING);
  const query = isSearching ? settled : '';
  const [unreadOnly, setUnreadOnly] = useState(false);

  useFocusEffect(() => {
    clearNewCount();
    reloadReadIds();
  }, [clearNewCount, reloadReadIds]);

  const items = useMemo(() => {
    const found = query ? searchNews(news.filteredNews, query) : news.filteredNews;
    return found.filter(({ id, analysis }) => analysis?.trim() && !(unreadOnly && readIds.has(id)));
  }, [news.filteredNews, query, unreadOnly, readIds]);
  const counts = useMemo(() => countNews(news.news, readIds), [news.news, readIds]);

  const open = useCallback(({ id }: NewsItem) => router.push(`/news/${encodeURIComponent(id)}`), [router]);
  const refreshAll = () => {
    removeBriefingCopy(department);
    return refresh();
  };
  const toTop = () => scroller.current!.scrollTo({ top: 0 });
  const search = (text: string | null) => {
    setSearchText(text);
    toTop();
  };

  useIntersection(
    end,
    scroller,
    (isNear) => {
      const { scrollHeight, clientHeight } = scroller.current!;
      // The end of a list that does not fill the window is no sign of a reader who wants more.
      if (isNear && scrollHeight > clientHeight) void news.loadMore();
    },
    { margin: '0px 0px 50% 0px', again: `${items.length} of ${news.news.length}` },
  );

  return (
    <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col bg-canvas text-ink">
      <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />
      {isSearching && <NewsSearchHead text={searchText} onText={search} onCancel={() => search(null)} />}
      <NewNewsBanner
        count={news.newCount}
        onGone={clearNewCount}
        onPress={() => void refreshAll().then(toTop)}
      />
      <PullToRefresh
        className="flex-1"
        scroller={scroller}
        refreshing={news.refreshing}
        onRefresh={refreshAll}
      >
        <div
          className={`relative mx-auto flex min-h-full max-w-[1280px] flex-col px-5 pb-(--foot,48px) lg:px-8 ${isSearching ? 'pt-1' : 'pt-[max(32px,calc(env(safe-area-inset-top)+16px))]'}`}
        >
          {!isSearching && <NewsHead isOnline={isOnline} onSearch={() => search('')} />}
          {searchText === '' && <PopularSearches onChoose={search} />}
          {!isOnline && (
            <p
              role="status"
              className="mt-4 rounded-xl bg-warn-soft px-4 py-2.5 font-medium text-sm text-warn"
            >
              Çevrimdışı — önbellek gösteriliyor
            </p>
          )}
          {!isSearching && (
            <div className="mt-5 mb-5 space-y-4 lg:mt-6 lg:space-y-5">
              <NewsLinks />
              <div className="grid gap-4 lg:grid-cols-[minmax(0,1fr)_380px] lg:gap-5">
                <div className="lg:order-2">
                  <ReadingCard count={counts.Hepsi} everRead={readIds.size} />
                </div>
                <BriefingCard busy={briefing.isLoading} onPress={briefing.open} />
              </div>
              <div className="pt-3">
                <CategoryRow
                  counts={counts}
                  chosen={news.filterCategory}
                  onChoose={news.setFilterCategory}
                  unreadOnly={unreadOnly}
                  onToggleUnread={() => setUnreadOnly(!unreadOnly)}
                />
              </div>
            </div>
          )}
          {items.length > 0 ? (
            <NewsCards items={items} readIds={readIds} onOpen={open} />
          ) : news.loading ? (
            <NewsSkeleton />
          ) : (
            <NoNews failed={news.error !== null} query={query} unreadOnly={unreadOnly} onRetry={refreshAll} />
          )}
          {news.loadingMore && (
            <div className="grid place-items-center py-4 text-ink-sub">
              <Spinner label="Yükleniyor" />
            </div>
          )}
          <div ref={end} aria-hidden className="absolute bottom-0 h-px w-px" />
        </div>
      </PullToRefresh>
      <BriefingSheet open={briefing.isOpen} onClose={briefing.close} briefing={briefing.briefing} />
      <PageFeedbackWidget uid={uid} page="news" />
    </main>
  );
}
