import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { hydrateRoot } from 'react-dom/client';
import { renderToString } from 'react-dom/server';
import { beforeEach, expect, test, vi } from 'vitest';
import { useTabBadges } from '@/components/core/tabs/TabBadgeProvider';
import { useHideTabBar } from '@/components/core/tabs/useHideTabBar';
import { SeafarerArea } from '@/components/frame/SeafarerArea';
import { preload, Router, RouterContext, Stack } from '@/router';
import { addRoutes } from '@/router/table';

/**
 * The input is uncontrolled, so its text lives in the DOM node and would be lost if the screen
 * were mounted anew. The button sets a count above 99 to reach the shortened badge.
 */
const Jobs = () => {
  const { setJobsBadge } = useTabBadges();
  return (
    <>
      <input aria-label="Ara" />
      <button type="button" onClick={() => setJobsBadge(100)}>
        Say
      </button>
    </>
  );
};
/**
 * Asks for the tab bar to be hidden for as long as this screen is the one shown.
 */
const Exams = () => {
  useHideTabBar();
  return <h1>Sınav</h1>;
};

// Routes are registered as lazy modules, so both are preloaded here; the tests can then look for a
// screen right after rendering.
beforeEach(async () => {
  const screens = { '(app)/_layout': SeafarerArea, '(app)/jobs': Jobs, '(app)/exams': Exams };
  for (const [route, View] of Object.entries(screens))
    addRoutes({ [route]: async () => ({ default: View }) });
  await Promise.all(['/jobs', '/exams'].map(preload));
  resize(390);
});

/**
 * Sets the width and announces it inside act, so that components listening for resize have
 * rendered again before the next assertion.
 */
const resize = (width: number) =>
  act(() => {
    window.innerWidth = width;
    dispatchEvent(new Event('resize'));
  });
const page = (router: Router) => (
  <RouterContext value={router}>
    <Stack />
  </RouterContext>
);
/**
 * The query form gives null for a missing bar instead of throwing, which lets the tests compare
 * both bars in one array.
 */
const sidebar = () => screen.queryByRole('navigation', { name: 'Navigasyon' });
const tabBar = () => screen.queryByRole('navigation', { name: 'Ana menü' });

// 1023 and 1024 are the two sides of the boundary. The typed text is still there after going up
// and back down, which shows that the screen was kept and not mounted again.
test('crossing 1024 px changes the navigation and leaves the screen as it is', async () => {
  render(page(new Router('/jobs', false)));
  await userEvent.type(screen.getByLabelText('Ara'), 'kaptan');
  resize(1023);
  expect([sidebar(), tabBar()]).toEqual([null, expect.anything()]);
  resize(1024);
  expect([sidebar(), tabBar()]).toEqual([expect.anything(), null]);
  resize(800);
  expect(screen.getByLabelText<HTMLInputElement>('Ara').value).toBe('kaptan');
});

// The server can't know the width, so its markup holds both bars, and hydration must begin from
// the same output before one is dropped.
test('markup written for every width is taken over without a mismatch', async () => {
  const root = document.body.appendChild(document.createElement('div'));
  root.innerHTML = renderToString(page(new Router('/jobs', false)));
  expect([sidebar(), tabBar()]).toEqual([expect.anything(), expect.anything()]);
  resize(1440);
  // Spied on only now, so that just the hydration is judged.
  const complain = vi.spyOn(console, 'error');
  const onRecoverableError = vi.fn();
  const app = await act(async () =>
    hydrateRoot(root, page(new Router('/jobs', false)), { onRecoverableError }),
  );
  expect([sidebar(), tabBar()]).toEqual([expect.anything(), null]);
  expect(onRecoverableError).not.toHaveBeenCalled();
  expect(complain).not.toHaveBeenCalled();
  // This root was made by hand, so the test has to unmount it and remove its container itself.
  act(() => app.unmount());
  root.remove();
});

// The accessible name carries the full 100 while the visible badge stops at 99+. Hiding is read
// from the class name, as no stylesheet is loaded here.
test('a count is part of its tab’s name, and the bar leaves for a screen that needs the whole window', async () => {
  const router = new Router('/jobs', false);
  render(page(router));
  await userEvent.click(screen.getByText('Say'));
  const jobs = screen.getByRole('link', { name: 'İşler, 100 yeni' });
  expect(jobs.textContent).toBe('99+İşler');
  expect(jobs.getAttribute('aria-current')).toBe('page');
  expect(tabBar()?.className).not.toContain('invisible');
  act(() => router.push('/exams'));
  await waitFor(() => expect(tabBar()?.className).toContain('invisible'));
  act(() => router.push('/jobs'));
  expect(tabBar()?.className).not.toContain('invisible');
});
