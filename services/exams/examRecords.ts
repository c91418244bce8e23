import {
  collection,
  doc,
  getDoc,
  getDocFromCache,
  getDocs,
  getDocsFromCache,
  setDoc,
} from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import type { NewDocument } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import type { ExamProgress } from './examProgress';
import type { ExamResult } from './examResult';
import { openAttempt } from './openAttempt';

const resultsOf = (uid: string) => collection(db, 'users', uid, 'examResults');
const progressOf = (uid: string) => collection(db, 'users', uid, 'examProgress');

/** All that a seafarer has done, by exam. */
export async function readExamRecords(uid: string) {
  const read = (from: typeof getDocs) => Promise.all([from(resultsOf(uid)), from(progressOf(uid))]);
  const remembered = () => read(getDocsFromCache);
  const [results, progress] = await (isConnected() ? read(getDocs).catch(remembered) : remembered());
  return {
    results: new Map(results.docs.map((result) => [result.id, result.data() as ExamResult])),
    progress: new Map(progress.docs.map((attempt) => [attempt.id, attempt.data() as ExamProgress])),
  };
}

/** The stored record, whatever this device has of the attempt. Null also when it cannot be read. */
export async function readStoredProgress(uid: string, examId: string): Promise<ExamProgress | null> {
  const record = doc(progressOf(uid), examId);
  const found = await getDoc(record)
    .catch(() => getDocFromCache(record))
    .catch(() => null);
  return (found?.data() as ExamProgress | undefined) ?? null;
}

export const readProgress = async (uid: string, examId: string) =>
  openAttempt.orStored(uid, examId, await readStoredProgress(uid, examId));

/**
 * Never fails. Without a connection it ends when that is back: don't hold a screen on it. The named fields are replaced whole; a
 * merge would mix the answers with those of an earlier attempt.
 */
export async function writeProgress(
  uid: string,
  change: Partial<ExamProgress> & Pick<ExamProgress, 'examId'>,
): Promise<void> {
  const record = doc(progressOf(uid), change.examId);
  await setDoc(record, change, { mergeFields: Object.keys(change) }).catch(quietly);
}

/** The record of an attempt that begins. */
export function beginProgress(uid: string, examId: string, remainingTimeMs: number): ExamProgress {
  const now = new Date().toISOString();
  const progress: ExamProgress = {
    ...{ examId, status: 'ongoing', startedAt: now, lastUpdated: now },
    ...{ remainingTimeMs, answers: {}, lastIndex: 0 },
  };
  openAttempt.forget(uid, examId);
  writeProgress(uid, progress);
  return progress;
}

export function storeResult(uid: string, result: ExamResult) {
  setDoc(doc(resultsOf(uid), result.examId), result satisfies NewDocument<ExamResult>).catch(quietly);
  writeProgress(uid, { examId: result.examId, status: 'completed' });
  openAttempt.forget(uid, result.examId);
}

/**
 * False when it cannot be told. On a slow line the attempt may have ended before the answer: its own result, still to be
 * sent, does not make it a repetition.
 */
export const isFirstAttempt = (uid: string, examId: string): Promise<boolean> =>
  getDoc(doc(resultsOf(uid), examId)).then(
    (result) => !result.exists() || result.metadata.hasPendingWrites,
    () => false,
  );

export const countResults = async (uid: string) => (await getDocs(resultsOf(uid))).size;
