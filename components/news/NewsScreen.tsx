/*
 * Puts the news page together and connects its state. useNews supplies the items, the read ids and
 * the loading flags; useNewsRows turns them into the rows to show and supplies the search text and
 * the unread filter. Presses lead back to these hooks or, for an article, to the router. One
 * scroll container, shared by ref, serves pull to refresh, the jump to the top and the marker at
 * the end that loads more.
 */
import { useCallback, useRef } from 'react';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { Button } from '@/components/ui/Button';
import { useIntersection } from '@/components/ui/lists/useIntersection';
import { usePreload } from '@/components/ui/onDemand';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { SkyWash } from '@/components/ui/SkyWash';
import { Spinner } from '@/components/ui/Spinner';
import { preload, useFocusEffect, useHead, useRouter } from '@/router';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import type { NewsItem } from '@/services/news/newsItem';
import { briefingDepartment } from '@/utils/ranks/briefingDepartment';
import { NewNewsBanner } from './NewNewsBanner';
import { NewsCards } from './NewsCards';
import { NewsHead } from './NewsHead';
import { NewsOverview } from './NewsOverview';
import { NewsSearchHead } from './NewsSearchHead';
import { NewsSkeleton } from './NewsSkeleton';
import { NoNews } from './NoNews';
import { PopularSearches } from './PopularSearches';
import { useNews } from './useNews';
import { useNewsRows } from './useNewsRows';

/** Its address does not matter: all articles have the same code. */
const ARTICLE = { preload: async () => void (await preload('/news/article')) };

/** What happens at sea: all news, with search, categories and the reader's progress. */
export function NewsScreen() {
  usePreload(ARTICLE);
  useHead({ title: 'Haberler - Keldo' });
  const news = useNews();
  // Taken out so that the focus effect can depend on these two functions alone; with the whole
  // news object it would run again at each new one.
  const { clearNewCount, reloadReadIds } = news;
  const { rows, isLookingOn, query, searchText, setSearchText, unreadOnly, setUnreadOnly } =
    useNewsRows(news);
  // null means no search, while '' is an open search with nothing typed yet, the one case in which
  // the popular searches show.
  const isSearching = searchText !== null;
  // While one of these holds, an empty list shows the skeleton and not NoNews, as rows may still
  // come.
  const isWaiting = news.loading || news.loadingMore || isLookingOn;
  const { isOnline } = useNetworkStatus();
  const uid = useAuthUser()?.uid;
  const { userData } = useAuthData();
  // || also passes over an empty rank, so the position is used then too.
  const department = briefingDepartment(userData?.rank || userData?.position);
  const router = useRouter();
  const scroller = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);

  // On focus the count of new items is cleared and the read ids are loaded again, so that what was
  // read on another screen can show as read here.
  useFocusEffect(() => {
    clearNewCount();
    reloadReadIds();
  }, [clearNewCount, reloadReadIds]);

  // The marker is a 1 px box at the bottom of the content, and the margin makes it count as near
  // half a window early. again names both counts, so it differs even when a new page adds no row
  // that passes the filter: "20 of 20" becomes "20 of 40".
  useIntersection(
    end,
    scroller,
    (isNear) => {
      // scrollHeight is never below clientHeight: 500 px of content in a window of 800 gives 800
      // for both, and nothing is loaded.
      const { scrollHeight, clientHeight } = scroller.current!;
      // A list that does not fill the window has always come to its end.
      if (isNear && scrollHeight > clientHeight) void news.loadMore();
    },
    { margin: '0px 0px 50% 0px', again: `${rows.length} of ${news.news.length}` },
  );

  // Stable between renders, as it travels through NewsCards to memoized cards. The id is encoded
  // because it has to stay one segment of the path; a slash in it would split the address.
  const open = useCallback(({ id }: NewsItem) => router.push(`/news/${encodeURIComponent(id)}`), [router]);
  const toTop = () => scroller.current!.scrollTo({ top: 0 });
  // '' opens the search, a text sets it and null closes it. Each of these can change the rows, so
  // the old scroll position is given up.
  const search = (text: string | null) => {
    setSearchText(text);
    toTop();
  };
  // Resolves once the refresh has ended; the banner waits for that before it scrolls to the top.
  const refresh = async () => {
    await news.refresh();
  };

  // NoNews retries by cause: after an error it refreshes, otherwise it loads further. Below
  // existing rows the spinner goes before the button, so Devamını Yükle shows only when loading
  // more has failed and nothing is under way.
  return (
    <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col bg-canvas text-ink">
      <SkyWash />
      {isSearching && <NewsSearchHead text={searchText} onText={search} onCancel={() => search(null)} />}
      <NewNewsBanner
        count={news.newCount}
        onPress={() => void refresh().then(toTop)}
        onGone={clearNewCount}
      />
      <PullToRefresh className="flex-1" scroller={scroller} refreshing={news.refreshing} onRefresh={refresh}>
        <div
          className={`relative mx-auto flex min-h-full max-w-[1280px] flex-col px-5 pb-(--foot,48px) lg:px-8 ${isSearching ? 'pt-1' : 'pt-[max(32px,calc(env(safe-area-inset-top)+16px))]'}`}
        >
          {!isSearching && <NewsHead isOnline={isOnline} onSearch={() => search('')} />}
          {searchText === '' && <PopularSearches onChoose={search} />}
          {!isOnline && news.news.length > 0 && <OfflineLine />}
          {!isSearching && (
            <NewsOverview
              news={news}
              department={department}
              unreadOnly={unreadOnly}
              onToggleUnread={() => setUnreadOnly(!unreadOnly)}
            />
          )}
          {rows.length > 0 && <NewsCards items={rows} readIds={news.readIds} onOpen={open} />}
          {rows.length === 0 && isWaiting && <NewsSkeleton />}
          {rows.length === 0 && !isWaiting && (
            <NoNews
              failed={news.error !== null || news.hasMoreFailed}
              query={query}
              unreadOnly={unreadOnly}
              onRetry={news.error ? refresh : news.loadMore}
            />
          )}
          {rows.length > 0 && (isWaiting || news.hasMoreFailed) && (
            <div className="grid place-items-center py-4 text-ink-sub">
              {isWaiting ? (
                <Spinner label="Yükleniyor" />
              ) : (
                <Button tone="soft" onClick={news.loadMore}>
                  Devamını Yükle
                </Button>
              )}
            </div>
          )}
          <div ref={end} aria-hidden className="absolute bottom-0 h-px w-px" />
        </div>
      </PullToRefresh>
      <PageFeedbackWidget uid={uid} page="news" />
    </main>
  );
}

/**
 * Rendered only when there are items to show while offline. role="status" lets screen readers
 * announce it without moving the focus.
 */
const OfflineLine = () => (
  <p role="status" className="my-4 rounded-xl bg-warn-soft px-4 py-2.5 font-medium text-sm text-warn">
    Çevrimdışı — önbellek gösteriliyor
  </p>
);
