import { isConnected } from '@/services/backend/connection';
import type { DownloadProgress } from '@/utils/exams/downloadProgress';
import { PROCTORED_EXAM } from '@/utils/exams/examFile';
import { NO_SESSION, PROCTORED_NEEDS_LINE } from '@/utils/exams/messages';
import type { Question } from '@/utils/exams/questions';
import type { ExamProgress } from './examProgress';
import { beginProgress, isFirstAttempt, readStoredProgress } from './examRecords';
import { fetchQuestions } from './fetchQuestions';
import { openAttempt } from './openAttempt';

const NO_ACCESS = 'Sınav sorularına erişim izniniz yok. Lütfen giriş yapıp tekrar deneyin.';

export type PreparedExam = {
  questions: Question[];
  progress: ExamProgress;
  /** Known only later: nobody waits for it. */
  isFirst: Promise<boolean>;
};
type Wish = {
  uid: string | undefined;
  examId: string;
  /** An attempt in progress that has been read already. */
  resumeData: ExamProgress | null;
  /** Leaves an attempt in progress aside. */
  startAnew: boolean;
  fullTime: number;
};

/** Goes on where an attempt has stopped, as far as the questions still allow. */
export function resume(
  progress: ExamProgress,
  questions: readonly Question[],
  fullTime: number,
): ExamProgress {
  const { answers = {}, lastIndex = 0, remainingTimeMs } = progress;
  return {
    ...progress,
    answers,
    lastIndex: lastIndex < questions.length ? lastIndex : 0,
    remainingTimeMs: typeof remainingTimeMs === 'number' && remainingTimeMs > 0 ? remainingTimeMs : fullTime,
  };
}

/** Questions and standing of an exam that is about to run. The message of its errors is for the seafarer. */
export async function prepareExam(
  { uid, examId, resumeData, startAnew, fullTime }: Wish,
  signal: AbortSignal,
  onProgress: (progress: DownloadProgress) => void,
): Promise<PreparedExam> {
  if (!uid) throw new Error(NO_SESSION);
  if (examId === PROCTORED_EXAM && !isConnected()) throw new Error(PROCTORED_NEEDS_LINE);
  const isFirst = isFirstAttempt(uid, examId);
  const questions = await fetchQuestions(examId, signal, onProgress).catch((error: Error) => {
    throw /storage\/unauthorized|permission/.test(error.message) ? new Error(NO_ACCESS) : error;
  });
  const stored = startAnew ? null : (resumeData ?? (await readStoredProgress(uid, examId)));
  signal.throwIfAborted();
  const progress = startAnew ? null : openAttempt.orStored(uid, examId, stored);
  return {
    questions,
    isFirst,
    progress:
      progress?.status === 'ongoing'
        ? resume(progress, questions, fullTime)
        : beginProgress(uid, examId, fullTime),
  };
}
