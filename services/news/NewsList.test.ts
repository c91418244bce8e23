// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest';
import type { NewsItem } from './newsItem';

const MINUTE = 60_000;
const NOW = Date.UTC(2026, 2, 1, 12);
const KEY = '@keldo_news_cache_v1';
const FAILURE = 'Haberler yüklenirken bir hata oluştu.';

/** The later, the newer; times as the client reads them, with parts of a second. */
const item = (number: number) =>
  ({
    id: `n${number}`,
    publishedAt: { seconds: NOW / 1000 - 10_000 + number, nanoseconds: 5e8 },
  }) as NewsItem;
const page = (newest: number, size = 15) => Array.from({ length: size }, (_, at) => item(newest - at));
const lost = async (): Promise<NewsItem[]> => {
  throw new Error('network unavailable');
};

const keep = (data: NewsItem[], age: number, version = 6) =>
  localStorage.setItem(KEY, JSON.stringify({ version, data, savedAt: NOW - age }));
const kept = () => JSON.parse(localStorage.getItem(KEY) ?? 'null')?.data.length;

/** A screen of a page that has just been opened. */
async function openList(
  fetchFirst: () => Promise<NewsItem[]>,
  { cacheOnly = false, further = [page(100)] } = {},
) {
  vi.resetModules();
  const { NewsList } = await import('./NewsList');
  const first = vi.fn(fetchFirst);
  const pages = [...further];
  const list = new NewsList(cacheOnly, {
    fetchFirst: first,
    fetchFurther: async () => pages.shift() ?? page(100),
  });
  const atOnce = list.getState().news.length;
  await list.open();
  return { list, first, atOnce, shown: () => list.getState().news.length };
}

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now: NOW });
  return () => vi.useRealTimers();
});

type Case = { age: number; version?: number; atOnce: number; asked: number; shown: number };
it.each<[string, Case]>([
  ['3 minutes old: shown, and nobody is asked', { age: 3 * MINUTE, atOnce: 2, asked: 0, shown: 2 }],
  ['10 minutes old: shown until the answer', { age: 10 * MINUTE, atOnce: 2, asked: 1, shown: 15 }],
  ['25 hours old: as if there were none', { age: 1500 * MINUTE, atOnce: 0, asked: 1, shown: 15 }],
  ['of another version', { age: 0, version: 5, atOnce: 0, asked: 1, shown: 15 }],
])('a copy %s', async (_, { age, version, ...expected }) => {
  keep(page(2, 2), age, version);
  const { atOnce, first, shown } = await openList(async () => page(50));
  expect({ atOnce, asked: first.mock.calls.length, shown: shown() }).toEqual(expected);
});

it('an article screen is content with a copy of any age', async () => {
  keep(page(2, 2), 23 * 60 * MINUTE);
  expect((await openList(lost, { cacheOnly: true })).first).not.toHaveBeenCalled();
});

it('a failed load never looks like "no news" and never takes a copy away', async () => {
  const nothing = await openList(lost);
  expect(nothing.list.getState()).toMatchObject({ error: FAILURE, loading: false });
  expect(kept()).toBeUndefined();

  keep(page(2, 2), 10 * MINUTE);
  const good = await openList(lost);
  expect(good.list.getState()).toMatchObject({ error: null, loading: false });
  expect([good.shown(), kept()]).toEqual([2, 2]);

  keep(page(2, 2), 25 * 60 * MINUTE);
  const old = await openList(lost);
  expect([old.shown(), kept(), old.list.getState().error]).toEqual([0, 2, FAILURE]);
});

it('says that there is no news when the server says so', async () => {
  const { list } = await openList(async () => []);
  expect(list.getState()).toMatchObject({ news: [], error: null, hasMore: false });
  expect(kept()).toBe(0);
});

it('holds 165 items at most', async () => {
  const { list, shown } = await openList(async () => page(500));
  for (let pages = 0; pages < 12; pages++) await list.loadMore();
  expect([shown(), kept(), list.getState().hasMore]).toEqual([165, 165, false]);
  localStorage.clear();
  const short = await openList(async () => page(500, 14));
  expect(short.list.getState().hasMore).toBe(false);
});

it('counts what has appeared since, but not the newest item that it knows', async () => {
  const answers = [page(50), page(50, 5), page(52, 5), page(60, 5)];
  const { list } = await openList(async () => answers.shift()!);
  const counts: number[] = [];
  while (answers.length) {
    await list.checkForNew();
    counts.push(list.getState().newCount);
  }
  expect(counts).toEqual([0, 2, 5]);
});

it('an answer after the screen has gone changes nothing', async () => {
  let answer = (_: NewsItem[]) => {};
  const late = new Promise<NewsItem[]>((resolve) => {
    answer = resolve;
  });
  vi.resetModules();
  const { NewsList } = await import('./NewsList');
  const list = new NewsList(false, { fetchFirst: () => late, fetchFurther: lost });
  const opened = list.open();
  list.close();
  answer(page(50));
  await opened;
  expect([list.getState().news.length, kept()]).toEqual([0, undefined]);
});

it('remembers the newest 500 read items', async () => {
  vi.resetModules();
  localStorage.setItem('@keldo_read_news_v1', JSON.stringify(page(500, 500).map(({ id }) => id)));
  const { readNews } = await import('./readNews');
  readNews.mark('n501');
  const stored = JSON.parse(localStorage.getItem('@keldo_read_news_v1')!);
  expect([stored.length, stored[0], stored.at(-1)]).toEqual([500, 'n499', 'n501']);
});
