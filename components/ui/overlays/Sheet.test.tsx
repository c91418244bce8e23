/*
 * Opens a sheet on one screen of a routed stack and leaves that screen while the sheet is still
 * open. `closed` counts how often the sheet asks its owner to close it. The count has to hold from
 * the first move to the final unmount, as nothing resets it in between.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { preload, Router, RouterContext, Stack, Tabs } from '@/router';
import { addRoutes } from '@/router/table';
import { Sheet } from './Sheet';

const closed = vi.fn();
function Jobs() {
  const [open, setOpen] = useState(false);
  const close = () => {
    closed();
    setOpen(false);
  };
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        Filtrele
      </button>
      <Sheet open={open} onClose={close} title="Filtreler">
        İçerik
      </Sheet>
    </>
  );
}

test('closes with its screen and leaves the next one to screen readers', async () => {
  const screens = {
    '(app)/_layout': () => <Tabs />,
    '(app)/jobs': Jobs,
    '(app)/career': () => <h1>Kariyer</h1>,
  };
  for (const [route, View] of Object.entries(screens))
    addRoutes({ [route]: async () => ({ default: View }) });
  await Promise.all(['/jobs', '/career'].map(preload));
  const router = new Router('/jobs', false);
  const page = render(
    <RouterContext value={router}>
      <Stack />
    </RouterContext>,
  );
  const open = async () => {
    await userEvent.click(await screen.findByRole('button', { name: 'Filtrele' }));
    await screen.findByRole('dialog', { name: 'Filtreler' });
  };

  await open();
  act(() => router.push('/career'));
  expect(closed).toHaveBeenCalledTimes(1);
  // `findByRole` passes over what is hidden from screen readers, so a heading still under
  // `aria-hidden` would not be found.
  await screen.findByRole('heading', { name: 'Kariyer' });
  await expect.poll(() => screen.queryByRole('dialog')).toBeNull();

  act(() => router.push('/jobs'));
  await open();
  // The count is still 1 from the move to `/career`. The sheet is open again here, and taking down
  // the whole page must not add a second call.
  page.unmount();
  expect(closed).toHaveBeenCalledTimes(1);
});
