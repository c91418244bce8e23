/*
 * Holds the comparison, the summary and the grades to their promises, with questions and model
 * answers taken from the bank itself. Questions are looked up by id and their exact text goes to
 * compareAnswer, since that is how it recognises them. The main summary test feeds on actual
 * comparison results, so both ends of the chain are checked together.
 */
import { expect, test } from 'vitest';
import { compareAnswer } from './compareAnswer';
import { gradeForScore } from './gradeForScore';
import { QUESTION_BANK } from './questionBank';
import { summariseAnswers } from './summariseAnswers';

const compare = (question: string, answer: string, expectedKeywords: string[] = []) =>
  compareAnswer({ question, answer, expectedKeywords });
/**
 * An id that is not in the bank throws here instead of being compared with nothing.
 */
const textOf = (id: string, language: 'tr' | 'en') =>
  QUESTION_BANK.find((question) => question.id === id)!.text[language];

test('every model answer in the bank is at least an A', () => {
  for (const { id, text, modelAnswer } of QUESTION_BANK)
    for (const language of ['tr', 'en'] as const)
      expect(
        compare(text[language], modelAnswer[language]).overall,
        `${id} ${language}`,
      ).toBeGreaterThanOrEqual(80);
});

test.each([
  [
    'deck-officers-01',
    'tr',
    [
      'Bilmiyorum.',
      'Radara bakarım.',
      'Mevkiyi ve rotayı kontrol ederim, etraftaki trafiğe bakarım.',
      'Önce mevkiyi, rotayı ve sürati kontrol ederim, sonra radardan trafiği izlerim. Kaptanın gece emirlerini okur ve imzalarım.',
    ],
  ],
  [
    'engine-and-hotel-ratings-14',
    'en',
    [
      'I pour water on it.',
      'I use a fire blanket.',
      'I switch off the stove and put the lid on it. I never use water.',
      'First I switch off the stove, then I smother the fire with the lid or a fire blanket, because air feeds it. I never use water. I raise the alarm and inform the bridge.',
    ],
  ],
] as const)('better answers to %s (%s) get more points', (id, language, answers) => {
  const scores = answers.map((answer) => compare(textOf(id, language), answer).overall);
  // A tie fails too: the set drops the double, so the lists differ in length.
  expect(scores).toEqual([...new Set(scores)].sort((a, b) => a - b));
});

test('a feedback says that no AI wrote it, and shows how one could have answered', () => {
  const { feedback, strengths, gaps } = compare(
    textOf('deck-officers-01', 'tr'),
    'RADARI ve rotayı denetlerim.',
  );
  // A dot does not match a line break, so the three parts must stand in exactly this order with an
  // empty line between them.
  expect(feedback).toMatch(/^Bu puanı yapay zekâ vermedi: .*\n\nBulunan nokta: 2\/6\. .*\n\nÖrnek cevap: /);
  expect(strengths).toContain('Mevki, rota ve sürat');
  expect(gaps).toContain('Gece görüşüne alışma');
});

// The question is not in the bank, so its Turkish letters decide the language. Four words are far
// below half of 45, hence the gap about length.
test('a question of somebody else is compared by the keywords that came with it', () => {
  expect(
    compare('Yangın çıktı, ne yaparsınız?', 'ALARM verir, kaptanı ararım.', ['alarm', 'ekip']),
  ).toMatchObject({
    strengths: ['alarm'],
    gaps: ['ekip', 'Daha uzun, sırayla kurulmuş bir anlatım'],
  });
  expect(compare('Why the sea?', 'I like it.').feedback).toMatch(/^No AI gave this score/);
});

test('a summary names topics, not points, and what to work on first', () => {
  const good = QUESTION_BANK.find(({ id }) => id === 'deck-officers-01')!;
  const summary = summariseAnswers([
    compare(good.text.en, good.modelAnswer.en),
    compare(textOf('general-01', 'en'), 'I do not know.'),
  ]);
  expect(summary.strongTopics).toEqual(['Navigation and watchkeeping']);
  expect(summary.weakTopics).not.toContain('Navigation and watchkeeping');
  expect(summary.summaryFeedback).toMatch(/^No AI gave these scores: .*\n\n.* Topic to work on first: /);
  // Empty feedback does not begin with a notice, so no language is found, and without points there
  // is nothing to rank.
  expect(summariseAnswers([{ overall: 50, feedback: '', strengths: [], gaps: [] }]).weakTopics).toEqual([]);
});

// Bounds are inclusive and nothing is rounded up: 89.9 stays an A.
test.each([
  [100, 'A+'],
  [90, 'A+'],
  [89.9, 'A'],
  [80, 'A'],
  [70, 'B+'],
  [60, 'B'],
  [59, 'C'],
])('%d points are %s', (score, grade) => expect(gradeForScore(score)).toBe(grade));
