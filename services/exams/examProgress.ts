import type { Answers } from '@/utils/exams/questions';

/** `users/{uid}/examProgress/{examId}`: where an attempt stands. Times are ISO 8601 texts. */
export type ExamProgress = {
  examId: string;
  status: 'ongoing' | 'completed';
  startedAt: string;
  remainingTimeMs: number;
  answers: Answers;
  /** Position of the question shown last. */
  lastIndex: number;
  lastUpdated: string;
};
