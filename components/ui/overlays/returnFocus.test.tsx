import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { followPresses } from './returnFocus';

let end = () => {};
afterEach(() => end());

test('a key pressed twice does not answer what the first press has opened', async () => {
  const close = vi.fn();
  const open = vi.fn(() => screen.getByRole('button', { name: 'Kapat' }).focus());
  render(
    <>
      <button type="button" onClick={open}>
        Başla
      </button>
      <button type="button" onClick={close}>
        Kapat
      </button>
    </>,
  );
  end = followPresses();
  const { keyboard, tab } = userEvent.setup();
  await tab();
  await keyboard('{Enter}{Enter}');
  expect([open, close].map((act) => act.mock.calls.length)).toEqual([1, 0]);
  await tab({ shift: true });
  await tab();
  await keyboard('{Enter}');
  expect(close, 'whoever has gone there means it').toHaveBeenCalledOnce();
});
