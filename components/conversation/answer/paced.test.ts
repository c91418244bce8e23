// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { paced } from './paced';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('on a slow phone words come together; a first word and the end never wait', () => {
  vi.useFakeTimers();
  const told: string[] = [];
  let messages = [{ text: '', isStreaming: true }];
  let notify = () => {};
  const talk = {
    getMessages: () => messages,
    subscribe: (listener: () => void) => {
      notify = listener;
      return () => {};
    },
  };
  // The list keeps its length of one, so after the first word each call counts as growth and may
  // wait.
  const say = (text: string, isStreaming = true) => {
    messages = [{ text, isStreaming }];
    notify();
  };
  paced(talk)(() => void told.push(messages[0]!.text));

  let worked = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => Date.now() + worked);
  vi.stubGlobal('requestAnimationFrame', (draw: () => void) => {
    draw();
    // Makes each drawing cost about 30 ms; at a share of 0.3 the next words wait roughly 100 ms.
    worked += 30;
    vi.advanceTimersByTime(1);
  });
  say('a');
  say('a b');
  say('a b c');
  expect(told).toEqual(['a']);
  vi.advanceTimersByTime(450);
  expect(told).toEqual(['a', 'a b c']);
  say('a b c d');
  // The end clears the waiting timer, so 'a b c d' is never told on its own.
  say('a b c d e', false);
  expect(told).toEqual(['a', 'a b c', 'a b c d e']);
});
