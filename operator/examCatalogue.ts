import type { Exam } from '@/services/exams/exam';
import type { NewDocument } from '@/services/storedDocument';
import { questionFileOf } from '@/utils/exams/examFile';
import type { Question } from '@/utils/exams/questions';
import type { AdminServices } from './connect';

/** An announced exam may still lack its questions. */
export type ExamWithQuestions = Exam & { questions?: readonly Question[] };

export async function storeExams({ db, files }: AdminServices, exams: readonly ExamWithQuestions[]) {
  const bucket = await files();
  const store = async ({ id, questions, ...exam }: ExamWithQuestions) => {
    // First the questions: whatever is listed can be opened.
    if (questions)
      await bucket
        .file(questionFileOf(id))
        .save(JSON.stringify(questions), { resumable: false, contentType: 'application/json' });
    const questionCount = questions?.length ?? exam.questionCount;
    await db.doc(`exams/${id}`).set({ ...exam, questionCount } satisfies NewDocument<Exam>);
  };
  await Promise.all(exams.map(store));
}
