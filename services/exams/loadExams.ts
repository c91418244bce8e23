/*
 * Builds the list of exams to show by joining two sources: the active exams, from the device copy
 * or the backend, and the standing of the user, read anew on each call. The joined list is kept on
 * the device and serves as the catalogue of the next call. A guest gets the exams without a
 * standing.
 */
import { collection, getDocsFromServer } from 'firebase/firestore';
import { checkConnection, isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { readDocs } from '@/services/backend/readDocs';
import { shouldRunThrottled } from '@/services/caches/timedCache';
import { deviceStore } from '@/services/deviceStore';
import type { Exam } from './exam';
import type { ExamProgress } from './examProgress';
import { readExamRecords } from './examRecords';
import type { ExamResult } from './examResult';
import { keptExams, type ListedExam } from './listedExam';
import { openAttempt } from './openAttempt';

const COMING_SOON = '@keldo_cached_coming_soon';
const FETCHED_AT = '@keldo_exam_catalog_fetched_at_v6';
const HALF_A_DAY = 43_200_000;

async function fetchActiveExams(): Promise<Exam[]> {
  const all = collection(db, 'exams');
  const orRemembered = () => {
    void checkConnection();
    return readDocs(all);
  };
  // getDocsFromServer rejects instead of falling back to the cache, so a failed fetch is answered
  // by readDocs, after a new check of the connection has been started.
  const found = await (isConnected() ? getDocsFromServer(all).catch(orRemembered) : readDocs(all));
  const exams = found.docs.map((exam): Exam => ({ ...exam.data(), id: exam.id }));
  const isActive = ({ active }: Exam) => active === true;
  deviceStore.writeValue(
    COMING_SOON,
    exams.filter((exam) => !isActive(exam)),
  );
  return exams.filter(isActive);
}

/** A completed exam stays completed, also while it is taken again. */
export function withStanding(
  exam: Exam,
  result: Partial<ExamResult> | undefined,
  attempt: Partial<ExamProgress> | null,
): ListedExam {
  // The exam may come from the kept list with an older standing in it. Score and position are
  // therefore reset here, and each branch below sets the status.
  const listed = { ...exam, score: null, lastIndex: 0 };
  if (result?.status === 'completed')
    return { ...listed, status: 'completed', score: result.score ?? result.percentage ?? null };
  if (attempt?.status === 'ongoing')
    return { ...listed, status: 'ongoing', lastIndex: attempt.lastIndex ?? 0 };
  // An attempt marked completed without a completed result also ends here, as pending.
  return { ...listed, status: 'pending' };
}

async function readStandings(uid: string) {
  const { results, progress } = await readExamRecords(uid);
  return (exam: Exam) => {
    const attempt = openAttempt.orStored(uid, exam.id, progress.get(exam.id) ?? null);
    return withStanding(exam, results.get(exam.id), attempt);
  };
}

/** The catalogue is fetched twice a day at most, unless `anew`; the seafarer's standing each time. */
export async function loadExams(uid: string | undefined, anew: boolean): Promise<ListedExam[]> {
  const kept = anew ? [] : keptExams.read(uid);
  // With nothing kept, or with anew, the throttle is not even asked and the catalogue is fetched.
  const isFresh = kept.length > 0 && !(await shouldRunThrottled(FETCHED_AT, HALF_A_DAY));
  const [exams, standingOf] = await Promise.all([
    isFresh ? kept : fetchActiveExams(),
    uid ? readStandings(uid) : (exam: Exam) => exam,
  ]);
  const listed = exams.map(standingOf);
  // An empty list does not replace what was kept before.
  if (listed.length > 0) keptExams.write(uid, listed);
  return listed;
}
