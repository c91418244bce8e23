import { beforeEach, expect, test, vi } from 'vitest';
import type { ChatStreamNode } from '@/services/assistants/chatStreamNode';
import { MentorAnswer } from './MentorAnswer';

const store = vi.hoisted(() => ({ endAnswer: vi.fn(), isEndedOnServer: vi.fn(), storeDuration: vi.fn() }));
vi.mock('./chatStore', () => store);
type Listener = { onProgress: (progress: ChatStreamNode) => void; onSilence: () => Promise<boolean> };
const stream = vi.hoisted(() => ({ leave: vi.fn(), stop: vi.fn(), arm: vi.fn(), listener: {} as Listener }));
vi.mock('@/services/assistants/followAnswer', () => ({
  followAnswer: (_place: unknown, listener: Listener) => Object.assign(stream, { listener }),
}));

const place = { uid: 'u', conversation: 's', messageId: 'm' };
const failure = (code: string, message = '') => Object.assign(new Error(message), { code });
const begin = () => new MentorAnswer(place, Date.now(), () => {});

beforeEach(() => {
  vi.clearAllMocks();
  store.endAnswer.mockResolvedValue(undefined);
  store.storeDuration.mockResolvedValue(undefined);
});

test('two minutes of silence end an answer, as soon as that can be written', async () => {
  const answer = begin();
  store.endAnswer.mockRejectedValueOnce(failure('unavailable'));
  expect(await stream.listener.onSilence()).toBe(false);
  expect(answer.isOver).toBe(false);
  expect(await stream.listener.onSilence()).toBe(true);
  expect(answer.isOver).toBe(true);
  const text = '⏱️ Sunucu zaman aşımına uğradı Kaptan.';
  expect(store.endAnswer).toHaveBeenLastCalledWith(place, { text, isTimeout: true, isError: true });
});

test('a lost request leaves the answer to the server, unless that has ended it', async () => {
  const answer = begin();
  store.isEndedOnServer.mockRejectedValueOnce(failure('unavailable')).mockResolvedValueOnce(false);
  await answer.requestFailed(failure('functions/unavailable'));
  await answer.requestFailed(failure('functions/internal'));
  expect([answer.isOver, store.endAnswer.mock.calls]).toEqual([false, []]);
  store.isEndedOnServer.mockResolvedValueOnce(true);
  await answer.requestFailed(failure('functions/unknown'));
  expect([answer.isOver, store.endAnswer.mock.calls]).toEqual([true, []]);
});

test('a refused request ends the answer with its words', async () => {
  const answer = begin();
  store.endAnswer.mockRejectedValueOnce(failure('unavailable'));
  await answer.requestFailed(failure('functions/unauthenticated', 'Oturum'));
  expect(stream.arm).toHaveBeenCalledWith(15_000);
  await answer.requestFailed(failure('functions/unauthenticated'));
  expect(store.endAnswer).toHaveBeenLastCalledWith(place, {
    text: 'Bir sorun oluştu Kaptan, tekrar deneyelim. 🔄',
    isError: true,
  });
  expect(answer.isOver).toBe(true);
});

test('an answer stopped before its first word says that it was stopped', () => {
  begin().stop();
  expect(store.endAnswer).toHaveBeenCalledWith(place, { text: 'Yanıt durduruldu.', reasoningContent: null });
  expect(stream.stop).toHaveBeenCalledOnce();
});

test('only who has seen an answer being made tells how long that took', () => {
  const progress = {
    status: 'streaming',
    text: 'Evet',
    steps: [],
    tools_history: [],
  } as unknown as ChatStreamNode;
  const done = { ...progress, status: 'done' };
  begin();
  stream.listener.onProgress(done);
  expect(store.storeDuration).not.toHaveBeenCalled();
  begin();
  stream.listener.onProgress(progress);
  stream.listener.onProgress(done);
  expect(store.storeDuration).toHaveBeenCalledOnce();
});
