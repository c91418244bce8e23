/**
 * Picks a letter by the first bound a score reaches, so the bounds must descend.
 */
const GRADES = [
  [90, 'A+'],
  [80, 'A'],
  [70, 'B+'],
  [60, 'B'],
] as const;

export type Grade = (typeof GRADES)[number][1] | 'C';

/** For a score from 0 to 100. */
export const gradeForScore = (score: number): Grade => GRADES.find(([least]) => score >= least)?.[1] ?? 'C';
