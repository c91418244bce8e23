import { callFunction } from '@/services/backend/callFunction';
import { overBreak } from '@/services/backend/overBreak';
import type {
  InterviewEvaluation,
  InterviewQuestion,
  InterviewScript,
  InterviewSummary,
} from './interviewScript';
import type { InterviewFormat } from './mockInterview';

/** A model takes its time to write eight questions. */
const SCRIPT_TIME = 180_000;

/** A short break of the line costs nobody the score of an answer. */
const judge = <Result>(name: string, payload: object) => overBreak(() => callFunction<Result>(name, payload));

export const conductMockInterview = (jobPosition: string, userProfile: object, format: InterviewFormat) =>
  callFunction<InterviewScript>(
    'conductMockInterview',
    {
      jobPosition,
      userProfile,
      interviewType: 'technical',
      language: format === 'english' ? 'en' : 'tr',
      format,
    },
    SCRIPT_TIME,
  );

export const evaluateInterviewAnswer = (
  { question, expectedKeywords = [], type }: InterviewQuestion,
  answer: string,
  position: string,
) =>
  judge<InterviewEvaluation>('evaluateInterviewAnswer', {
    question,
    expectedKeywords,
    answer,
    questionType: type,
    position,
  });

export const generateInterviewSummary = (evaluations: readonly InterviewEvaluation[], position: string) =>
  judge<Partial<InterviewSummary>>('generateInterviewSummary', { evaluations, position });
