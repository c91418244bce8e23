/*
 * Checks how an answer is followed to its end, its stop or its silence, without a real database. A
 * fake tree keeps one listener for each path; `tell` plays the server by calling it, and
 * `tree.written` records updates and, as null, removals. Time is faked, so the watchdog's waits
 * and the delayed removals run only when a test moves the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { watchdogVerdict } from './answerRules';
import type { ChatStreamNode } from './chatStreamNode';
import { followAnswer } from './followAnswer';

const NODE = 'chat_streams/ada/1/2';
/**
 * Hoisted, because the mocks below are set up before ordinary constants of this module have their
 * values.
 */
const tree = vi.hoisted(() => ({
  listeners: {} as Record<string, (snapshot: unknown) => void>,
  written: [] as unknown[],
}));
vi.mock('@/services/backend/rtdb', () => ({ rtdb: null }));
vi.mock('firebase/database', () => ({
  // A reference is its bare path here, so it can serve as the key of `listeners`.
  ref: (_: unknown, path: string) => path,
  onValue: (path: string, listener: () => void) => {
    tree.listeners[path] = listener;
    return () => delete tree.listeners[path];
  },
  off: (path: string) => delete tree.listeners[path],
  update: async (path: string, fields: object) => tree.written.push([path, fields]),
  remove: async (path: string) => tree.written.push([path, null]),
}));
/**
 * Without a listener at the path this does nothing, just as a report after `off` reaches nobody.
 */
const tell = (path: string, value: unknown) =>
  tree.listeners[path]?.({ exists: () => value !== null, val: () => value });

beforeEach(() => {
  vi.useFakeTimers();
  tree.written = [];
});
afterEach(() => vi.useRealTimers());

function follow(settled = true) {
  const seen: ChatStreamNode[] = [];
  const onSilence = vi.fn(async () => settled);
  const answer = followAnswer(
    { uid: 'ada', conversation: '1', messageId: '2' },
    { onProgress: (progress) => seen.push(progress), onSilence },
  );
  return { answer, seen, onSilence };
}

test('an answer is followed to its end, then its traces go', async () => {
  const { seen, onSilence } = follow();
  tell(NODE, null);
  const tool = { type: 'data', name: 'match_jobs', input: 'Kaptan' };
  tell(NODE, { status: 'executing_tool', current_tool: tool, steps: [{ tools: [tool] }, { text: 'b' }] });
  // The tool is sent along on purpose: the reader keeps it only while the status is
  // "executing_tool", so null is expected below.
  tell(NODE, { status: 'done', text: 'Üç ilan buldum.', current_tool: tool });
  // "done" has already taken the listener off, so `seen` stays at two entries.
  tell(NODE, { status: 'streaming', text: 'too late' });
  expect(seen).toMatchObject([
    {
      text: '',
      current_tool: tool,
      steps: [
        { text: '', tools: [tool] },
        { text: 'b', tools: [] },
      ],
    },
    { status: 'done', text: 'Üç ilan buldum.', current_tool: null, tools_history: [] },
  ]);
  // Long enough for both the removal after 2,000 ms and the 120,000 ms of silence, which must no
  // longer count.
  await vi.advanceTimersByTimeAsync(200_000);
  expect(tree.written).toEqual([[NODE, null]]);
  expect(onSilence).not.toHaveBeenCalled();
});

test('a stopped answer is told to the server, which has a moment to see it', async () => {
  const { answer, onSilence } = follow();
  answer.stop();
  // Still within the 1,000 ms pause before the removal, so only the update has been written.
  await vi.advanceTimersByTimeAsync(900);
  expect(tree.written).toEqual([[NODE, { status: 'stopped', stopRequested: true }]]);
  await vi.advanceTimersByTimeAsync(200_000);
  expect(tree.written).toHaveLength(2);
  expect(onSilence).not.toHaveBeenCalled();
});

test('silence, not length, ends the wait; without a connection nothing is decided', async () => {
  const { onSilence } = follow(false);
  // The five reports span 500 s, far beyond the 120 s limit, but each one arms the timer anew.
  for (let minute = 0; minute < 5; minute++) {
    await vi.advanceTimersByTimeAsync(100_000);
    tell(NODE, { status: 'streaming', beat: minute });
  }
  tell('.info/connected', false);
  await vi.advanceTimersByTimeAsync(300_000);
  expect(onSilence).not.toHaveBeenCalled();
  // The return of the connection starts a full wait of 120 s, hence nothing after 119 s and one
  // call a second later.
  tell('.info/connected', true);
  await vi.advanceTimersByTimeAsync(119_000);
  expect(onSilence).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(onSilence).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(15_000); // it was not settled
  expect(onSilence).toHaveBeenCalledTimes(2);
});

// Lateness is the firing time less 120,000 ms: 5,000 is still tolerated, 6,000 means a new wait,
// and without a connection it is not looked at.
test.each([
  [126_000, true, 'restart'],
  [125_000, true, 'decide'],
  [126_000, false, 'recheck'],
])('a timer of 120 s that fires after %i ms, connected: %s', (now, connected, verdict) => {
  expect(watchdogVerdict({ armedAt: 0, now, timeoutMs: 120_000, connected })).toBe(verdict);
});
