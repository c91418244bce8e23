import { expect, test, vi } from 'vitest';
import { verifySeafarerWallet } from './verifySeafarerWallet';

const ask = vi.hoisted(() => vi.fn());
vi.mock('@/services/backend/callFunction', () => ({ callFunction: ask }));

const verify = () => verifySeafarerWallet('12345678901', 's 123456');

test.each([
  [{ success: true, rawApiResponse: { value: { name: 'Ada', wallet: {} } } }, 'Ada'],
  [{ success: true, data: { name: 'Ada' } }, 'Ada'],
  [{ success: true, name: 'Ada' }, 'Ada'],
])('reads the answer %o', async (answer, name) => {
  ask.mockResolvedValue(answer);
  expect(await verify()).toMatchObject({
    success: true,
    data: { personalInfo: { name }, competences: [], source: 'cloud-function' },
  });
  expect(ask).toHaveBeenCalledWith('verifyGemiadami', {
    identityNumber: '12345678901',
    walletNumber: 'S00123456',
  });
});

test.each([
  [
    'functions/unavailable',
    'network unavailable',
    'Bağlantı hatası: Sunucuya bağlanılamadı. İnternet bağlantınızı kontrol edin.',
  ],
  ['functions/internal', 'INTERNAL', 'Bağlantı hatası: INTERNAL'],
  ['functions/resource-exhausted', 'Bugünlük bu kadar.', 'Bugünlük bu kadar.'],
])('says how the backend failed with %s, and asks nobody else', async (code, message, error) => {
  const fetch = vi.fn();
  vi.stubGlobal('fetch', fetch);
  ask.mockRejectedValue(Object.assign(new Error(message), { code }));
  expect(await verify()).toEqual({ success: false, error });
  expect(fetch).not.toHaveBeenCalled();
});
