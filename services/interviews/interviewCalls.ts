import { callFunction, FunctionCallError } from '@/services/backend/callFunction';
import { checkConnection } from '@/services/backend/connection';
import { pause } from '@/utils/pause';
import type {
  InterviewEvaluation,
  InterviewQuestion,
  InterviewScript,
  InterviewSummary,
} from './interviewScript';
import type { InterviewFormat } from './mockInterview';

/** A model takes its time to write eight questions. */
const SCRIPT_TIME = 180_000;

/** Milliseconds. */
const LONGEST_BREAK = 10_000;
const PAUSE = 1_500;

/** A line that is soon back costs nobody the score of an answer. */
async function judge<Result>(name: string, payload: object): Promise<Result> {
  try {
    return await callFunction<Result>(name, payload);
  } catch (error) {
    if (!(error instanceof FunctionCallError) || error.code !== 'functions/unavailable') throw error;
    const end = Date.now() + LONGEST_BREAK;
    while (!(await checkConnection()) && Date.now() < end) await pause(PAUSE);
    return callFunction<Result>(name, payload);
  }
}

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
