/*
 * Runs four questions, read from nested lists, through both ways of scoring and checks totals,
 * categories and details. The right option is at position 0 throughout, so an answer's position is
 * also its distance.
 */
import { expect, test } from 'vitest';
import { type Answers, countBlanks, readQuestions } from './questions';
import { scoreExam } from './scoreExam';

const question = (category?: string) => ({
  question: 'Kaç kulaç?',
  options: ['0', '1', '2', '3', '4'],
  correctAnswer: 0,
  category,
});
const QUESTIONS = readQuestions([
  [question('Seyir'), question()],
  [[question('Seyir')], question('Yük')],
])!;

// By distance the first row earns 100 + 75 + 25 = 200 points, and 200 / 4 = 50 because the blank
// question still divides.
test.each<[mode: string, byDistance: boolean, answers: Answers, rawScore: number, score: number]>([
  ['proctored', true, { 0: 0, 1: 1, 2: 3 }, 200, 50],
  ['proctored, one as far off as can be', true, { 0: 0, 1: 1, 2: 4 }, 175, 43.75],
  ['practice', false, { 0: 0, 1: 1, 2: 3 }, 100, 25],
  ['nothing answered', true, {}, 0, 0],
])('points: %s', (_, byDistance, answers, rawScore, score) => {
  expect(scoreExam(QUESTIONS, answers, byDistance)).toMatchObject({ rawScore, score, total: 4 });
});

test('categories count what was answered, in the order of the questions', () => {
  const answers = { 0: 0, 1: 1, 2: 3 };
  const { analysis, questionDetails } = scoreExam(QUESTIONS, answers, true);
  // "Seyir" has (100 + 25) / 2 = 62.5. "Yük" is absent because its one question was left blank.
  expect(analysis).toEqual([
    { category: 'Seyir', score: 62.5, correct: 1, total: 2 },
    { category: 'Genel Yetenek', score: 75, correct: 0, total: 1 },
  ]);
  expect(questionDetails.map(({ userAnswer, status }) => [userAnswer, status])).toEqual([
    ['0', 'correct'],
    ['1', 'incorrect'],
    ['3', 'incorrect'],
    ['Boş Bırakıldı', 'blank'],
  ]);
  expect(countBlanks(QUESTIONS, answers)).toBe(1);
});
