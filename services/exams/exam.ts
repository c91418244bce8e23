/** `exams/{id}`: a row of the exam centre. Its questions lie in a file of storage. */
export type Exam = {
  id: string;
  /** Anything but true announces an exam that is still to come. */
  active?: boolean;
  title?: string;
  department?: string;
  category?: string;
  /** Minutes, also as text. */
  duration?: number | string;
  questionCount?: number;
};
