import { useEffect, useEffectEvent } from 'react';
import type { ExamProgress } from '@/services/exams/examProgress';
import { holdAttempt } from '@/services/exams/holdAttempt';
import { openAttempt } from '@/services/exams/openAttempt';

type AttemptOnDevice = {
  uid: string;
  attempt: ExamProgress;
  isRunning: boolean;
  /** Another tab goes on with it. */
  onTaken: () => void;
};

/** A running attempt outlives its page, and runs in one tab of the device. */
export function useAttemptOnDevice({ uid, attempt, isRunning, onTaken }: AttemptOnDevice) {
  const { examId } = attempt;
  useEffect(() => {
    if (isRunning) openAttempt.keep(uid, attempt);
  }, [uid, attempt, isRunning]);
  const giveUp = useEffectEvent(onTaken);
  useEffect(
    () => (isRunning ? holdAttempt(uid, examId, () => giveUp()) : undefined),
    [uid, examId, isRunning],
  );
}
