/*
 * Checks how links to chat files are fetched in batches, kept for a while and asked for again, and
 * which attachments get an address without a question. A mocked backend answers by path, and the
 * fake clock drives both the batch window and the age of kept links. Those links live in the
 * module and outlast a single call, so cases that count questions use paths of their own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { callFunction } from '@/services/backend/callFunction';
import { ekBaglantisi, ekBaglantisiYoldan, ekGosterimAdresi, ekleriOnceHazirla, ekYolu } from './ekler';

vi.mock('@/services/backend/connection', () => ({ checkConnection: async () => true }));
vi.mock('@/services/backend/callFunction', () => ({ callFunction: vi.fn() }));
const ask = vi.mocked(callFunction);
const CHAT = { chatType: 'direct', chatId: 'a_b' } as const;
const HOUR = 3_600_000;
const file = (path: string) => ({ documentData: { path, name: 'a', type: 'image/webp' } });
const stored = (folder: string) =>
  `http://127.0.0.1:9199/v0/b/demo-keldo.appspot.com/o/${folder}%2Fa_b%2Fx%201.jpg?alt=media`;

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(Date.now() + 2 * HOUR); // no answer of an earlier test holds
  ask.mockReset();
  ask.mockImplementation(async (_, payload) => {
    const paths = (payload as { paths: string[] }).paths;
    // A path with "gone" in it gets null, the answer for a file that no longer exists.
    const urls = paths.map((path) => [path, path.includes('gone') ? null : `link:${path}`]);
    return { urls: Object.fromEntries(urls), expiresInMs: HOUR };
  });
  return () => vi.useRealTimers();
});

const both = async <Result>(work: Promise<Result>) => {
  // 40 ms outlasts the batch window of 30 ms; with the clock standing still the batch would never
  // be sent and the work never settle.
  await vi.advanceTimersByTimeAsync(40);
  return work;
};

test('files are asked for together, at most 60 at once, and each only once', async () => {
  const paths = Array.from({ length: 61 }, (_, index) => `chat_uploads/a_b/x/${index}`);
  await both(ekleriOnceHazirla(CHAT, [...paths, ...paths].map(file)));
  expect(ask.mock.calls.map(([, payload]) => (payload as { paths: string[] }).paths.length)).toEqual([60, 1]);
  // Answered from the kept links, so the clock need not move.
  expect(await ekBaglantisiYoldan(CHAT, paths[0]!)).toBe(`link:${paths[0]}`);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a link is renewed before it ends, a missing file is looked for after ten minutes', async () => {
  const times = async (path: string, pause: number) => {
    ask.mockClear();
    await both(ekBaglantisiYoldan(CHAT, path));
    await vi.advanceTimersByTimeAsync(pause);
    await both(ekBaglantisiYoldan(CHAT, path));
    return ask.mock.calls.length;
  };
  // An hour less the five minutes of safety leaves 55 minutes: after 54 the link still holds,
  // after 56 it is asked for again.
  expect(await times('there1', 54 * 60_000)).toBe(1);
  expect(await times('there2', 56 * 60_000)).toBe(2);
  expect(await times('gone1', 9 * 60_000)).toBe(1);
  expect(await times('gone2', 11 * 60_000)).toBe(2);
});

test('a question that failed says nothing of the file, and is asked again', async () => {
  ask.mockRejectedValueOnce(new Error('no answer'));
  expect(await both(ekBaglantisiYoldan(CHAT, 'there3'))).toBe('link:there3');
  ask.mockRejectedValue(new Error('no answer'));
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it comes.
  const refused = expect(ekBaglantisiYoldan(CHAT, 'there4')).rejects.toThrow('no answer');
  await vi.advanceTimersByTimeAsync(40);
  await refused;
});

test('older messages name their file by a link, and papers of a profile are opened only by asking', async () => {
  expect(ekYolu({ imageUrl: stored('chat_uploads') })).toBe('chat_uploads/a_b/x 1.jpg');
  expect(ekYolu({ imageUrl: stored('photos') })).toBeUndefined();
  // "%E0" followed by "%2F" is no valid UTF-8, so decoding throws and the link counts as naming no
  // path.
  expect(ekYolu({ imageUrl: stored('chat_uploads%2F%E0') })).toBeUndefined();
  expect(await ekGosterimAdresi(CHAT, { imageUrl: stored('photos') })).toBe(stored('photos'));
  expect(await ekGosterimAdresi(CHAT, { imageUrl: 'https://evil.example/a.jpg' })).toBeNull();

  const paper = { docOwnerUid: 'a', docId: 'passport', name: 'Pasaport', type: 'application/pdf' };
  const message = { id: 'm1', documentData: paper };
  expect(await ekGosterimAdresi(CHAT, message)).toBeNull();
  ask.mockResolvedValue({ url: 'link' });
  expect(await ekBaglantisi(CHAT, message)).toBe('link');
  expect(ask).toHaveBeenCalledWith('getSecureDocumentUrl', {
    ...{ uid: 'a', docId: 'passport', messageId: 'm1' },
    ...CHAT,
  });
});
