// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { istemciPlatformu } from './istemciPlatformu';
import type { KeldoDesktop } from './keldoDesktop';
import { showNativeNotification } from './showNativeNotification';

const shown: unknown[][] = [];
class BrowserNotification {
  static permission = 'granted';
  constructor(...args: unknown[]) {
    shown.push(args);
  }
}
beforeEach(() => {
  vi.useFakeTimers();
  vi.advanceTimersByTime(10_000);
  vi.stubGlobal('Notification', BrowserNotification);
  shown.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('shows the same news once within three seconds', () => {
  showNativeNotification('Teklif', 'MV Ege');
  vi.advanceTimersByTime(2_000);
  showNativeNotification('Teklif', 'MV Ege');
  expect(shown).toEqual([['Teklif', { body: 'MV Ege', icon: '/icon.png', data: undefined }]]);
  vi.advanceTimersByTime(2_000);
  showNativeNotification('Teklif', 'MV Ege');
  showNativeNotification('Teklif', 'MV Akdeniz');
  expect(shown).toHaveLength(3);
});

test('leaves the notification to the desktop program, and to the browser when that fails', () => {
  const showNotification = vi.fn<KeldoDesktop['showNotification']>(async () => true);
  vi.stubGlobal('keldoDesktop', { showNotification });
  showNativeNotification('Mesaj', 'Merhaba', 'https://example.org/a.png');
  expect(showNotification).toHaveBeenCalledWith('Mesaj', 'Merhaba', 'https://example.org/a.png');
  expect(shown).toEqual([]);

  showNotification.mockImplementation(() => {
    throw new Error('gone');
  });
  showNativeNotification('Mesaj', 'Orada mısın?');
  expect(shown).toHaveLength(1);
});

test('knows the desktop program by its product token', () => {
  expect(istemciPlatformu()).toBe('web');
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 Chrome/150.0 Electron/45.8.3 Safari/537.36' });
  expect(istemciPlatformu()).toBe('masaustu');
  vi.stubGlobal('navigator', undefined);
  expect(istemciPlatformu()).toBe('web');
});
