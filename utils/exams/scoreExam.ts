/*
 * Turns questions and chosen positions into a total score, a score per category and a detail for
 * each question. One pass over the questions builds the details and, along the way, adds up the
 * points and the category sums; the shares are worked out after it. Blank questions lower the
 * total score but stay out of the categories.
 */
import type { Answers, Question } from './questions';

/** How an exam went in one category. */
export type CategoryScore = {
  category: string;
  /** Share of the points, 0 to 100. */
  score: number;
  /** Exact answers. */
  correct: number;
  /** Answered questions. */
  total: number;
};
export type QuestionDetail = {
  question: string;
  userAnswer: string;
  correctAnswer: string;
  status: 'correct' | 'incorrect' | 'blank';
};
export type ExamScore = {
  /** Share of the points, 0 to 100, not rounded. */
  score: number;
  rawScore: number;
  total: number;
  correctCount: number;
  totalQuestions: number;
  analysis: CategoryScore[];
  questionDetails: QuestionDetail[];
};

const MOST_POINTS = 100;
const LOST_PER_STEP = 25;
/**
 * An exam without questions gives 0 instead of the NaN of 0 / 0.
 */
const shareOf = (points: number, questions: number) => (questions ? points / questions : 0);

/** `byDistance`: an answer beside the right one earns something too. */
export function scoreExam(questions: readonly Question[], answers: Answers, byDistance: boolean): ExamScore {
  let rawScore = 0;
  let correctCount = 0;
  const categories = new Map<string, { points: number; correct: number; total: number }>();
  const questionDetails = questions.map(
    ({ question, options, correctAnswer, category = 'Genel Yetenek' }, at): QuestionDetail => {
      const answer = answers[at];
      const detail = { question, correctAnswer: options[correctAnswer] ?? '' };
      // Leaving here keeps a blank out of `categories`, so a category with nothing answered does
      // not appear in the analysis.
      if (answer === undefined) return { ...detail, userAnswer: 'Boş Bırakıldı', status: 'blank' };

      const distance = Math.abs(correctAnswer - answer);
      const isCorrect = distance === 0;
      // By distance, being 1, 2 or 3 positions off earns 75, 50 or 25 points; from 4 on the floor
      // of 0 keeps the result from going negative. Otherwise it is 100 or nothing.
      const points = byDistance
        ? Math.max(0, MOST_POINTS - LOST_PER_STEP * distance)
        : Number(isCorrect) * MOST_POINTS;
      rawScore += points;
      correctCount += Number(isCorrect);
      // A Map keeps the order of first insertion, which gives the analysis the order in which
      // categories were first answered.
      const before = categories.get(category) ?? { points: 0, correct: 0, total: 0 };
      categories.set(category, {
        points: before.points + points,
        correct: before.correct + Number(isCorrect),
        total: before.total + 1,
      });
      return {
        ...detail,
        userAnswer: options[answer] ?? '',
        status: isCorrect ? 'correct' : 'incorrect',
      };
    },
  );
  return {
    score: shareOf(rawScore, questions.length),
    rawScore,
    total: questions.length,
    correctCount,
    totalQuestions: questions.length,
    analysis: [...categories].map(([category, { points, correct, total }]) => ({
      category,
      score: shareOf(points, total),
      correct,
      total,
    })),
    questionDetails,
  };
}
