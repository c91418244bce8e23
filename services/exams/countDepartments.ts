import { queryPlainly } from '@/services/backend/plainRequests';
import { getCachedOrFetch } from '@/services/caches/timedCache';

const KEY = '@keldo_exam_category_count_v3';
const DAY = 86_400_000;
const MOST = 100;

/** How many departments have exams to take; null when it is not known. */
export async function countExamDepartments(): Promise<number | null> {
  const count: unknown = await getCachedOrFetch(KEY, DAY, async () => {
    const exams = await queryPlainly({
      collection: 'exams',
      conditions: [['active', '==', true]],
      limit: MOST,
    });
    return new Set(exams.map(({ department }) => department).filter(Boolean)).size;
  });
  return typeof count === 'number' ? count : null;
}
