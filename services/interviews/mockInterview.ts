import type { StoredTime } from '@/utils/dates/readTime';
import type { InterviewEvaluation, InterviewQuestion } from './interviewScript';

export type InterviewFormat = 'quick_tech' | 'full' | 'english';

/** `users/{uid}/mockInterviews/{id}`: a rehearsal whose result was saved. Older ones may lack fields. */
export type MockInterviewRecord = {
  id: string;
  position?: string;
  format: InterviewFormat;
  language: string;
  /** Both are the moment of saving; null until the server has set them. */
  startedAt: StoredTime | null;
  completedAt: StoredTime | null;
  questions?: SavedAnswer[];
  overallScore?: number;
  grade?: string;
  summaryFeedback?: string;
  weakTopics?: string[];
  strongTopics?: string[];
};

export type SavedAnswer = Pick<InterviewQuestion, 'question' | 'type'> & {
  answer?: string;
  evaluation?: Partial<InterviewEvaluation>;
};
