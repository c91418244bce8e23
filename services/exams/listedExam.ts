import { deviceStore } from '@/services/deviceStore';
import type { Exam } from './exam';

/** An exam with its seafarer's standing; a guest has none. */
export type ListedExam = Exam & {
  status?: 'pending' | 'ongoing' | 'completed';
  /** Of the last completed attempt. */
  score?: number | null;
  /** Position reached in an attempt in progress. */
  lastIndex?: number;
};

const keyOf = (uid = 'guest') => `@keldo_cached_exams_v6_${uid}`;

/** What the exam centre has shown on this device before. */
export const keptExams = {
  read(uid: string | undefined): ListedExam[] {
    const kept = deviceStore.readValue(keyOf(uid));
    return Array.isArray(kept) ? kept : [];
  },
  write: (uid: string | undefined, exams: ListedExam[]) => deviceStore.writeValue(keyOf(uid), exams),
};
