import type { MockInterviewRecord } from '@/services/interviews/mockInterview';

const RANKED = ['A+', 'A', 'B+', 'B'];

/** None when nothing better than a C is among them. */
export const bestGrade = (interviews: readonly MockInterviewRecord[]) =>
  RANKED.find((grade) => interviews.some((interview) => interview.grade === grade));
