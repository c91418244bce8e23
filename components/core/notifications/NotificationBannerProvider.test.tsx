/*
 * Runs the provider and the drawn banner together on a fake clock. Caller sits inside the provider
 * and copies the context into a module variable at each render, so a test can show a banner from
 * outside and read the state that came of it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthUserContext } from '@/components/core/useAuth';
import type { SessionUser } from '@/services/account/accountDocument';
import { InAppNotificationBanner } from './InAppNotificationBanner';
import { NotificationBannerProvider } from './NotificationBannerProvider';
import { type NotificationBanner, useNotificationBanner } from './useNotificationBanner';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

let now: NotificationBanner;
function Caller() {
  now = useNotificationBanner();
  return <InAppNotificationBanner />;
}
const pageOf = (uid: string) => (
  <AuthUserContext value={{ uid } as SessionUser}>
    <NotificationBannerProvider>
      <Caller />
    </NotificationBannerProvider>
  </AuthUserContext>
);
const show = (title: string, onPress?: () => void) =>
  act(() => now.showBanner({ title, body: 'Metin', type: 'info', onPress }));
const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

// The first banner's 3500 ms would end 1500 ms after the second is shown. After 3400 ms the second
// still stands, after 3600 ms it is hidden.
test('a second banner takes the place of the first and has its full time', () => {
  render(pageOf('a'));
  show('Bir');
  wait(2000);
  show('İki');
  wait(3400);
  expect(now).toMatchObject({ visible: true, banner: { title: 'İki' } });
  wait(200);
  expect(now).toMatchObject({ visible: false, banner: { title: 'İki' } }); // slides out with its content
});

// The notice itself is a button named by its title. Both rounds pass the same open, so one call in
// total means that the x did not run it.
test('a press hides it and acts, the x only hides it', () => {
  render(pageOf('a'));
  const open = vi.fn();
  for (const name of ['Teklif', 'Kapat']) {
    show('Teklif', open);
    fireEvent.click(screen.getByRole('button', { name }));
    expect(now.visible).toBe(false);
  }
  expect(open).toHaveBeenCalledOnce();
});

// The provider stays mounted through the change of account, so its state is still there and has to
// be held back by uid.
test('the next account does not see it', () => {
  const { rerender } = render(pageOf('a'));
  show('Teklif');
  rerender(pageOf('b'));
  expect(now).toMatchObject({ visible: false, banner: null });
  expect(screen.queryByText('Teklif')).toBeNull();
});
