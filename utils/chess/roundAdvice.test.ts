import { expect, test } from 'vitest';
import { recommendedRounds, roundWarning } from './roundAdvice';

test.each([
  [2, 1],
  [4, 2],
  [5, 3],
  [8, 3],
  [9, 4],
  [64, 6],
  [65, 7],
  [512, 9],
])('%i players call for %i rounds', (players, rounds) => expect(recommendedRounds(players)).toBe(rounds));

test.each([
  [4, 5, /en fazla 3 tur .* 3 tur olarak başlatılacak/],
  [33, 5, /33 katılımcı için 5 tur az.* 6 tur önerilir/],
  [16, 4, /^$/],
  [10, 9, /^$/],
])('%i players and %i rounds', (players, rounds, warning) =>
  expect(roundWarning(players, rounds)).toMatch(warning),
);
