/*
 * Runs the page tours on a faked clock with the real provider, bubble and localStorage. The tests
 * move the time in steps just below and above the 600 ms pause and then read which dialogs stand
 * in the document. What was skipped is checked in the stored map.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import { OnboardingProvider } from './OnboardingProvider';
import { PageTour } from './PageTour';

/**
 * The stored value is a JSON map from tour id to true.
 */
const KEY = '@keldo_tours_v1';

// With the module loaded beforehand, the import made by the component settles quickly while the
// clock is faked.
beforeAll(() => import('./SpotlightBubble'));
beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/**
 * Drawn in another order than they are explained: the chain of `after` decides, not the place on
 * the screen.
 */
const crewButtons = (
  <>
    <PageTour id="crew-add">
      <button type="button">Personel Ekle</button>
    </PageTour>
    <PageTour id="crew-template">
      <button type="button">Şablon İndir</button>
    </PageTour>
    <PageTour id="crew-excel">
      <button type="button">Excel Aktar</button>
    </PageTour>
  </>
);
const openCrew = (provided = true) =>
  render(
    <RouterContext value={new Router('/(company)/crew', false)}>
      {provided ? <OnboardingProvider>{crewButtons}</OnboardingProvider> : crewButtons}
    </RouterContext>,
  );
const wait = (ms: number) =>
  act(async () => {
    await vi.advanceTimersByTimeAsync(ms);
    await vi.dynamicImportSettled(); // the bubble comes when it is first needed
  });
/**
 * Twelve characters are enough to tell the tours apart, and they leave out the "Atla" at the end.
 */
const explained = () => screen.queryAllByRole('dialog').map(({ textContent }) => textContent!.slice(0, 12));

test('explains one control after the other, each a moment after the last was skipped', async () => {
  openCrew();
  // 590 ms is just short of the pause; the next 100 bring it to 690, past the tick at 600.
  await wait(590);
  expect(explained()).toEqual([]);
  await wait(100);
  expect(explained()).toEqual(['Önce bu Exce']);
  fireEvent.click(screen.getByRole('button', { name: 'Atla' }));
  await wait(500);
  expect(explained()).toEqual([]);
  await wait(200);
  expect(explained()).toEqual(['Şablonu dold']);
  fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
  await wait(700);
  expect(explained()).toEqual(['Tekli person']);
  // The third tour is on show but was not skipped, so it is not in the map yet.
  expect(JSON.parse(localStorage.getItem(KEY)!)).toEqual({ 'crew-template': true, 'crew-excel': true });
});

test('never lies over a window that was opened first', async () => {
  openCrew();
  const opened = document.body.appendChild(document.createElement('div'));
  opened.role = 'dialog';
  // Ticks at 600 and 1200 both find the other dialog and do nothing. The one empty text is that
  // dialog. The timer keeps running, so the tick at 1800 shows the tour after the removal.
  await wait(1500);
  expect(explained()).toEqual(['']);
  opened.remove();
  await wait(700);
  expect(explained()).toEqual(['Önce bu Exce']);
});

test('makes way for a window that its screen opens later, and comes back', async () => {
  const draw = (isHeld: boolean) => (
    <RouterContext value={new Router('/(company)/crew', false)}>
      <OnboardingProvider>
        <PageTour id="crew-template" isHeld={isHeld}>
          <button type="button">Şablon İndir</button>
        </PageTour>
      </OnboardingProvider>
    </RouterContext>
  );
  const { rerender } = render(draw(false));
  await wait(700);
  expect(explained()).toEqual(['Önce bu Exce']);
  // Being held takes the tooltip away without marking the tour as seen, which is why it can
  // return.
  rerender(draw(true));
  await wait(700);
  expect(explained()).toEqual([]);
  rerender(draw(false));
  await wait(700);
  expect(explained()).toEqual(['Önce bu Exce']);
});

test('a tour seen in another tab stays seen', async () => {
  openCrew();
  await wait(700);
  // Written behind the provider's back, as another tab would do it. The skip must add to this
  // entry and not replace it with what was read at the start.
  localStorage.setItem(KEY, '{"index":true}');
  fireEvent.click(screen.getByRole('dialog'));
  expect(JSON.parse(localStorage.getItem(KEY)!)).toEqual({ index: true, 'crew-template': true });
});

// The last column is the number of dialogs expected: one, as the other two tours wait for the
// first.
test.each([
  ['what is stored is no map', '[1]', true, 1],
  ['what is stored is unreadable', '{', true, 1],
  ['there is no provider', '{}', false, 0],
])('when %s', async (_case, stored, provided, tours) => {
  localStorage.setItem(KEY, stored);
  openCrew(provided);
  await wait(700);
  expect(explained()).toHaveLength(tours);
});
