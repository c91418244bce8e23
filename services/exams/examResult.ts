import type { Answers } from '@/utils/exams/questions';
import type { ExamScore } from '@/utils/exams/scoreExam';

/** `users/{uid}/examResults/{examId}`: the last completed attempt. The screen at `/exam/{id}` stores the short form. */
export type ExamResult = Pick<ExamScore, 'score' | 'rawScore' | 'total'> &
  Partial<ExamScore> & {
    examId: string;
    /** ISO 8601. */
    completedAt: string;
    status: 'completed';
    answers: Answers;
    /** In older records without `score`. */
    percentage?: number;
    /** Only when the time ran out. */
    timedOut?: true;
  };
