/** What counts for how much, in percent. The introduction shows it, and every overall score is made of it. */
export const SCORING_WEIGHTS = { technical: 60, communication: 25, problemSolving: 10, culturalFit: 5 };

export const SCORES = ['technicalAccuracy', 'communicationClarity', 'problemSolving', 'culturalFit'] as const;
/** From 0 to 100. */
export type Scores = Record<(typeof SCORES)[number], number>;

export function overallOf(scores: Scores): number {
  const weights = Object.values(SCORING_WEIGHTS);
  return Math.round(SCORES.reduce((sum, score, at) => sum + scores[score] * weights[at]!, 0) / 100);
}

/** Rounded; 0 for none. */
export const meanScore = (answers: readonly { overall?: number }[]) =>
  Math.round(answers.reduce((sum, { overall = 0 }) => sum + overall, 0) / (answers.length || 1));
