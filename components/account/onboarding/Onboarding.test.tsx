/*
 * Drives the onboarding as a user would, with pointer events, a keyboard click and the skip
 * button, and reads the result from the --d property, the route and localStorage. Timers are
 * faked, so tests must advance the clock to let the anchor move after a release or to let the
 * departure finish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import { Onboarding } from './Onboarding';

const HEIGHT = 1000;

beforeEach(() => {
  vi.useFakeTimers();
  // 1000 / 0.85 is about 1176, and 0.85 of that gives back the 1000 px that the expected values
  // rely on.
  vi.stubGlobal('innerHeight', HEIGHT / 0.85); // the whole way is 1000 px
  // Stands in for pointer capture, which jsdom doesn't implement.
  Element.prototype.setPointerCapture = () => {};
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function open(onDone?: () => void) {
  const router = new Router('/onboarding', false);
  const { container } = render(
    <RouterContext value={router}>
      <Onboarding onDone={onDone} />
    </RouterContext>,
  );
  const area = container.firstElementChild as HTMLElement;
  // Presses and moves but doesn't let go, so a test can look at the anchor in the hand before
  // calling release.
  const drag = (up: number) => {
    fireEvent.pointerDown(area, { clientY: 900 });
    fireEvent.pointerMove(area, { clientY: 900 - up });
  };
  return {
    router,
    drag,
    release: () => fireEvent.pointerUp(area),
    // Two seconds outlast the 800 ms departure as well as the anchor's own movement.
    rest: () => act(() => vi.advanceTimersByTimeAsync(2000)),
    hauled: () => Number(area.style.getPropertyValue('--d')),
  };
}
const hint = () => screen.queryByText('KELDO İÇİN YUKARI SÜRÜKLE');

// The two pulls lie on either side of the point from which the anchor goes on to the top instead
// of sinking back.
test.each([
  [800, 0],
  [900, HEIGHT],
])('an anchor let go at %i px ends at %i', async (up, end) => {
  const { drag, release, rest, hauled } = open();
  drag(up);
  release();
  await rest();
  expect(hauled()).toBe(end);
});

test('a second drag goes on from where the anchor is, and never below the seabed', async () => {
  const { drag, release, hauled } = open();
  expect(hint()).not.toBeNull();
  drag(500);
  release();
  // Stops the clock in the middle of the fall, so the second drag has a moving anchor to catch.
  await act(() => vi.advanceTimersByTimeAsync(100));
  const sinking = hauled();
  expect(sinking).toBeGreaterThan(100);
  drag(50);
  expect(hauled()).toBeCloseTo(sinking + 50);
  // A pull far downwards is clamped at 0. The hint stays away even there, because the anchor has
  // been hauled once.
  drag(-2000);
  expect(hauled()).toBe(0);
  expect(hint()).toBeNull();
});

test('the keyboard hauls it up and sets sail', async () => {
  const onDone = vi.fn();
  const { rest } = open(onDone);
  // A detail of 0 marks a click made without a pointer, the kind the hint button answers.
  fireEvent.click(hint()!, { detail: 0 });
  await rest();
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Yolculuğa Başla' }));
  fireEvent.click(document.activeElement!);
  await rest();
  expect(onDone).toHaveBeenCalledOnce();
  // With onDone given, the ending belongs to the caller and nothing is stored.
  expect(localStorage.getItem('onboarding_seen')).toBeNull();
});

test('skipping leads to the sign-in', () => {
  const { router } = open();
  fireEvent.click(screen.getByLabelText('test_lab_gecis_butonu'));
  expect(router.current.href).toBe('/login');
  expect(localStorage.getItem('onboarding_seen')).toBe('true');
});
