import { deviceStore } from '@/services/deviceStore';
import type { ExamProgress } from './examProgress';
import type { ListedExam } from './listedExam';

/**
 * The attempt that runs on this device, second by second: neither a closed page nor an exam that is left loses anything
 * of it. What the seafarer saves is in the progress record too.
 */
const keyOf = (uid: string, examId: string) => `keldo_open_exam_${uid}_${examId}`;

function read(uid: string, examId: string): ExamProgress | null {
  const kept = deviceStore.readValue(keyOf(uid, examId));
  return typeof kept === 'object' && kept && 'answers' in kept ? (kept as ExamProgress) : null;
}

export const openAttempt = {
  keep: (uid: string, progress: ExamProgress) =>
    deviceStore.writeValue(keyOf(uid, progress.examId), progress),
  forget: (uid: string, examId: string) => deviceStore.remove(keyOf(uid, examId)),

  /** The stored record, or what has happened on this device since. */
  orStored(uid: string, examId: string, stored: ExamProgress | null): ExamProgress | null {
    const open = read(uid, examId);
    return open && open.lastUpdated > (stored?.lastUpdated ?? '') ? open : stored;
  },

  /** For a list that is being read anew: an attempt that has just been left stands in it at once. */
  orListed(uid: string, exam: ListedExam): ListedExam {
    const open = exam.status === 'completed' ? null : read(uid, exam.id);
    return open ? { ...exam, status: 'ongoing', lastIndex: open.lastIndex } : exam;
  },
};
