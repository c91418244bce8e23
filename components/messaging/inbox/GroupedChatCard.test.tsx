/*
 * Checks the folder card through its accessible names and clicks, and the small text helpers the
 * inbox relies on. The card tests render through show(), which fills in a whole folder and returns
 * the two callbacks as spies. The helper tests are tables of input and expected output, with a
 * fixed clock for the times.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import type { ChatFolder } from '@/services/messaging/inbox/chatFolder';
import { inboxTime } from '@/utils/messaging/inboxTime';
import { sistemMetni } from '@/utils/messaging/sistemMetni';
import { GroupedChatCard } from './GroupedChatCard';
import { colourOf, initialsOf } from './nameMark';

/**
 * raw is just the id here, which is enough to see that a click hands over the right thread.
 */
const thread = (id: string, more = {}) => ({
  ...{ id, title: `İlan ${id}`, lastMessage: 'Merhaba', unread: false, raw: id },
  ...more,
});
/**
 * Defaults to one read thread in an unfolded, split view; `folder` and `more` override single
 * fields of that.
 */
function show(folder: Partial<ChatFolder<string>>, more = {}) {
  const deeds = { onToggleExpand: vi.fn(), onSelectThread: vi.fn() };
  const whole = { id: 'f', title: 'Mavi Ufuk', unread: false, threads: [thread('1')], ...folder };
  const look = { isExpanded: true, isSplit: true, accent: 'blue' as const, ...more };
  render(<GroupedChatCard folder={whole} {...look} {...deeds} />);
  return deeds;
}

test('a folder of one conversation opens it at once', async () => {
  const { onSelectThread, onToggleExpand } = show(
    { unread: true, unreadCount: 1, threads: [thread('1', { unread: true })] },
    { selectedChatId: '1', isSplit: false },
  );
  const row = screen.getByRole('button', { name: 'Mavi Ufuk, İlan 1, okunmamış mesaj var' });
  // The chat is the selected one, but without the split view nothing is marked as open.
  expect(row.getAttribute('aria-current')).toBeNull();
  expect(screen.queryByText('1 Sohbet')).toBeNull();
  await userEvent.click(row);
  expect(onSelectThread).toHaveBeenCalledWith(expect.objectContaining({ raw: '1' }));
  expect(onToggleExpand).not.toHaveBeenCalled();
});

test('a folder of several shows them beneath, and marks the open one', async () => {
  const threads = [thread('1', { lastMessage: '' }), thread('2', { unread: true })];
  const { onToggleExpand, onSelectThread } = show(
    { unread: true, unreadCount: 0, threads },
    { selectedChatId: '1' },
  );
  // isExpanded is a prop and the callback a mere spy, so this click does not fold the card and the
  // rows beneath can still be pressed further down.
  await userEvent.click(screen.getByRole('button', { name: 'Mavi Ufuk, 2 sohbet, klasörü kapat' }));
  expect(onToggleExpand).toHaveBeenCalledWith('f');
  // unread with a count of 0 must not put a "0" on the card.
  expect(screen.queryByText('0')).toBeNull();
  expect(screen.getByText('AÇIK')).toBeTruthy();
  expect(screen.getByText('Mesaj yok')).toBeTruthy();
  await userEvent.click(screen.getByRole('button', { name: 'İlan 2, okunmamış mesaj var' }));
  expect(onSelectThread).toHaveBeenCalledWith(threads[1]);
});

test.each([
  ['Gemi', '#7c3aed', 'G'],
  ['abcdefgh', '#be185d', 'A'],
  ['ismail  halat', '#b45309', 'I'],
  ['', '#1d4ed8', '?'],
  ['  ', '#be185d', ''],
])('the mark of %j', (name, colour, initials) => {
  expect([colourOf(name), initialsOf(name)]).toEqual([colour, initials]);
});

/**
 * Noon on Thursday, 31 December 2026, in local time; months count from 0. 23 hours earlier is
 * 13:00 the day before and still shown as a clock time, 25 hours earlier is "Dün", six days
 * earlier is a Friday. A time one hour ahead shows the weekday, "Per".
 */
const NOW = new Date(2026, 11, 31, 12, 0).getTime();
test.each([
  [23, '13:00'],
  [25, 'Dün'],
  [6 * 24, 'Cum'],
  [8 * 24, expect.stringMatching(/^23.12$/)],
  [-1, 'Per'],
])('%i hours ago is shown as %s', (hours, text) => {
  const time = NOW - hours * 3_600_000;
  expect(inboxTime(time, NOW)).toEqual(text);
  // The same moment as an object of seconds and nanoseconds has to read the same as the number of
  // milliseconds.
  expect(inboxTime({ seconds: time / 1000, nanoseconds: 0 }, NOW)).toEqual(text);
});

// Each text comes back unchanged, and undefined becomes an empty string.
test.each([undefined, '', 'Profil Belgesi: ', 'Profil Belgesi: Pasaport', '📷 Fotoğraf'])(
  'the preview %j reads the same in Turkish',
  (text) => expect(sistemMetni(text)).toBe(text ?? ''),
);
