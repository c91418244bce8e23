import { beforeEach, expect, test, vi } from 'vitest';
import { UAB_KAYIT_YOK_MESAJI } from '@/utils/documents/gemiadami';
import { verifySeafarerWallet } from './verifySeafarerWallet';

const { ask, addresses } = vi.hoisted(() => ({ ask: vi.fn(), addresses: { registry: '' } }));
vi.mock('@/services/backend/callFunction', () => ({ callFunction: ask }));
vi.mock('@/services/settings', () => ({ addresses }));

const fetchRegistry = vi.fn();
beforeEach(() => {
  addresses.registry = '';
  vi.stubGlobal('fetch', fetchRegistry.mockReset());
});
const failed = (code: string, message: string) => Object.assign(new Error(message), { code });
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

test('the identity number goes nowhere else unless the registry has an address', async () => {
  ask.mockRejectedValue(failed('functions/unavailable', 'network unavailable'));
  expect(await verify()).toEqual({
    success: false,
    error: 'Bağlantı hatası: Sunucuya bağlanılamadı. İnternet bağlantınızı kontrol edin.',
  });
  expect(fetchRegistry).not.toHaveBeenCalled();
});

test.each([
  [new Response('', { status: 404 }), UAB_KAYIT_YOK_MESAJI],
  [new Response('', { status: 503 }), 'API yanıt vermedi (503).'],
  [new Response(' <html>'), 'API HTML döndürdü, JSON bekleniyor.'],
  [new Response('{}'), 'Veri yapısı tanınamadı.'],
  [new Response('{'), 'Bağlantı hatası: INTERNAL'],
])('the registry itself answers %o', async (response, error) => {
  addresses.registry = 'https://registry.example';
  ask.mockRejectedValue(failed('functions/internal', 'INTERNAL'));
  fetchRegistry.mockResolvedValue(response);
  expect(await verify()).toEqual({ success: false, error });
});

test('a refusal is final', async () => {
  addresses.registry = 'https://registry.example';
  ask.mockRejectedValue(failed('functions/resource-exhausted', 'Bugünlük bu kadar.'));
  expect(await verify()).toEqual({ success: false, error: 'Bugünlük bu kadar.' });
  expect(fetchRegistry).not.toHaveBeenCalled();
});
