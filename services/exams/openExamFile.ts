/*
 * Opens an exam straight from its question file in storage and pairs the questions with an
 * attempt: an ongoing one is resumed, otherwise a new one begins. It needs a connection and at
 * least one question, and throws if either is lacking.
 */
import { getDownloadURL, ref } from 'firebase/storage';
import { isConnected } from '@/services/backend/connection';
import { readDocument } from '@/services/backend/readDocument';
import { storage } from '@/services/backend/storage';
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import { questionFileOf } from '@/utils/exams/examFile';
import { fullTimeOf } from '@/utils/exams/examTime';
import { type Question, readQuestions } from '@/utils/exams/questions';
import { waitAtMost } from '@/utils/waitAtMost';
import type { ExamProgress } from './examProgress';
import { beginProgress, readProgress } from './examRecords';
import { resume } from './prepareExam';

/** Storage goes on trying for minutes. */
const PATIENCE = 15_000;

async function readQuestionFile(examId: string): Promise<Question[] | null> {
  // The id comes out of an address: it could name another file.
  if (!canBeDocumentId(examId) || !(await readDocument(`exams/${examId}`))) return null;
  // The wait covers only the request for the address; the download below has no such limit.
  const address = await waitAtMost(getDownloadURL(ref(storage, questionFileOf(examId))), PATIENCE);
  if (!address) return null;
  const answer = await fetch(address);
  return readQuestions(await answer.json());
}

/** Questions and standing of the exam that an address names, read without the exam centre. */
export async function openExamFile(
  uid: string,
  examId: string,
): Promise<{ questions: Question[]; progress: ExamProgress }> {
  if (!isConnected()) throw new Error('İnternet bağlantısı yok.');
  // A rejected read becomes null, so a failed download, an unknown exam and an empty list all end
  // in the same message.
  const questions = await readQuestionFile(examId).catch(() => null);
  if (!questions?.length) throw new Error('Soru verisi alınamadı.');
  // Progress comes after the questions on purpose: beginProgress overwrites the stored record and
  // forgets the open attempt, which must not happen for an exam that could not be loaded.
  const progress = await readProgress(uid, examId);
  return {
    questions,
    progress:
      progress?.status === 'ongoing'
        ? resume(progress, questions, fullTimeOf())
        : beginProgress(uid, examId, fullTimeOf()),
  };
}
