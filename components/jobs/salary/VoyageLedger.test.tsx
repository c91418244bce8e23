/*
 * Drives the ledger as a user would and then compares what is on the screen with what lies in
 * localStorage. Each test first puts the storage into the state it needs, then calls open, because
 * the component reads its entries while it mounts. The cases cover the examples, a ledger stored
 * without a user, changes from another tab, input of an entry, and stored text that is no ledger.
 */
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import { VoyageLedger } from './VoyageLedger';

const OLD_KEY = '@keldo_voyage_ledger';
const KEY = `${OLD_KEY}_ada`;
// Storage outlives a test within this file, so a ledger left behind would replace the examples the
// first test counts on.
afterEach(() => {
  localStorage.clear();
  vi.useRealTimers();
});

/**
 * Gives null when nothing is stored, which keeps that case apart from a stored empty list.
 */
const stored = () => JSON.parse(localStorage.getItem(KEY) ?? 'null');
function open() {
  render(
    <RouterContext value={new Router('/salary-calculator', false)}>
      <AlertProvider>
        <VoyageLedger uid="ada" />
        <AlertDialogHost />
      </AlertProvider>
    </RouterContext>,
  );
  return userEvent.setup();
}
/**
 * Waits for the button, as sheets and alerts may appear some time after the press that asks for
 * them.
 */
const press = (user: ReturnType<typeof open>, name: string | RegExp) =>
  screen.findByRole('button', { name }).then((button) => user.click(button));

/** A click that the device notes so many milliseconds after the page's start. */
function clickAt(timeStamp: number, button: HTMLElement) {
  // An event's timeStamp is read-only and set on creation, so an own property is laid over it to
  // choose the moment of the press.
  const click = createEvent.click(button);
  Object.defineProperty(click, 'timeStamp', { value: timeStamp });
  fireEvent(button, click);
}

test('begins with examples, which stay away once deleted', () => {
  open();
  expect(screen.getByText('$1,525.00')).toBeTruthy();
  // Nothing has been pressed yet: opening alone has written the four examples.
  expect(stored()).toHaveLength(4);
  const bins = screen.getAllByRole('button', { name: /^Sil: / });
  clickAt(1000, bins[0]!);
  clickAt(1200, bins[1]!); // a double press, under which the next entry has moved
  expect(stored()).toHaveLength(3);
  // The three bins left are pressed at 2000, 3000 and 4000, far enough apart to count as separate
  // presses.
  for (const [row, bin] of bins.slice(1).entries()) clickAt(2000 + 1000 * row, bin);
  expect(screen.getByText(/Henüz eklenmiş/)).toBeTruthy();
  expect(stored()).toEqual([]);
});

test('the ledger of a shared device goes to the first who opens it; another tab loses nothing', async () => {
  const { changeLedger, newLedgerEntry, readLedger } = await import('@/services/salary/voyageLedger');
  const entry = (note: string) =>
    newLedgerEntry({ type: 'income', category: 'Maaş', amount: 1, date: '2027-01-01', note });
  localStorage.setItem(OLD_KEY, JSON.stringify([entry('eski')]));
  const user = open();
  // Opening as ada has taken the old ledger over, so the next user no longer finds it.
  expect(readLedger('bora').map(({ note }) => note)).not.toContain('eski');
  // Stands for another tab: storage changes while this screen still shows the list it read on
  // mounting. The deletion must therefore work on the stored list.
  changeLedger('ada', (all) => [entry('öteki sekme'), ...all]);
  await user.click(screen.getByRole('button', { name: 'Sil: eski' }));
  expect(stored().map(({ note }: { note: string }) => note)).toEqual(['öteki sekme']);
});

test('adds what is entered, on the chosen day', async () => {
  // Only Date is faked; the timers that user events and the find queries wait on keep running.
  // From January, one month back also crosses the year.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 14) });
  // A stored empty list, unlike a missing one, brings no examples.
  localStorage.setItem(KEY, '[]');
  const user = open();
  await press(user, 'Yeni Ekle');
  await press(user, 'Gider / Kesinti');
  await press(user, 'Kantin');
  await user.type(screen.getByLabelText('Tutar (USD)'), '-5');
  await press(user, 'Deftere İşle');
  await screen.findByText('Lütfen geçerli bir tutar girin.');
  await press(user, 'Tamam');
  expect(stored()).toEqual([]);

  await user.clear(screen.getByLabelText('Tutar (USD)'));
  // The decimal comma is understood: 12,5 is stored as 12.5.
  await user.type(screen.getByLabelText('Tutar (USD)'), '12,5');
  await user.click(screen.getByLabelText('Tarih'));
  await press(user, 'Önceki ay');
  expect(screen.getByText('Aralık 2026')).toBeTruthy();
  await press(user, '31');
  // A double press must add one entry, not two.
  await user.dblClick(screen.getByRole('button', { name: 'Deftere İşle' }));
  expect(stored()).toEqual([
    {
      id: expect.any(String),
      type: 'expense',
      category: 'Kantin',
      amount: 12.5,
      date: '2026-12-31',
      note: 'Kantin',
    },
  ]);
  // The balance is 0 - 12.5, and money puts its currency sign before the number's own minus.
  expect(screen.getByText('$-12.50')).toBeTruthy();
  expect(screen.getAllByText('-$12.50')).toHaveLength(2); // the sum of the deductions and the entry
  expect(screen.queryByText('Lütfen geçerli bir tutar girin.')).toBeNull();
});

// Three ways to be no ledger: JSON that isn't a list, a list with something other than an entry in
// it, and text that isn't JSON.
test.each(['{"a":1}', '[null]', 'bozuk'])('a stored "%s" is kept aside before a change', async (text) => {
  localStorage.setItem(KEY, text);
  const user = open();
  // Looking alone must leave the unreadable text where it is; it moves aside with the first
  // change.
  expect(localStorage.getItem(KEY)).toBe(text);
  await press(user, 'Yeni Ekle');
  await user.type(await screen.findByLabelText('Tutar (USD)'), '100');
  await press(user, 'Deftere İşle');
  expect(stored()).toHaveLength(1);
  expect(localStorage.getItem(`${KEY}_unreadable`)).toBe(text);
});
