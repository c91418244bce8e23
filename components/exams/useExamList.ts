import { useCallback, useMemo, useState } from 'react';
import { useLoaded } from '@/services/backend/useLoaded';
import { keptExams } from '@/services/exams/listedExam';
import { openAttempt } from '@/services/exams/openAttempt';

/** The active exams with their seafarer's standing: at first those of the last visit. */
export function useExamList(uid: string | undefined) {
  const [isAnew, setAnew] = useState(false);
  const { value, status, reload } = useLoaded(uid ?? 'guest', async () =>
    (await import('@/services/exams/loadExams')).loadExams(uid, isAnew),
  );
  const kept = useMemo(() => keptExams.read(uid), [uid]);
  const refresh = useCallback(() => {
    setAnew(true);
    reload();
  }, [reload]);
  const known = value?.length ? value : kept; // an empty answer leaves what stands there
  return {
    items: uid && status !== 'ready' ? known.map((exam) => openAttempt.orListed(uid, exam)) : known,
    status,
    reload: refresh,
    refreshing: isAnew && status === 'loading',
  };
}
