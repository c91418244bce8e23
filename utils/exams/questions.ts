export type Question = {
  question: string;
  options: string[];
  /** Position in `options`. */
  correctAnswer: number;
  category?: string;
};

/** The chosen option of each question, by their positions. A question without one is blank. */
export type Answers = { [question: string]: number };

/** A question file may hold lists within lists; null for anything but a list. */
export const readQuestions = (content: unknown): Question[] | null =>
  Array.isArray(content) ? content.flat(Number.POSITIVE_INFINITY) : null;

/** -1 when every question has its answer. */
export const firstBlank = (questions: readonly Question[], answers: Answers) =>
  questions.findIndex((_, position) => answers[position] === undefined);

export const countBlanks = (questions: readonly Question[], answers: Answers) =>
  questions.length - Object.keys(answers).length;
