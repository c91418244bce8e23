import { expect, test, vi } from 'vitest';
import { addressFor, notificationFor, showAddress } from './pushWorker';

const ORIGIN = 'https://keldo.example';

test.each([
  [{ data: { title: 'Teklif', body: 'MV Ege' } }, 'Teklif', 'MV Ege'],
  [{ notification: { title: 'Teklif', body: 'MV Ege' }, data: { title: 'x' } }, 'Teklif', 'MV Ege'],
  [{}, 'Keldo Kariyer', ''],
  [{ data: { title: '' } }, 'Keldo Kariyer', ''],
])('%o is shown as "%s"', (message, title, body) => {
  expect(notificationFor(message)).toMatchObject([title, { body, icon: '/icon.png', badge: '/icon.png' }]);
});

test.each([
  [undefined, '/'],
  [{ url: '/chat/a1?tab=files' }, '/chat/a1?tab=files'],
  [{ url: '/(app)/news' }, '/news'], // as the address bar has it
  [{ url: 'keldomobile://crew' }, '/crew'],
  [{ type: 'chat_message', appId: 'a1' }, '/chat/a1'],
  [{ type: 'new_message', role: 'sub-user' }, '/company-chats'],
  [{ type: 'assignment' }, '/'],
  [{ url: 'https://evil.example/chat/a1' }, '/'],
  [{ url: '//evil.example' }, '/'],
  [{ url: 'javascript:alert(1)' }, '/'],
  [{ url: 'https://[' }, '/'],
])('a press on %o opens %s', (data, address) => {
  expect(addressFor(data, ORIGIN)).toBe(ORIGIN + address);
});

test('brings the window at the address to the front, and opens one only when there is none', async () => {
  const focus = vi.fn(async () => {});
  const windows = {
    matchAll: async () => [
      { url: `${ORIGIN}/news` },
      { url: `${ORIGIN}/news?tab=1`, focus },
      { url: `${ORIGIN}/news`, focus },
    ],
    openWindow: vi.fn(async () => {}),
  };
  await showAddress(`${ORIGIN}/news`, windows);
  expect(focus).toHaveBeenCalledOnce();
  expect(windows.openWindow).not.toHaveBeenCalled();

  await showAddress(`${ORIGIN}/news?tab=2`, windows);
  expect(focus).toHaveBeenCalledOnce();
  expect(windows.openWindow).toHaveBeenCalledExactlyOnceWith(`${ORIGIN}/news?tab=2`);
});
