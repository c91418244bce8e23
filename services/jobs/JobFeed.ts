import { askAgain } from '@/services/backend/askAgain';
import { checkConnection } from '@/services/backend/connection';
import { Listeners } from '@/utils/Listeners';
import type { JobPost } from './jobPost';
import type { JobsQueryFilter } from './jobsFilter';
import { type Cursor, type JobsPage, pageOf } from './jobsPage';
import { rememberPosts } from './knownPosts';
import { loadPicturesOf } from './loadPicturesOf';
import { readOpeningPosts, writeOpeningPosts } from './openingPosts';
import { readFirstJobs } from './readFirstJobs';
import { withPictures } from './withPictures';

/** What the list is asked for. A search text stands alone: the backend's search knows no filters. */
export type JobsQuestion = { filter: JobsQueryFilter; search: string | null };

export type JobFeedState = {
  jobs: readonly JobPost[];
  /** The search that `jobs` answer; null for the ordinary list. */
  answers: string | null;
  loading: boolean;
  hasMore: boolean;
  loadingMore: boolean;
  refreshing: boolean;
  /** The first page could not be loaded; what was there before still shows. */
  failed: boolean;
  /** The next page could not be loaded. */
  moreFailed: boolean;
  /** The posts are those of the last visit, until the backend answers. */
  fromLastVisit: boolean;
};

type Stored = JobsPage & { storedAt: number };

export const FILTER_LIFETIME = 120_000;
const SEARCH_LIFETIME = 300_000;
export const MOST_RESULTS = 60;
const PICTURED_RESULTS = 30;

/** The document client: nobody waits for it to see the first posts. */
const fetchJobs = () => import('./fetchJobs');
export type JobsBackend = Pick<Awaited<ReturnType<typeof fetchJobs>>, 'fetchJobsPage' | 'searchJobs'>;

/** The loaded posts of one feed screen, page by page. Only the newest question counts. */
export class JobFeed {
  #state: JobFeedState = {
    jobs: [],
    answers: null,
    loading: true,
    hasMore: true,
    loadingMore: false,
    refreshing: false,
    failed: false,
    moreFailed: false,
    fromLastVisit: false,
  };
  #listeners = new Listeners();
  #question: JobsQuestion | null = null;
  #cursor: Cursor = null;
  #isRemembered = false;
  #reconnections = 0;
  /** Of the first question that was answered: the next visit will begin with it. */
  #openingKey: string | undefined;
  #pages = new Map<string, Stored>();
  #lastSearch: { key: string; page: Stored } | null = null;

  constructor(
    private readonly backend: () => Promise<JobsBackend> = fetchJobs,
    private readonly readFirst = readFirstJobs,
  ) {}

  getState = () => this.#state;
  subscribe = this.#listeners.subscribe;

  /** The post as this feed has it; always the same function. */
  find = (jobId: string) => this.#state.jobs.find(({ id }) => id === jobId);

  /** Shows the first page; answers to earlier questions are dropped. */
  async ask(question: JobsQuestion) {
    this.#question = question;
    const stored = this.#recall(question);
    if (stored) {
      this.#show(stored);
      return;
    }
    this.#cursor = null;
    const lastVisit = question.search === null ? readOpeningPosts(keyOf(question)) : [];
    this.#publish({
      ...(lastVisit.length > 0 && { jobs: lastVisit.map(withPictures), answers: null }),
      fromLastVisit: lastVisit.length > 0,
      loading: true,
      hasMore: true,
      loadingMore: false,
      refreshing: false,
      failed: false,
      moreFailed: false,
    });
    await this.#loadFirst(question);
  }

  /** Loads the first page anew, past the caches. */
  refresh = async () => {
    if (!this.#question || this.#state.refreshing) return;
    this.#publish({ refreshing: true });
    await this.#loadFirst(this.#question);
  };

  /**
   * Loads the first page anew once it is old. What shows stays until then, and stays for good when `isWelcome` says no:
   * who has read on in the meantime keeps the place.
   */
  renew = async (isWelcome: () => boolean) => {
    const { loading, loadingMore, refreshing } = this.#state;
    if (!this.#question || loading || loadingMore || refreshing || this.#recall(this.#question)) return;
    await this.#loadFirst(this.#question, isWelcome);
  };

  loadMore = async () => {
    const { hasMore, loadingMore, loading, refreshing } = this.#state;
    const question = this.#question;
    const after = this.#cursor;
    if (!question || !after || !hasMore || loadingMore || loading || refreshing) return;
    this.#publish({ loadingMore: true, moreFailed: false });
    try {
      const { fetchJobsPage } = await this.backend();
      const page = await askAgain(() => fetchJobsPage(question.filter, after));
      rememberPosts(page.jobs);
      if (this.#cursor !== after) return; // another list has taken the place of this one
      const jobs = [...this.#state.jobs, ...page.jobs.map(withPictures)];
      const whole = { ...page, jobs, cursor: page.cursor ?? after };
      this.#remember(question, whole);
      this.#show(whole);
      void loadPicturesOf(page.jobs).then(this.#showPictures);
    } catch {
      if (this.#cursor === after) this.#publish({ loadingMore: false, moreFailed: true });
    }
  };

  /** The backend answers again: what could not be asked then is asked now. */
  reconnect() {
    this.#reconnections++;
    if (this.#state.failed || this.#isRemembered) void this.refresh();
    else if (this.#state.moreFailed) void this.loadMore();
  }

  /** Answers that are still on their way change nothing any more. */
  close() {
    this.#question = null;
  }

  async #loadFirst(question: JobsQuestion, isWelcome = () => true) {
    await null; // a profile that this device remembers changes the question in the same breath
    if (question !== this.#question) return;
    const reconnections = this.#reconnections;
    try {
      const page = await askAgain(() => this.#readFirstPage(question));
      rememberPosts(page.jobs);
      if (question !== this.#question || !isWelcome()) return;
      this.#remember(question, page);
      this.#keepForNextVisit(question, page);
      this.#show(page);
      const pictured = question.search === null ? page.jobs : page.jobs.slice(0, PICTURED_RESULTS);
      void loadPicturesOf(pictured).then(this.#showPictures);
      // With a whole line nobody would say that these are not all.
      if (page.isRemembered && (await checkConnection()) && question === this.#question)
        this.#publish({ failed: true });
    } catch {
      if (question === this.#question) this.#publish({ loading: false, refreshing: false, failed: true });
    }
    // Asked without a connection, answered after its return: nobody would ask again.
    const isOld = this.#state.failed || this.#isRemembered;
    if (isOld && question === this.#question && reconnections !== this.#reconnections) await this.refresh();
  }

  async #readFirstPage(question: JobsQuestion): Promise<JobsPage> {
    const { filter, search } = question;
    // The document client may take a while to notice that the line is back, and answer with what it remembers.
    const isBehind = this.#isRemembered || this.#state.failed;
    if (search === null && (isBehind || !this.#openingKey)) {
      const page = await this.readFirst(filter).catch(() => null);
      if (page) return page;
    }
    const { fetchJobsPage, searchJobs } = await this.backend();
    if (search !== null) return searchJobs(search, MOST_RESULTS);
    const page = await fetchJobsPage(filter, null);
    // The client remembers only what came through it, which begins behind the first posts.
    const opening = page.isRemembered ? readOpeningPosts(keyOf(question)) : [];
    return opening.length > 0 ? { ...pageOf(opening, true), hasMore: true } : page;
  }

  #show({ jobs, cursor, hasMore, isRemembered }: JobsPage) {
    this.#cursor = cursor;
    this.#isRemembered = isRemembered;
    this.#publish({
      jobs: jobs.map(withPictures),
      answers: this.#question?.search ?? null,
      hasMore,
      loading: false,
      loadingMore: false,
      refreshing: false,
      failed: false,
      moreFailed: false,
      fromLastVisit: false,
    });
  }

  /** Of the list as it stands by now: a changed post is another object, the others stay the same. */
  #showPictures = () => {
    const { jobs } = this.#state;
    const pictured = jobs.map(withPictures);
    if (pictured.some((job, at) => job !== jobs[at])) this.#publish({ jobs: pictured });
  };

  #recall(question: JobsQuestion) {
    const key = keyOf(question);
    if (question.search === null) return young(this.#pages.get(key), FILTER_LIFETIME);
    return this.#lastSearch?.key === key ? young(this.#lastSearch.page, SEARCH_LIFETIME) : undefined;
  }

  #remember(question: JobsQuestion, page: JobsPage) {
    if (page.isRemembered) return;
    const stored = { ...page, storedAt: Date.now() };
    if (question.search === null) this.#pages.set(keyOf(question), stored);
    else this.#lastSearch = { key: keyOf(question), page: stored };
  }

  #keepForNextVisit(question: JobsQuestion, { jobs, isRemembered }: JobsPage) {
    if (isRemembered || question.search !== null) return;
    const key = keyOf(question);
    this.#openingKey ??= key;
    if (key === this.#openingKey) writeOpeningPosts(key, jobs);
  }

  #publish(change: Partial<JobFeedState>) {
    this.#state = { ...this.#state, ...change };
    this.#listeners.tell();
  }
}

const young = (stored: Stored | undefined, lifetime: number) =>
  stored && Date.now() - stored.storedAt < lifetime ? stored : undefined;

const keyOf = ({ filter, search }: JobsQuestion) => JSON.stringify([search, filter]);

/** Lets the feed of somebody who has not opened it yet begin without a connection. Costs a few kilobytes, once. */
export async function keepFirstPosts(filter: JobsQueryFilter) {
  const key = keyOf({ filter, search: null });
  if (readOpeningPosts(key).length === 0) writeOpeningPosts(key, (await readFirstJobs(filter)).jobs);
}
