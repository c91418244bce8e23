import { HttpsError } from 'firebase-functions/https';
import { questionFileOf } from '@/utils/exams/examFile';
import { linkToFile } from '../services/linkToFile';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid, isPathSegment } from '../shared/input';

function readRequest(data: unknown) {
  const { examId } = (data ?? {}) as Record<string, unknown>;
  if (!isPathSegment(examId)) throw invalid('Sınav bulunamadı.');
  return { examId };
}

/** A link to the questions of an exam that ends after minutes. */
export const getExamContentUrl = callable(readRequest, async ({ examId }) => {
  const exam = await db.doc(`exams/${examId}`).get();
  const url = exam.exists && (await linkToFile(questionFileOf(examId)));
  if (!url) throw new HttpsError('not-found', 'Sınav bulunamadı.');
  return { url };
});
