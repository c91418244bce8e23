import { readTime } from '@/utils/dates/readTime';
import { Listeners } from '@/utils/Listeners';
import { fetchFirstNews } from './fetchFirstNews';
import { readNewsCache, writeNewsCache } from './newsCopy';
import type { NewsItem } from './newsItem';

export type NewsListState = {
  /** In the order of the query. */
  news: readonly NewsItem[];
  /** Nothing shows yet, and a load is under way. */
  loading: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  hasMore: boolean;
  /** The next page did not come: it is asked for when the connection is back, or on demand. */
  hasMoreFailed: boolean;
  error: string | null;
  /** Items that have appeared since the list was loaded, as far as the last look goes. */
  newCount: number;
};

const PAGE_SIZE = 15;
const LONGEST = 11 * PAGE_SIZE;
const LOOK_SIZE = 5;
/** So young a copy is not asked for anew. */
const FRESH = 300_000;
export const LOOK_PAUSE = 180_000;

const DONE = { loading: false, refreshing: false };
const FAILURE = 'Haberler yüklenirken bir hata oluştu.';

/** The document client: nobody waits for it to see the first items. */
const BACKEND = {
  fetchFirst: fetchFirstNews,
  fetchFurther: async (last: NewsItem, size: number) =>
    (await import('./fetchFurtherNews')).fetchFurtherNews(last, size),
};

/** Copies keep whole seconds. */
const secondOf = (item: NewsItem | undefined) => {
  const time = readTime(item?.publishedAt);
  return time === null ? null : Math.floor(time / 1000);
};

/** The loaded news of one screen, page by page, with their copy on the device. */
export class NewsList {
  #state: NewsListState;
  #listeners = new Listeners();
  #newest: number | null = null;
  #lookedAt = 0;
  #hasFailed = false;
  #isFirstComing = false;
  /** Somebody waits at the end of the list. */
  #isMoreWanted = false;
  /** Only the newest load counts, and none once the screen has gone. */
  #load = 0;

  /** Shown from the first moment on. */
  #copy = readNewsCache();

  constructor(
    /** Is content with a copy of any age, and never looks for newer items. */
    private readonly cacheOnly = false,
    private readonly backend = BACKEND,
  ) {
    this.#state = {
      news: this.#copy?.data ?? [],
      loading: !this.#copy,
      refreshing: false,
      loadingMore: false,
      hasMore: true,
      hasMoreFailed: false,
      error: null,
      newCount: 0,
    };
  }

  getState = () => this.#state;
  subscribe = this.#listeners.subscribe;

  async open() {
    const copy = this.#copy;
    this.#newest = secondOf(copy?.data[0]);
    if (copy && (this.cacheOnly || Date.now() - copy.savedAt < FRESH)) return;
    await this.#loadFirst();
  }

  /** Answers that are still on their way change nothing any more. */
  close() {
    this.#load++;
  }

  refresh = async () => {
    this.#publish({ refreshing: true });
    await this.#loadFirst(true);
  };

  /** The backend answers again: what it could not tell then is asked now. */
  reconnect() {
    if (this.#hasFailed) void this.#loadFirst();
    else if (this.#isMoreWanted) void this.loadMore();
  }

  loadMore = async () => {
    const { loadingMore, hasMore, news } = this.#state;
    const last = news.at(-1);
    if (loadingMore || !hasMore || !last) return;
    this.#isMoreWanted = this.#isFirstComing;
    if (this.#isFirstComing) return;
    if (news.length >= LONGEST) return this.#publish({ hasMore: false });
    const load = this.#load;
    this.#publish({ loadingMore: true, hasMoreFailed: false });
    const page = await this.backend.fetchFurther(last, PAGE_SIZE).catch(() => null);
    if (load !== this.#load) return;
    this.#isMoreWanted = page === null;
    if (!page) return this.#publish({ loadingMore: false, hasMoreFailed: true });
    const longer = [...news, ...page];
    this.#publish({ loadingMore: false, hasMore: page.length === PAGE_SIZE, news: longer });
    if (page.length > 0) writeNewsCache(longer);
  };

  /** Whether it is time to look for newer items again. */
  isLookDue = () => Date.now() - this.#lookedAt >= LOOK_PAUSE;

  checkForNew = async () => {
    const newest = this.#newest;
    if (this.cacheOnly || newest === null) return;
    this.#lookedAt = Date.now();
    const load = this.#load;
    const found = await this.backend.fetchFirst(LOOK_SIZE).catch((): NewsItem[] => []);
    if (load !== this.#load) return; // the list is newer than this answer
    const newCount = found.filter((item) => (secondOf(item) ?? 0) > newest).length;
    if (newCount > 0) this.#publish({ newCount });
  };

  clearNewCount = () => this.#publish({ newCount: 0 });

  /** Further pages that follow the new first one stay, unless the reader wants the list anew. */
  async #loadFirst(isWhole = false) {
    const load = ++this.#load;
    this.#isFirstComing = true;
    this.#publish({
      error: null,
      hasMore: true,
      hasMoreFailed: false,
      loadingMore: false,
      loading: this.#state.news.length === 0,
    });
    try {
      const page = await this.backend.fetchFirst(PAGE_SIZE);
      if (load !== this.#load) return;
      this.#hasFailed = false;
      this.#isFirstComing = false;
      if (page.length) this.#newest = secondOf(page[0]);
      const known = isWhole ? [] : this.#state.news;
      const place = known.findIndex(({ id }) => id === page.at(-1)?.id);
      const news = place < 0 ? page : [...page, ...known.slice(place + 1)];
      writeNewsCache(news);
      this.#publish({ ...DONE, news, hasMore: page.length === PAGE_SIZE, newCount: 0 });
    } catch {
      if (load !== this.#load) return;
      this.#hasFailed = true;
      this.#isFirstComing = false;
      this.#publish({ ...DONE, error: readNewsCache() ? null : FAILURE });
    }
    if (this.#isMoreWanted) void this.loadMore();
  }

  #publish(change: Partial<NewsListState>) {
    this.#state = { ...this.#state, ...change };
    this.#listeners.tell();
  }
}
