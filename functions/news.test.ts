/*
 * Runs the callable news functions against a local backend and checks what they leave in the
 * database. One signed-in client makes the calls, while the admin side of the same backend plants
 * the articles and reads the results back. The backend is shared between the cases, which keep
 * apart by using different article ids.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, moveIn } from '../tests/support/people';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
let reader: Client;

beforeAll(async () => {
  backend = await LocalBackend.start();
  await moveIn(backend.admin);
  reader = await backend.signIn(addressOf('seafarer'));
});
// When start() itself fails, backend is still unset, and a TypeError here would only add to the
// real error.
afterAll(() => backend?.stop());

/**
 * A refused call does not throw: its result is then the error code as a string, which the cases
 * compare directly.
 */
const call = (name: string, newsId: unknown, data = {}) => callFunction(reader, name, { newsId, ...data });
const stored = async (path: string) => (await backend.admin.db.doc(path).get()).data();

it('an opened article counts as a view, its end does not, and once finished it stays so', async () => {
  await backend.admin.db.doc('news/n7').set({ title: 'Haber' });
  const visit = 'users/seafarer/news_history/n7';
  await call('incrementNewsView', 'n7');
  // toEqual rules out further fields, so merely opening writes neither progress nor completion.
  expect(await stored(visit)).toEqual({ readAt: expect.anything() });
  await call('incrementNewsView', 'n7', { readProgress: 1, completed: true });
  await call('incrementNewsView', 'n7');
  expect(await stored(visit)).toMatchObject({ completed: true, readProgress: 1 });
  // Three calls, two views: the first and third open the article, the second carries progress and
  // adds nothing.
  expect(await stored('news/n7')).toEqual({ title: 'Haber', viewCount: 2 });
});

it('of a much-read article some readers count for all', async () => {
  await backend.admin.db.doc('news/n9').set({ viewCount: 400 });
  await Promise.all(Array.from({ length: 40 }, () => call('incrementNewsView', 'n9')));
  const { viewCount } = (await stored('news/n9'))!;
  // The exact count is left open. From 400, an even result fits steps of an even size; 480 would
  // be 400 + 40 × 2.
  expect(viewCount % 2).toBe(0);
  expect(viewCount).toBeGreaterThan(400);
  expect(viewCount).toBeLessThan(480); // as with 40 counted double
});

it('an article that nobody knows leaves no trace, and no id leads elsewhere', async () => {
  await call('incrementNewsView', 'gone');
  expect([await stored('news/gone'), await stored('users/seafarer/news_history/gone')]).toEqual([
    undefined,
    undefined,
  ]);
  // A slash would turn the id into a deeper path, an empty id names no document, and a number is
  // no id.
  for (const name of ['incrementNewsView', 'toggleNewsBookmark'])
    for (const id of ['n7/comments/c1', '', 5])
      expect(await call(name, id)).toBe('functions/invalid-argument');
  expect(await call('toggleNewsBookmark', 'gone')).toBe('functions/not-found');
});

it('keeps an article with what a list shows of it, and lets go of one that is gone', async () => {
  const shown = { title: 'Haber', category: 'Kaza' }; // outlets leave fields out
  await backend.admin.db.doc('news/n8').set({ ...shown, summary: 'Özet' });
  expect(await call('toggleNewsBookmark', 'n8')).toEqual({ bookmarked: true });
  const bookmark = 'users/seafarer/news_bookmarks/n8';
  expect(await stored(bookmark)).toEqual({ ...shown, savedAt: expect.anything() });
  await backend.admin.db.doc('news/n8').delete();
  // The article is deleted by now, so letting go has to work from the bookmark alone.
  expect(await call('toggleNewsBookmark', 'n8')).toEqual({ bookmarked: false });
  expect(await stored(bookmark)).toBeUndefined();
});
