/*
 * Tests how `onDemand` and `later` behave while code is fetched, fails to arrive or is held back.
 * Fake loaders stand for the imports, and a rejection queued with `mockRejectedValueOnce` is used
 * up by the first fetch, so the next one succeeds.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { isOverlayComing, later, onDemand } from './onDemand';
import type { OverlayProps } from './overlays/useOverlay';

const load = vi.fn(async () => ({ default: ({ open }: OverlayProps) => open && 'Deniz haritası' }));
/**
 * Once loaded, the component is kept in the closure of this call, so a test that needs an
 * unfetched one makes its own.
 */
const Panel = onDemand<OverlayProps>(load);

function Screen() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        Göster
      </button>
      <Panel open={open} onClose={() => setOpen(false)} />
    </>
  );
}

test('what could not be fetched opens at the next press', async () => {
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  render(<Screen />);
  await userEvent.click(screen.getByRole('button'));
  // The failed fetch called `onClose`, so `open` is false again and the next press is a change
  // that starts another fetch.
  expect(screen.queryByText('Deniz haritası')).toBeNull();
  await userEvent.click(screen.getByRole('button'));
  await screen.findByText('Deniz haritası');
});

test('what stands in the page comes by itself once it can be fetched', async () => {
  const load = vi.fn(async () => ({ default: () => 'Başvurular' }));
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const Applications = onDemand(load, 'Bağlantı gerekiyor');
  render(<Applications />);
  await screen.findByText('Bağlantı gerekiyor');
  dispatchEvent(new Event('online'));
  await screen.findByText('Başvurular');
});

test('what comes by itself leaves the first moments to what the visitor waits for', async () => {
  const load = vi.fn(async () => ({ default: () => 'Anket' }));
  // `later` remembers for the whole module that the wait is over: a second such test in this file
  // would load at once.
  const Survey = later(load);
  render(<Survey />);
  expect(load).not.toHaveBeenCalled();
  await screen.findByText('Anket');
});

test('a window that was opened holds others back from the press on', async () => {
  let arrive = () => {};
  // The executor runs at once, so `arrive` is already the real resolver when the test calls it.
  const code = new Promise<{ default: () => string }>((resolve) => {
    arrive = () => resolve({ default: () => 'Rota' });
  });
  const Route = onDemand<OverlayProps>(() => code);
  const { rerender } = render(<Route open={false} onClose={() => {}} />);
  expect(isOverlayComing()).toBe(false);
  rerender(<Route open onClose={() => {}} />);
  expect(isOverlayComing()).toBe(true);
  arrive();
  await screen.findByText('Rota');
  expect(isOverlayComing()).toBe(false);
});
