import type { StorageReference } from 'firebase/storage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { uploadWithRetry } from './uploadWithRetry';

const { attempts } = vi.hoisted(() => ({ attempts: [] as (Error | null)[] }));
vi.mock('firebase/storage', () => ({
  getDownloadURL: async () => 'https://file',
  uploadBytesResumable: () => {
    const error = attempts.shift();
    return {
      on: (_event: string, report: (progress: object) => void) => {
        for (const bytesTransferred of [1, 3, 2]) report({ bytesTransferred, totalBytes: 3 });
      },
      // biome-ignore lint/suspicious/noThenProperty: an upload task is awaited like a promise
      then: (done: () => void, fail: (error: Error) => void) => (error ? fail(error) : done()),
    };
  },
}));

const getIdToken = vi.hoisted(() => vi.fn());
vi.mock('./auth', () => ({ auth: { currentUser: { getIdToken } } }));

const lost = new Error('A network error occurred');
const refused = Object.assign(new Error('no'), { code: 'storage/unauthorized' });
const target = {} as StorageReference;

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('two lost connections are waited out, 2 and 4 seconds', async () => {
  attempts.splice(0, 9, lost, lost, null);
  const percents: number[] = [];
  const upload = uploadWithRetry(target, new Uint8Array(3), (percent) => percents.push(percent));
  await vi.advanceTimersByTimeAsync(5_999);
  expect(percents).toEqual([33, 100, 33, 100]);
  await vi.advanceTimersByTimeAsync(1);
  expect(await upload).toBe('https://file');
});

test.each([
  ['a refusal, when a new token is refused too', [refused, refused], refused],
  ['the third lost connection', [lost, lost, lost], lost],
])('fails with %s', async (_name, errors, error) => {
  attempts.splice(0, 9, ...errors, null);
  const failure = expect(uploadWithRetry(target, new Uint8Array(3))).rejects.toBe(error);
  await vi.advanceTimersByTimeAsync(6_000);
  await failure;
  expect(attempts).toEqual([null]);
});

test('an old token is renewed', async () => {
  attempts.splice(0, 9, refused, null);
  expect(await uploadWithRetry(target, new Uint8Array(3))).toBe('https://file');
  expect(getIdToken).toHaveBeenCalledWith(true);
});
