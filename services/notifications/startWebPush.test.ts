import { updateDoc } from 'firebase/firestore';
import { getToken, type MessagePayload, onMessage } from 'firebase/messaging';
import { beforeEach, expect, test, vi } from 'vitest';
import { showNativeNotification, showThrough } from '@/services/desktop/showNativeNotification';
import { startWebPush } from './startWebPush';

vi.mock('firebase/messaging', () => ({
  isSupported: async () => true,
  getMessaging: () => ({}),
  getToken: vi.fn(async () => 'token'),
  onMessage: vi.fn(() => stop),
}));
vi.mock('firebase/firestore', () => ({
  doc: (_db: unknown, ...path: string[]) => path.join('/'),
  serverTimestamp: () => 'now',
  updateDoc: vi.fn(async () => {}),
}));
vi.mock('@/services/backend/app', () => ({ app: {} }));
vi.mock('@/services/backend/db', () => ({ db: {} }));
vi.mock('@/services/desktop/showNativeNotification');
vi.mock('@/services/offline/pageWorker', () => ({ startPageWorker: async () => worker }));

const stop = vi.fn();
const worker = {};
beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('Notification', { permission: 'granted' });
});

test('stores the token of this browser alone and shows pushes that reach the open page', async () => {
  const end = startWebPush('u1');
  await vi.waitFor(() => expect(onMessage).toHaveBeenCalled());
  expect(updateDoc).toHaveBeenCalledExactlyOnceWith('users/u1', {
    pushTokens: ['token'],
    pushToken: 'token',
    lastTokenUpdate: 'now',
  });
  expect(getToken).toHaveBeenCalledWith({}, { serviceWorkerRegistration: worker });
  expect(showThrough).toHaveBeenCalledWith(worker);

  const receive = vi.mocked(onMessage).mock.calls[0]![1] as (message: Partial<MessagePayload>) => void;
  const data = { title: 'Teklif', body: 'MV Ege' };
  receive({ data });
  receive({});
  expect(vi.mocked(showNativeNotification).mock.calls).toEqual([
    ['Teklif', 'MV Ege', undefined, data],
    ['Keldo Videvida', '', undefined, undefined],
  ]);
  end();
  expect(stop).toHaveBeenCalled();
});

test('asks for no token before the permission, and still hears pushes', async () => {
  vi.stubGlobal('Notification', { permission: 'default' });
  startWebPush('u1');
  await vi.waitFor(() => expect(onMessage).toHaveBeenCalled());
  expect(getToken).not.toHaveBeenCalled();
});

test('a token that comes after the account has changed is not stored', async () => {
  let give = (_token: string) => {};
  vi.mocked(getToken).mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  const end = startWebPush('u1');
  await vi.waitFor(() => expect(getToken).toHaveBeenCalled());
  end();
  give('late');
  await new Promise((next) => setTimeout(next));
  expect(updateDoc).not.toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();
});
