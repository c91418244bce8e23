/*
 * Builds the exam history of the complete seafarer: the finished results listed in COMPLETED and
 * the one exam broken off in PUT_ASIDE. Both builders fetch the questions through examOf and make
 * up answers with answersTo. A finished exam is then marked by the app's own scoreExam from those
 * same answers, so the stored score agrees with them.
 */
import type { ExamWithQuestions } from '@/operator/examCatalogue';
import type { ExamProgress } from '@/services/exams/examProgress';
import type { ExamResult } from '@/services/exams/examResult';
import type { NewDocument } from '@/services/storedDocument';
import { PROCTORED_EXAM } from '@/utils/exams/examFile';
import { fullTimeOf, minutesOf } from '@/utils/exams/examTime';
import type { Answers, Question } from '@/utils/exams/questions';
import { scoreExam } from '@/utils/exams/scoreExam';
import { isoDaysAgo } from './dates';
import type { Document } from './document';
import catalogue from './exams.json';
import { COMPLETE_SEAFARER } from './seafarers';

export const EXAMS: ExamWithQuestions[] = catalogue;

/** How many questions the complete seafarer answered rightly, and how many days ago. */
const COMPLETED: [examId: string, correct: number, ago: number][] = [
  ['exam_101_seyir', 19, 9],
  ['exam_103_stabilite', 12, 21],
  ['exam_106_gmdss', 17, 14],
  ['exam_701_can_kurtarma', 15, 32],
];
const PUT_ASIDE = { examId: 'exam_102_colreg', at: 11 };

/**
 * The cast hides a miss: an id that exams.json lacks gives undefined, and the destructuring in the
 * callers throws.
 */
const examOf = (examId: string) => EXAMS.find(({ id }) => id === examId) as Required<ExamWithQuestions>;

/** The first answers are right, the others one option off. */
const answersTo = (questions: readonly Question[], correct: number): Answers =>
  Object.fromEntries(
    questions.map(({ correctAnswer, options }, at) => [
      at,
      at < correct ? correctAnswer : (correctAnswer + 1) % options.length,
    ]),
  );

function resultDocument([examId, correct, ago]: (typeof COMPLETED)[number]): Document {
  const { questions } = examOf(examId);
  // With 19 right, indexes 0 to 18 get the right option and later ones the next; the modulo turns
  // the last of four options, 3, into 0.
  const answers = answersTo(questions, correct);
  const result = {
    ...scoreExam(questions, answers, examId === PROCTORED_EXAM),
    examId,
    completedAt: isoDaysAgo(ago),
    status: 'completed',
    answers,
  } satisfies NewDocument<ExamResult>;
  return [`users/${COMPLETE_SEAFARER.uid}/examResults/${examId}`, result];
}

function progressDocument(): Document {
  // Stopping at 11 leaves answers 0 to 10, nine right and two wrong. Index 11 is the next
  // question, and 11 times 45 seconds, 8 minutes 15, are gone from the clock.
  const { examId, at } = PUT_ASIDE;
  const { questions, duration } = examOf(examId);
  const progress = {
    examId,
    status: 'ongoing',
    startedAt: isoDaysAgo(2),
    remainingTimeMs: fullTimeOf(minutesOf(duration)) - at * 45_000,
    answers: answersTo(questions.slice(0, at), at - 2),
    lastIndex: at,
    lastUpdated: isoDaysAgo(2),
  } satisfies NewDocument<ExamProgress>;
  return [`users/${COMPLETE_SEAFARER.uid}/examProgress/${examId}`, progress];
}

/** What the complete seafarer has done of them. */
export const examDocuments = (): Document[] => [...COMPLETED.map(resultDocument), progressDocument()];
