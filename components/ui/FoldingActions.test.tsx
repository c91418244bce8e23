/*
 * Checks that an action which does not fit on the line is hidden from the row and can be pressed
 * in the menu instead. Layout is simulated through `offsetTop`, by which FoldingActions tells a
 * wrapped button.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Download, Printer } from 'lucide-react';
import { afterEach, expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import { FoldingActions } from './FoldingActions';

// The getter is replaced on the shared prototype, so it would otherwise leak into later tests.
afterEach(() => vi.restoreAllMocks());

test('an action without room is pressed in the menu, and only there', async () => {
  // As a browser lays them out when only the first fits.
  vi.spyOn(HTMLElement.prototype, 'offsetTop', 'get').mockImplementation(function (this: HTMLElement) {
    // With tops of 0 and 56 only the first button shares the first line, so one counts as fitting.
    return this.textContent === 'Yazdır' ? 56 : 0;
  });
  const print = vi.fn();
  render(
    <RouterContext value={new Router('/crew', false)}>
      <style>{'.invisible { visibility: hidden }'}</style>
      <FoldingActions
        actions={[
          { label: 'Şablon İndir', icon: Download, onClick: () => {} },
          { label: 'Yazdır', icon: Printer, onClick: print },
        ]}
      />
    </RouterContext>,
  );
  // The folded button stays in the DOM; the style above makes `invisible` really hide it, so the
  // role query skips it. The menu's trigger has no text and is listed by its `ariaLabel`.
  expect(screen.getAllByRole('button').map(({ textContent, ariaLabel }) => textContent || ariaLabel)).toEqual(
    ['Şablon İndir', 'Diğer işlemler'],
  );
  await userEvent.click(screen.getByRole('button', { name: 'Diğer işlemler' }));
  await userEvent.click(await screen.findByRole('menuitem', { name: 'Yazdır' }));
  expect(print).toHaveBeenCalledTimes(1);
});
