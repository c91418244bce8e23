/*
 * Presses real keys to see where the focus goes when a press opens a window or a window
 * disappears. The first test starts `followPresses` itself and works on plain buttons; the second
 * relies on what the sheet does on closing.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { DOUBLE_PRESS } from '@/components/ui/useFirstPress';
import { Router, RouterContext } from '@/router';
import { pause } from '@/utils/pause';
import { followPresses } from './returnFocus';
import { Sheet } from './Sheet';

let end = () => {};
afterEach(async () => {
  end();
  // `followPresses` sets a timer of this length when a pressed button loses the focus. Waiting it
  // out keeps it from moving the focus in the next test.
  await pause(DOUBLE_PRESS); // by then a press has had its consequences
});

test('a key pressed twice does not answer the window that the first press has opened, but moves a card two steps', async () => {
  // A handler that moves the focus to the named button, so that the second Enter lands there.
  const go = (name: string) => vi.fn(() => screen.getByRole('button', { name }).focus());
  const open = go('Kapat');
  const close = vi.fn();
  const step = go('Teklif');
  const nextStep = vi.fn();
  render(
    <>
      <button type="button" onClick={open}>
        Başla
      </button>
      <div role="dialog">
        <button type="button" onClick={close}>
          Kapat
        </button>
        <button type="button" onClick={step}>
          Mülakat
        </button>
        <button type="button" onClick={nextStep}>
          Teklif
        </button>
      </div>
    </>,
  );
  end = followPresses();
  const { keyboard, tab } = userEvent.setup();
  await tab();
  await keyboard('{Enter}{Enter}');
  expect([open, close].map((act) => act.mock.calls.length)).toEqual([1, 0]);
  // Tab resets the time of the last press. Without it the next Enter could still count as the
  // second half of the press on "Başla", outside the dialog, and be swallowed.
  await tab();
  await keyboard('{Enter}{Enter}');
  expect([step, nextStep].map((act) => act.mock.calls.length)).toEqual([1, 1]);
});

/**
 * The sheet is unmounted as soon as `isEditing` turns false and never gets `open={false}`, so the
 * way back must come from the place remembered at opening.
 */
function Templates() {
  const [isEditing, setEditing] = useState(false);
  return (
    <main>
      <button type="button">Bildirimler</button>
      <button type="button" onClick={() => setEditing(true)}>
        Yeni
      </button>
      {isEditing && (
        <Sheet open onClose={() => setEditing(false)} title="Şablon">
          <input aria-label="Ad" />
        </Sheet>
      )}
    </main>
  );
}

test('a window that goes whole, without closing first, gives the focus back too', async () => {
  Element.prototype.checkVisibility = () => true; // jsdom has none
  render(
    <RouterContext value={new Router('/notes', false)}>
      <div className="screen">
        <Templates />
      </div>
    </RouterContext>,
  );
  const opener = screen.getByRole('button', { name: 'Yeni' });
  opener.focus();
  await userEvent.keyboard('{Enter}');
  await screen.findByRole('dialog', { name: 'Şablon' });
  // The focus must have left the button first, or the last check would pass without anything being
  // given back.
  await expect.poll(() => document.activeElement).not.toBe(opener);
  await userEvent.keyboard('{Escape}');
  await expect.poll(() => document.activeElement).toBe(opener);
});
