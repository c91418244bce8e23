/*
 * Tests the alert dialog through its real provider and host, from the request to the answer its
 * promise gives. Each test calls start, then show, which raises an alert and hands back a spy for
 * the answer, the card and the backdrop. Covered are the buttons of each type, the answers, a
 * replaced request and the keyboard.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { AlertDialogHost } from './AlertDialogHost';
import { type AlertOptions, AlertProvider, useAlert } from './AlertProvider';

let showAlert: ReturnType<typeof useAlert>['showAlert'];
function Caller() {
  // Takes showAlert out of the tree, so that tests can call it outside a component.
  showAlert = useAlert().showAlert;
  return <button type="button">Gönder</button>;
}

function start() {
  render(
    <AlertProvider>
      <Caller />
      <AlertDialogHost />
    </AlertProvider>,
  );
  return async (options: AlertOptions) => {
    const answer = vi.fn();
    act(() => void showAlert(options).then(answer));
    // Waited for, because the host loads the dialog on demand.
    const card = await screen.findByRole('alertdialog');
    return { answer, card, backdrop: card.parentElement! };
  };
}
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Names in document order, without the caller's own button, which lies outside the dialog.
 */
const names = () =>
  screen
    .getAllByRole('button')
    .map((one) => one.getAttribute('aria-label') ?? one.textContent)
    .filter((name) => name !== 'Gönder');

const BOTH = ['Kapat', 'İptal', 'Tamam'];
const ONE = ['Kapat', 'Tamam'];
/**
 * The arguments of one call with null. The undefined in the table's confirm row means instead that
 * there was no call: that type ignores the backdrop.
 */
const CLOSED = [null];
test.each([
  ['success', ONE, CLOSED],
  ['error', ONE, CLOSED],
  ['warning', BOTH, CLOSED],
  ['info', ONE, CLOSED],
  ['confirm', BOTH, undefined],
  ['pending', ONE, CLOSED],
  ['unknown', ONE, CLOSED],
])('type %s: its buttons, and what a press on the backdrop answers', async (type, buttons, answered) => {
  const show = start();
  // The cast lets "unknown" past the type check; the dialog falls back to the look of info.
  const { answer, card, backdrop } = await show({ title: 'Hata', message: 'a', type: type as 'info' });
  expect(names()).toEqual(buttons);
  await userEvent.click(card);
  expect(answer).not.toHaveBeenCalled();
  await userEvent.click(backdrop);
  expect(answer.mock.calls[0]).toEqual(answered);
});

test.each([
  ['Sil', true],
  ['Vazgeç', false],
  ['Kapat', null],
])('the button "%s" answers %s and closes', async (name, expected) => {
  const show = start();
  const { answer } = await show({
    title: '',
    message: 'Silinsin mi?',
    type: 'confirm',
    confirmText: 'Sil',
    cancelText: 'Vazgeç',
  });
  expect(screen.queryByRole('heading')).toBeNull();
  await userEvent.click(button(name));
  expect(answer.mock.calls).toEqual([[expected]]);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('a replaced request is answered undefined, and the dialog answers the new one only', async () => {
  const show = start();
  const first = await show({ title: 'Duyuru', message: 'a', type: 'warning' });
  const second = await show({ title: 'Hata', message: 'b', type: 'error' });
  expect(first.answer.mock.calls).toEqual([[undefined]]);
  // The very same element: the dialog stays mounted and only its content changes.
  expect(screen.getByRole('alertdialog', { name: 'Hata' })).toBe(first.card);
  await userEvent.click(button('Tamam'));
  expect(first.answer).toHaveBeenCalledTimes(1);
  expect(second.answer.mock.calls).toEqual([[true]]);
});

test('the keyboard stays inside, begins on the harmless button and comes back', async () => {
  const show = start();
  button('Gönder').focus();
  const { answer } = await show({ title: 'Sil', message: 'a', type: 'confirm' });
  expect(document.activeElement).toBe(button('İptal'));
  await userEvent.tab();
  await userEvent.tab();
  // Two steps from the second of three buttons: 1 to 2, then (2 + 1) % 3 = 0.
  expect(document.activeElement).toBe(button('Kapat'));
  await userEvent.tab({ shift: true });
  expect(document.activeElement).toBe(button('Tamam'));

  const beneath = vi.fn();
  // Hears Escape only if the dialog lets the key travel on up to the document.
  document.addEventListener('keydown', beneath);
  await userEvent.keyboard('{Escape}');
  document.removeEventListener('keydown', beneath);
  expect(answer.mock.calls).toEqual([[null]]);
  expect(beneath).not.toHaveBeenCalled();
  expect(document.activeElement).toBe(button('Gönder'));
});
