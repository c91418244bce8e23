// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { FILTER_LIFETIME, JobFeed } from './JobFeed';
import { type JobsPage, pageOf } from './jobsPage';

type Answer = { resolve: (page: JobsPage) => void; reject: (error: Error) => void };
const line = vi.hoisted(() => ({ isThere: false }));
vi.mock('@/services/backend/connection', () => ({ checkConnection: async () => line.isThere }));

let answers: Answer[];
let feed: JobFeed;
const ask = () => new Promise<JobsPage>((resolve, reject) => answers.push({ resolve, reject }));
const openFeed = () => new JobFeed(async () => ({ fetchJobsPage: ask, searchJobs: ask }), ask);
beforeEach(() => {
  localStorage.clear();
  answers = [];
  line.isThere = false;
  feed = openFeed();
});

const page = (ids: string, hasMore = true, isRemembered = false): JobsPage => ({
  ...pageOf(
    [...ids].map((id) => ({ id, status: 'active' })),
    isRemembered,
  ),
  hasMore,
});
const asked = (count: number) => vi.waitFor(() => expect(answers).toHaveLength(count));
const shown = () =>
  feed
    .getState()
    .jobs.map(({ id }) => id)
    .join('');
const all = { filter: {}, search: null };
const urgent = { filter: { isEmergency: true }, search: null };

test('only the newest question is answered', async () => {
  void feed.ask(all);
  await asked(1);
  const second = feed.ask(urgent);
  await asked(2);
  answers[1]!.resolve(page('xy'));
  await second;
  answers[0]!.resolve(page('ab'));
  await new Promise((later) => setTimeout(later));
  expect(shown()).toBe('xy');
});

test('pages follow each other once, and a recent list needs no question', async () => {
  const first = feed.ask(all);
  await asked(1);
  answers[0]!.resolve(page('ab'));
  await first;
  const more = Promise.all([feed.loadMore(), feed.loadMore()]);
  await asked(2);
  answers[1]!.resolve(page('cd', false));
  await more;
  await feed.loadMore();
  expect([shown(), answers.length, feed.getState().hasMore]).toEqual(['abcd', 2, false]);

  void feed.ask(urgent);
  await asked(3);
  await feed.ask(all);
  expect([shown(), answers.length]).toEqual(['abcd', 3]);
  vi.useFakeTimers({ now: Date.now() + FILTER_LIFETIME, toFake: ['Date'] });
  void feed.ask(all);
  vi.useRealTimers();
  await asked(4);
});

test('an old list is renewed in place, unless its reader has gone on meanwhile', async () => {
  const first = feed.ask(all);
  await asked(1);
  answers[0]!.resolve(page('ab'));
  await first;
  await feed.renew(() => true);
  expect(answers).toHaveLength(1);

  vi.useFakeTimers({ now: Date.now() + FILTER_LIFETIME, toFake: ['Date'] });
  for (const [ids, isWelcome] of [
    ['xab', false],
    ['xa', true],
  ] as const) {
    const before = answers.length;
    const renewal = feed.renew(() => isWelcome);
    await asked(before + 1);
    expect(feed.getState().loading).toBe(false);
    answers[before]!.resolve(page(ids));
    await renewal;
    expect(shown()).toBe(isWelcome ? 'xa' : 'ab');
  }
  vi.useRealTimers();
});

test('a failure leaves what shows, and the next connection goes on from there', async () => {
  const first = feed.ask(all);
  await asked(1);
  answers[0]!.resolve(page('ab'));
  await first;
  const more = feed.loadMore();
  await asked(2);
  answers[1]!.reject(new Error('network unavailable'));
  await more;
  expect([shown(), feed.getState().moreFailed, feed.getState().loadingMore]).toEqual(['ab', true, false]);
  feed.reconnect();
  await asked(3);
  answers[2]!.resolve(page('c'));
  await vi.waitFor(() => expect([shown(), feed.getState().moreFailed]).toEqual(['abc', false]));
});

test('while the line is whole, a failed question is asked once more before anybody hears of it', async () => {
  line.isThere = true;
  const first = feed.ask(all);
  await asked(1);
  answers[0]!.resolve(page('ab'));
  await first;
  const refuse = async (from: number, to: number) => {
    for (let at = from; at < to; at++) {
      await asked(at + 1);
      answers[at]!.reject(new Error('internal'));
    }
  };
  const second = feed.ask(urgent);
  await refuse(1, 3);
  await second;
  expect([shown(), feed.getState().failed]).toEqual(['ab', true]);
  const third = feed.refresh();
  await refuse(3, 5);
  await asked(6);
  answers[5]!.resolve(page('xy'));
  await third;
  expect([shown(), feed.getState().failed]).toEqual(['xy', false]);
});

test.each(['remembered', 'failed'])(
  'a connection that returns before a %s answer is not missed',
  async (kind) => {
    const first = feed.ask(all);
    await asked(1);
    feed.reconnect();
    answers[0]!.reject(new Error('network unavailable'));
    await asked(2);
    if (kind === 'failed') answers[1]!.reject(new Error('network unavailable'));
    else answers[1]!.resolve(page('ab', true, true));
    await asked(3);
    answers[2]!.resolve(page('cab'));
    await first;
    expect([shown(), feed.getState().failed]).toEqual(['cab', false]);
  },
);

test("the last visit's posts stand until the backend answers, for the same question only", async () => {
  const first = feed.ask(all);
  await asked(1);
  answers[0]!.resolve(page('ab'));
  await first;

  feed = openFeed();
  void feed.ask(urgent);
  expect([shown(), feed.getState().fromLastVisit]).toEqual(['', false]);
  const second = feed.ask(all);
  expect([shown(), feed.getState().loading]).toEqual(['ab', true]);
  await asked(2);
  answers[1]!.resolve(page('cab'));
  await second;
  expect([shown(), feed.getState().loading]).toEqual(['cab', false]);
});

test('without a connection the list begins with the last visit and goes on with what the device remembers', async () => {
  const first = feed.ask(all);
  await asked(1);
  answers[0]!.resolve(page('ab'));
  await first;

  feed = openFeed();
  const second = feed.ask(all);
  await asked(2);
  answers[1]!.reject(new Error('unavailable'));
  await asked(3);
  answers[2]!.resolve(page('cd', false, true));
  await second;
  expect([shown(), feed.getState().loading]).toEqual(['ab', false]);
  const more = feed.loadMore();
  await asked(4);
  answers[3]!.resolve(page('cd', false, true));
  await more;
  expect(shown()).toBe('abcd');
});
