/*
 * Checks against a fake library that events wait for consent and that stopping discards them. The
 * tested module keeps its state from one test to the next, so `stopAnalytics` has to run before
 * each; `sent` and `setCollection` record what reaches the library.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { initAnalyticsIfAllowed, isMeasurementIdSet, logEvent, stopAnalytics } from './analytics';

const { sent, setCollection } = vi.hoisted(() => ({ sent: [] as string[], setCollection: vi.fn() }));
vi.mock('@/services/settings', () => ({ firebaseConfig: { measurementId: 'G-1' } }));
vi.mock('./app', () => ({ app: {} }));
vi.mock('firebase/analytics', () => ({
  isSupported: async () => true,
  getAnalytics: () => ({}),
  setAnalyticsCollectionEnabled: setCollection,
  logEvent: (_analytics: object, eventName: string) => sent.push(eventName),
}));

const logMany = async (from: number, to: number) => {
  for (let n = from; n < to; n++) await logEvent(`e${n}`);
};
beforeEach(async () => {
  await stopAnalytics();
  sent.length = 0;
});

test('the first 50 events wait for the consent and go out in their order', async () => {
  // Of the 60 events, `e50` to `e59` find the queue full and are dropped.
  await logMany(0, 60);
  // Without an argument `allowed` is false, so the queue stays as it is.
  await initAnalyticsIfAllowed();
  expect(sent).toEqual([]);
  await initAnalyticsIfAllowed(true);
  await logEvent('live');
  expect(sent).toEqual([...Array.from({ length: 50 }, (_, n) => `e${n}`), 'live']);
});

test('nothing of an account reaches the next one', async () => {
  await initAnalyticsIfAllowed(true);
  await stopAnalytics();
  expect(setCollection).toHaveBeenLastCalledWith({}, false);
  // This one is queued, as analytics is stopped; the next stop empties the queue before the new
  // start could send it.
  await logEvent('guest');
  await stopAnalytics();
  await initAnalyticsIfAllowed(true);
  expect(setCollection).toHaveBeenLastCalledWith({}, true);
  expect(sent).toEqual([]);
});

test.each([[undefined], [''], ['G-XXXXXXXXXX'], ['undefined']])('%s is no measurement id', (id) => {
  expect(isMeasurementIdSet(id)).toBe(false);
});
