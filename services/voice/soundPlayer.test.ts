// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { soundPlayer, useSound } from './soundPlayer';

const players: Player[] = [];
class Player extends EventTarget {
  paused = true;
  currentTime = 0;
  duration = Number.POSITIVE_INFINITY; // as a browser's own recording has it
  constructor(readonly src: string) {
    super();
    players.push(this);
  }
  play = async () => {
    if (this.src === 'gone') throw new DOMException('', 'NotSupportedError');
    this.paused = false;
  };
  pause = () => {
    this.paused = true;
  };
  removeAttribute() {}
}
vi.stubGlobal('Audio', Player);

test('one sound plays at a time, and each knows how far it is', async () => {
  const first = renderHook(() => useSound('a', 10, 28)).result;
  const second = renderHook(() => useSound('b', 4, 28)).result;
  await act(() => soundPlayer.play('a', 'one', 10));
  players[0]!.currentTime = 5;
  await act(async () => vi.waitFor(() => expect(first.current.played).toBe(14)));
  expect(first.current).toEqual({ isPlaying: true, played: 14, playedSeconds: 5 });

  await act(async () => soundPlayer.pause('a'));
  expect(first.current).toEqual({ isPlaying: false, played: 14, playedSeconds: 5 });
  await act(() => soundPlayer.play('a', 'one', 10));
  expect(players).toHaveLength(1);

  await act(() => soundPlayer.play('b', 'two', 4));
  expect([first.current.isPlaying, first.current.played, second.current.isPlaying]).toEqual([false, 0, true]);
  expect(players[0]!.paused).toBe(true);
  await act(async () => players[1]!.dispatchEvent(new Event('ended')));
  expect(second.current).toEqual({ isPlaying: false, played: 0, playedSeconds: 0 });

  await act(() => soundPlayer.play('a', 'gone', 10));
  expect(first.current.isPlaying).toBe(false);
});
