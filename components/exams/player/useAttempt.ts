import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { ExamProgress } from '@/services/exams/examProgress';
import { holdAttempt } from '@/services/exams/holdAttempt';
import { openAttempt } from '@/services/exams/openAttempt';
import { useCountdown } from './useCountdown';

type Attempt = {
  uid: string;
  begun: ExamProgress;
  /** The clock runs, and this device keeps what happens. */
  isRunning: boolean;
  /** Another tab goes on with it. */
  onTaken: () => void;
};

/** Answers, position and clock of the attempt in hand. */
export function useAttempt({ uid, begun, isRunning, onTaken }: Attempt) {
  const [attempt, setAttempt] = useState(begun);
  const { examId } = begun;
  const change = useCallback(
    (next: (attempt: ExamProgress) => Partial<ExamProgress>) =>
      setAttempt((now) => ({ ...now, ...next(now), lastUpdated: new Date().toISOString() })),
    [],
  );
  const pass = useCallback(
    (ms: number) => change(({ remainingTimeMs }) => ({ remainingTimeMs: Math.max(0, remainingTimeMs - ms) })),
    [change],
  );
  useCountdown(isRunning, pass);
  useEffect(() => {
    if (isRunning) openAttempt.keep(uid, attempt);
  }, [uid, attempt, isRunning]);
  const giveUp = useEffectEvent(onTaken);
  useEffect(
    () => (isRunning ? holdAttempt(uid, examId, () => giveUp()) : undefined),
    [uid, examId, isRunning],
  );
  return {
    attempt,
    answer: (option: number) =>
      change(({ answers, lastIndex }) => ({ answers: { ...answers, [lastIndex]: option } })),
    move: (step: 1 | -1) => change(({ lastIndex }) => ({ lastIndex: lastIndex + step })),
  };
}
