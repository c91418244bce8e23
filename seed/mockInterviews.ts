/*
 * Makes finished mock interviews for one demo seafarer by running canned answers through the app's
 * own scoring. Each answer is the beginning of the question's model answer; the evaluations then
 * yield the overall score, grade and summary. Because nothing is scored by hand here, the records
 * follow any change to the question bank or the scoring.
 */
import type { MockInterviewRecord } from '@/services/interviews/mockInterview';
import type { NewDocument } from '@/services/storedDocument';
import { compareAnswer } from '@/utils/interviews/compareAnswer';
import { gradeForScore } from '@/utils/interviews/gradeForScore';
import { meanScore } from '@/utils/interviews/interviewScores';
import { QUESTION_BANK } from '@/utils/interviews/questionBank';
import { summariseAnswers } from '@/utils/interviews/summariseAnswers';
import { sentencesOf } from '@/utils/text/sentencesOf';
import { daysAgo } from './dates';
import type { Document } from './document';
import { COMPLETE_SEAFARER } from './seafarers';

type Rehearsal = {
  format: MockInterviewRecord['format'];
  daysAgo: number;
  /** Of the question bank, each with how many sentences of its model answer were said. */
  answers: [questionId: string, sentences: number][];
};

/**
 * The format is also the document id, so each may appear once: a second rehearsal of the same
 * format would overwrite the first.
 */
const REHEARSALS: Rehearsal[] = [
  {
    format: 'full',
    daysAgo: 3,
    answers: [
      ['deck-officers-01', 5],
      ['deck-officers-02', 4],
      ['deck-officers-05', 4],
      ['deck-officers-12', 3],
      ['deck-officers-22', 3],
      ['general-07', 4],
      ['general-11', 5],
      ['general-29', 3],
    ],
  },
  {
    format: 'quick_tech',
    daysAgo: 16,
    answers: [
      ['deck-officers-03', 3],
      ['deck-officers-04', 4],
      ['deck-officers-08', 2],
      ['deck-officers-15', 4],
      ['deck-officers-20', 2],
    ],
  },
];

/**
 * Says the first sentences of the model answer, so a smaller number makes a less complete answer.
 * A number beyond its length simply gives the whole answer.
 */
function answerTo([questionId, sentences]: [string, number]) {
  // The id must exist in the bank; otherwise taking the fields from undefined throws and the seed
  // stops.
  const { text, type, modelAnswer } = QUESTION_BANK.find(({ id }) => id === questionId)!;
  const answer = sentencesOf(modelAnswer.tr).slice(0, sentences).join(' ');
  const evaluation = compareAnswer({ question: text.tr, expectedKeywords: [], answer });
  return { question: text.tr, type, answer, evaluation };
}

export const mockInterviewDocuments = (): Document[] =>
  REHEARSALS.map(({ format, daysAgo: ago, answers }) => {
    const questions = answers.map(answerTo);
    const evaluations = questions.map(({ evaluation }) => evaluation);
    // Unrounded or not, the same value is stored and graded, so score and grade cannot disagree.
    const overallScore = meanScore(evaluations);
    const savedAt = daysAgo(ago);
    return [
      `users/${COMPLETE_SEAFARER.uid}/mockInterviews/${format}`,
      {
        position: COMPLETE_SEAFARER.position,
        format,
        language: 'tr',
        startedAt: savedAt,
        completedAt: savedAt,
        questions,
        overallScore,
        grade: gradeForScore(overallScore),
        ...summariseAnswers(evaluations),
      } satisfies NewDocument<MockInterviewRecord>,
    ];
  });
