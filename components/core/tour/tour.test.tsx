/*
 * Renders the provider around a small page that can start the tour, shows its cards and tells
 * whether 'jobs.applications' is highlighted. The tests press buttons by their names and read the
 * outcome from the dialog, the router and `localStorage`, the last two of which begin anew for
 * each test.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test } from 'vitest';
import { Router, RouterContext } from '@/router';
import AppTour from './AppTour';
import { TourProvider } from './TourProvider';
import { useTour, useTourHighlight } from './useTour';

/**
 * Has to equal what `doneKey('deniz')` builds in the provider.
 */
const KEY = '@keldo_app_tour_done_deniz';
let router: Router;
beforeEach(() => {
  localStorage.clear();
  router = new Router('/(app)', false);
});

function Area() {
  const { active, start, finish } = useTour();
  const isPointedAt = useTourHighlight('jobs.applications');
  return (
    <>
      <button type="button" onClick={start}>
        Uygulama Turu
      </button>
      <p>{isPointedAt ? 'parlıyor' : 'sönük'}</p>
      {active && <AppTour onFinish={finish} />}
    </>
  );
}
const page = (uid: string | null, enabled: boolean) => (
  <RouterContext value={router}>
    <TourProvider uid={uid} enabled={enabled}>
      <Area />
    </TourProvider>
  </RouterContext>
);
const card = () => screen.queryByRole('dialog');
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

test('begins once, when the account is known to be a seafarer’s and has not seen it', () => {
  const { rerender, unmount } = render(page(null, false));
  rerender(page('deniz', false));
  expect(card()).toBeNull();
  rerender(page('deniz', true));
  expect(card()?.textContent).toContain('1 / 8');
  rerender(page(null, false)); // signed out, or banned
  expect(card()).toBeNull();
  unmount();

  // A new mount asks again, because the provider keeps in a ref that it has asked; this time the
  // mark is already stored.
  localStorage.setItem(KEY, 'true');
  const again = render(page('deniz', true));
  expect(card()).toBeNull();
  again.rerender(page('ada', true)); // the question is asked once
  expect(card()).toBeNull();
});

test('opens the screens, points at their controls and is remembered at the end only', async () => {
  render(page('deniz', true));
  await press('Devam');
  expect(router.current.href).toBe('/jobs');
  await press('Devam');
  expect(screen.getByText('parlıyor')).toBeTruthy();
  await press('Geri');
  expect(screen.getByText('sönük')).toBeTruthy();
  // Back on card 2 of 8, six presses (`step` 2 to 7) lead to card 8. That card has no route, so
  // the profile screen opened for cards 6 and 7 stays.
  for (let step = 2; step < 8; step++) await press('Devam');
  expect(router.current.href).toBe('/profile');
  expect(localStorage.getItem(KEY)).toBeNull();
  await press('Başlayalım');
  expect([card(), localStorage.getItem(KEY)]).toEqual([null, 'true']);

  // `start` does not look at the stored mark, so the tour can be repeated after its end.
  await press('Uygulama Turu');
  expect(card()?.textContent).toContain('1 / 8');
});
