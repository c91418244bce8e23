import { beforeEach, expect, test, vi } from 'vitest';
import { FunctionCallError } from '@/services/backend/callFunction';
import { buildChatHistory } from './buildChatHistory';
import { getGeminiResponse } from './getGeminiResponse';

const callFunction = vi.hoisted(() => vi.fn());
vi.mock('@/services/backend/callFunction', async (original) => ({
  ...(await original<object>()),
  callFunction,
}));
beforeEach(() => void callFunction.mockReset());

const ask = (more: object = {}) => getGeminiResponse({ userMessage: 'Merhaba', ...more });
const streamId = { userId: 'u', sessionId: 's', messageId: 'm' };

test.each([
  ['functions/internal', 'deadline passed', 'yoğun vardiyada'],
  ['functions/deadline-exceeded', '', 'yoğun vardiyada'],
  ['functions/unavailable', '', 'Bağlantıda dalgalanma'],
  ['functions/unauthenticated', '', 'Oturum süreniz doldu'],
  ['functions/invalid-argument', '', 'Mesaj formatında'],
  ['functions/internal', 'x', 'yoğun vardiyada'],
  ['functions/resource-exhausted', 'x', 'vardiya değişiminde'],
])('%s "%s" is told as "%s" and keeps its code', async (code, message, told) => {
  callFunction.mockRejectedValue(new FunctionCallError(code, message));
  await expect(ask({ streamId })).rejects.toMatchObject({ code, message: expect.stringContaining(told) });
  expect(callFunction).toHaveBeenCalledOnce(); // the server may have begun
});

test('without a place for its progress a lost request is sent once more', async () => {
  vi.useFakeTimers();
  callFunction.mockRejectedValueOnce(new FunctionCallError('functions/unavailable', ''));
  callFunction.mockResolvedValueOnce({ text: 'Selam', model: 'x' });
  const answer = ask();
  await vi.advanceTimersByTimeAsync(1500);
  expect(await answer).toBe('Selam');
  vi.useRealTimers();
  callFunction.mockResolvedValue({ text: 'Selam', model: 'x' });
  expect(await ask({ useDeepSeek: true })).toEqual({ text: 'Selam', model: 'x' });
  callFunction.mockResolvedValue('Selam');
  expect(await ask()).toBe('Selam');
});

test('the history is short, and says what an answer was made of', () => {
  const call = (count: number) => ({
    name: 'a',
    input: '',
    sources: Array(count).fill({ url: 'https://a' }),
  });
  const [user, ai, plain, old] = buildChatHistory([
    { sender: 'user', text: 'x'.repeat(601) },
    { sender: 'ai', text: 'Bak', toolsHistory: [call(3), call(0)] },
    { sender: 'ai', text: `${'y'.repeat(1499)}😀`, toolsHistory: [call(0)] },
    { sender: 'model' },
  ]);
  expect(user?.text).toBe(`${'x'.repeat(600)}...`);
  expect(ai?.text).toBe('Bak\n[bu cevap 2 araç çağrısı ve 3 web kaynağı kullanılarak üretildi]');
  expect(plain?.text, 'no half emoji').toBe(
    `${'y'.repeat(1499)}...\n[bu cevap 1 araç çağrısı kullanılarak üretildi]`,
  );
  expect(old).toEqual({ sender: 'ai', text: '' });
  expect(buildChatHistory(Array(20).fill({ sender: 'user', text: '' }))).toHaveLength(15);
  expect(buildChatHistory(undefined)).toEqual([]);
});
