import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { MessageRow } from './MessageRow';

const RUN = { startsDay: false, continues: false, goesOn: false };
const onMenu = vi.fn();
const onOpen = vi.fn();
beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
  render(
    <MessageRow run={RUN} mine={false} author="Poyraz" time="09:05" onMenu={onMenu}>
      <button type="button" onClick={onOpen}>
        Sözleşme.pdf
      </button>
    </MessageRow>,
  );
  return () => vi.useRealTimers();
});
const file = () => screen.getByRole('button', { name: 'Sözleşme.pdf' });
const down = () => fireEvent.pointerDown(file(), { clientX: 10, clientY: 10, button: 0 });
const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

test('a held message opens its menu, and letting go does not open what lies under the finger', () => {
  down();
  wait(349);
  expect(onMenu).not.toHaveBeenCalled();
  wait(1);
  fireEvent.contextMenu(file()); // some phones report the same press once more
  fireEvent.pointerUp(file());
  fireEvent.click(file());
  expect([onMenu.mock.calls.length, onOpen.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(file());
  expect(onOpen).toHaveBeenCalledOnce();
});

test('a scroll or a short press opens no menu; the right button and Enter do', () => {
  down();
  fireEvent.pointerMove(file(), { clientX: 10, clientY: 30 });
  wait(500);
  down();
  wait(100);
  fireEvent.pointerUp(file());
  wait(500);
  fireEvent.keyDown(file(), { key: 'Enter' }); // presses the file
  expect(onMenu).not.toHaveBeenCalled();
  fireEvent.contextMenu(file());
  fireEvent.keyDown(screen.getByRole('article'), { key: 'Enter' });
  expect(onMenu).toHaveBeenCalledTimes(2);
});
