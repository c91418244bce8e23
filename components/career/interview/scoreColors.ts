const GREEN = '#34d399';
const AMBER = '#fbbf24';
const RED = '#f87171';

const coloured = (score: number, green: number, amber: number) =>
  score >= green ? GREEN : score >= amber ? AMBER : RED;

/** Of a whole interview and of an answer's overall score. */
export const scoreColor = (score: number) => coloured(score, 80, 60);
/** Of one side of an answer; never red. */
export const criterionColor = (score: number) => coloured(score, 70, 0);
/** Of an answer among the others on the result page. */
export const answerColor = (score: number) => coloured(score, 70, 50);

const GRADE_COLORS: Record<string, string> = { 'A+': GREEN, A: GREEN, 'B+': AMBER, B: AMBER };
export const gradeColor = (grade?: string) => GRADE_COLORS[grade ?? ''] ?? RED;
/** Of an answer in a saved interview. */
export const savedAnswerColor = (score: number) => gradeColor(score >= 70 ? 'B+' : 'C');
