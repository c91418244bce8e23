/*
 * Checks how pressables behave in a rendered page: a busy submit button, links inside and outside
 * the app, and a button nested in a pressable card. The link and card tests render through a
 * shared helper that supplies a router.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import { Button } from './Button';
import { Card } from './Card';

/**
 * Returns the router so that a test can read the address after a click.
 */
const onPage = (node: ReactNode) => {
  const router = new Router('/', false);
  render(<RouterContext value={router}>{node}</RouterContext>);
  return router;
};

test('a busy submit button sends nothing and keeps the focus', async () => {
  const send = vi.fn((event) => event.preventDefault());
  const form = (busy: boolean) => (
    <form onSubmit={send}>
      <input aria-label="Ad" />
      <Button type="submit" busy={busy}>
        Kaydet
      </Button>
    </form>
  );
  const { rerender } = render(form(false));
  const button = screen.getByRole('button', { name: 'Kaydet' });
  // The first submit, while not busy, is the one call the test counts.
  await userEvent.click(button);
  rerender(form(true));
  await userEvent.click(button);
  expect(document.activeElement).toBe(button);
  // Enter in a field makes the browser click the submit button, so the busy button's click handler
  // blocks this way of sending too. The count stays 1 after three tries.
  await userEvent.type(screen.getByLabelText('Ad'), 'Selin{Enter}');
  expect(send).toHaveBeenCalledTimes(1);
});

test('an address of ours goes through the router, a foreign one opens beside the page', () => {
  const router = onPage(
    <>
      <Button href="/jobs">İlanlar</Button>
      <Button href="https://example.com/">Dışarı</Button>
    </>,
  );
  fireEvent.click(screen.getByRole('link', { name: 'İlanlar' }));
  expect(router.current.href).toBe('/jobs');
  expect(screen.getByRole('link', { name: 'Dışarı' })).toMatchObject({ target: '_blank', rel: 'noopener' });
});

test('a button inside a pressable card does not open the card', async () => {
  const open = vi.fn();
  const share = vi.fn();
  onPage(
    <Card label="2. Kaptan" onClick={open}>
      <Button onClick={share}>Paylaş</Button>
    </Card>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Paylaş' }));
  // The order is card, then inner button: [0, 1] means only the inner one answered.
  expect([open.mock.calls.length, share.mock.calls.length]).toEqual([0, 1]);
  await userEvent.click(screen.getByRole('button', { name: '2. Kaptan' }));
  expect(open).toHaveBeenCalledTimes(1);
});
