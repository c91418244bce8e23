/*
 * Runs a guarded form through typing, leaving, saving and closing, mostly inside a real router
 * stack. `start` registers the screens, renders them and leaves the form open, so the tests that
 * use it begin at the field. `NoteForm` comes from `eachOpening`, which gives each opening its own
 * state, while `Notes` holds only whether it is open. The last test renders a bare sheet with
 * `held` set and needs no form.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { preload, Router, RouterContext, Stack, Tabs } from '@/router';
import { addRoutes } from '@/router/table';
import { eachOpening } from './eachOpening';
import { Sheet } from './Sheet';
import type { OverlayProps } from './useOverlay';

/**
 * Ends the save in progress: the tests call it at the moment they choose. A new save overwrites
 * it.
 */
let stored: () => void;
const NoteForm = eachOpening((overlay: OverlayProps) => {
  const [text, setText] = useState('');
  const save = async () => {
    await new Promise<void>((resolve) => {
      stored = resolve;
    });
    // This is the `onClose` of the opening in which the save began, even if another form is open
    // by the time it runs.
    overlay.onClose();
  };
  return (
    <Sheet {...overlay} insist title="Not">
      <input aria-label="Not" value={text} onChange={(event) => setText(event.target.value)} />
      <button type="button" onClick={save}>
        Kaydet
      </button>
      <button type="button" onClick={overlay.onClose}>
        İptal
      </button>
    </Sheet>
  );
});

function Notes() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        Yaz
      </button>
      <NoteForm open={open} onClose={() => setOpen(false)} />
    </>
  );
}

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
/**
 * The sheet is titled "Not" as well, so the label alone could match the dialog too. The selector
 * keeps to the input.
 */
const field = () => screen.findByLabelText<HTMLInputElement>('Not', { selector: 'input' });
/**
 * The dialog may stay in the page for a while as it leaves, hence the polling. The caller must
 * await the result.
 */
const isClosed = () => expect.poll(() => screen.queryByRole('dialog')).toBeNull();

async function start() {
  const screens = {
    '(app)/_layout': () => <Tabs />,
    '(app)/notes': Notes,
    '(app)/career': () => <h1>Kariyer</h1>,
  };
  for (const [route, View] of Object.entries(screens))
    addRoutes({ [route]: async () => ({ default: View }) });
  await Promise.all(['/notes', '/career'].map(preload));
  const router = new Router('/notes', false);
  render(
    <RouterContext value={router}>
      <Stack />
    </RouterContext>,
  );
  await press('Yaz');
  return router;
}

test('the desktop program hears that something typed would be lost', async () => {
  vi.stubGlobal('keldoDesktop', {});
  // `dispatchEvent` returns false when a listener has prevented the event, so true means that
  // nothing objects to leaving.
  const mayLeave = () => dispatchEvent(new Event('beforeunload', { cancelable: true }));
  await start();
  const input = await field();
  expect(mayLeave()).toBe(true);
  await userEvent.type(input, 'Ada');
  expect(mayLeave()).toBe(false);
  await press('İptal');
  await isClosed();
  expect(mayLeave()).toBe(true);
  vi.unstubAllGlobals();
});

test('what is typed outlives another screen, and is lost only to an answer', async () => {
  const router = await start();
  await userEvent.type(await field(), 'Ada');
  act(() => router.push('/career'));
  await screen.findByRole('heading', { name: 'Kariyer' });
  await isClosed();
  // "Yaz" is not pressed again: the sheet has to come back by itself, with `open` still true in
  // `Notes`.
  act(() => router.push('/notes'));
  expect((await field()).value).toBe('Ada');

  await userEvent.keyboard('{Escape}');
  await press('Yazmaya Devam Et');
  expect((await field()).value).toBe('Ada');
  await press('Kapat');
  await press('Sil');
  await isClosed();

  await press('Yaz');
  expect((await field()).value).toBe('');
  await userEvent.keyboard('{Escape}'); // nothing would be lost
  await isClosed();
});

test('a save that ends late leaves the next form open', async () => {
  await start();
  await userEvent.type(await field(), 'Ada');
  await press('Kaydet');
  await press('İptal');
  await isClosed();
  // `eachOpening` counts 1 for the first form, keeps 1 while it closes and goes to 2 here. The new
  // key mounts a fresh form.
  await press('Yaz');
  await userEvent.type(await field(), 'Bora');
  // Ends the save of the first form. Its `onClose` must come to nothing, or it would close the
  // form that holds "Bora".
  await act(async () => stored());
  expect((await field()).value).toBe('Bora');
});

test('while what was sent cannot be called back, nobody is asked whether to delete it', async () => {
  const onClose = vi.fn();
  render(
    <RouterContext value={new Router('/notes', false)}>
      <Sheet open onClose={onClose} insist held title="İlan">
        <input aria-label="İlan" />
      </Sheet>
    </RouterContext>,
  );
  await userEvent.type(await screen.findByLabelText('İlan', { selector: 'input' }), 'Aşçı');
  await userEvent.keyboard('{Escape}');
  await press('Kapat');
  expect(screen.queryByText('Yazdıklarınız silinsin mi?')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});
