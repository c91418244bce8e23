import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { parseShipPdf } from './parseShipPdf';

const callFunction = vi.hoisted(() => vi.fn());
vi.mock('@/services/backend/callFunction', () => ({ callFunction }));
vi.mock('@/services/backend/requireConnection', () => ({ requireConnection: async () => {} }));

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  callFunction.mockReset();
});

test.each([
  ['Error 429: quota', 1, 'Yapay zeka kotası doldu'],
  ['503 after 429', 2, 'Yapay zeka kotası doldu'],
  ['PERMISSION_DENIED', 1, 'Yetki hatası'],
  ['permission_denied', 1, 'Beklenmeyen bir hata oluştu. Lütfen tekrar deneyin'],
  ['The model is Overloaded', 2, 'Yapay zeka servisi şu anda yoğun'],
  ['Belge işlenemedi.', 1, 'Bu belgenin düzeni yapay zeka tarafından net okunamadı'],
  ['', 1, 'Beklenmeyen bir hata oluştu. Lütfen tekrar deneyin'],
])('"%s" is told after %i calls: %s', async (message, calls, text) => {
  callFunction.mockRejectedValue(new Error(message));
  const failure = expect(parseShipPdf('YWJj')).rejects.toThrow(text);
  await vi.runAllTimersAsync();
  await failure;
  expect(callFunction).toHaveBeenCalledTimes(calls);
});

test('a busy service is asked once more after 2 s; an empty file is never sent', async () => {
  callFunction.mockRejectedValueOnce(new Error('deadline exceeded')).mockResolvedValue({ imoNo: '9001054' });
  const sheet = parseShipPdf('YWJj', 'image/png');
  await vi.advanceTimersByTimeAsync(1_999);
  expect(callFunction).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(await sheet).toEqual({ imoNo: '9001054' });
  await expect(parseShipPdf('')).rejects.toThrow('Dosya okunamadı (Base64 verisi boş).');
  expect(callFunction).toHaveBeenCalledTimes(2);
});
