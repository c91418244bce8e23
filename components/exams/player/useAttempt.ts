/*
 * Holds the attempt in state and sends answers, moves and clock ticks through one updater, which
 * merges the change into the latest attempt and stamps lastUpdated.
 */
import { useCallback, useState } from 'react';
import type { ExamProgress } from '@/services/exams/examProgress';
import { useCountdown } from './useCountdown';

/** Answers, position and clock of the attempt in hand. */
export function useAttempt(begun: ExamProgress, isRunning: boolean) {
  const [attempt, setAttempt] = useState(begun);
  const change = useCallback(
    (next: (attempt: ExamProgress) => Partial<ExamProgress>) =>
      setAttempt((now) => ({ ...now, ...next(now), lastUpdated: new Date().toISOString() })),
    [],
  );
  // Must keep its identity: useCountdown restarts its interval whenever the callback changes.
  const pass = useCallback(
    (ms: number) => change(({ remainingTimeMs }) => ({ remainingTimeMs: Math.max(0, remainingTimeMs - ms) })),
    [change],
  );
  useCountdown(isRunning, pass);
  return {
    attempt,
    answer: (option: number) =>
      change(({ answers, lastIndex }) => ({ answers: { ...answers, [lastIndex]: option } })),
    // Checks no bounds; the caller offers no step beyond either end.
    move: (step: 1 | -1) => change(({ lastIndex }) => ({ lastIndex: lastIndex + step })),
    show: (lastIndex: number) => change(() => ({ lastIndex })),
  };
}
