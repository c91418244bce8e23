/** The psychotechnical exam: with camera, and points for answers that come close. Every other exam is practice. */
export const PROCTORED_EXAM = 'mega_exam_600';

/** Where the questions of an exam lie in storage. Only for ids of the catalogue: one from elsewhere could name another file. */
export const questionFileOf = (examId: string) =>
  `exams/${examId === PROCTORED_EXAM ? 'questions_v2' : examId}.json`;
