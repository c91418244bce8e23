import { useCallback, useEffect, useState } from 'react';
import { keptExams, type ListedExam } from '@/services/exams/listedExam';

type ExamList = { exams: ListedExam[]; loading: boolean; error?: string };

const load = async (uid: string | undefined, anew: boolean) =>
  (await import('@/services/exams/loadExams')).loadExams(uid, anew);

/** The active exams with their seafarer's standing: at first those of the last visit. */
export function useExamList(uid: string | undefined) {
  const [{ exams, loading, error }, setList] = useState<ExamList>(() => {
    const kept = keptExams.read(uid);
    return { exams: kept, loading: kept.length === 0 };
  });
  const [refreshing, setRefreshing] = useState(false);

  /** An empty answer leaves what stands there. */
  const show = useCallback(
    (loaded: ListedExam[]) =>
      setList((shown) => ({ exams: loaded.length > 0 ? loaded : shown.exams, loading: false })),
    [],
  );
  useEffect(() => {
    load(uid, false).then(show, ({ message }: Error) =>
      setList(({ exams }) => ({ exams, loading: false, error: message || 'Bilinmeyen hata' })),
    );
  }, [uid, show]);

  const refresh = useCallback(() => {
    setRefreshing(true);
    return load(uid, true)
      .then(show, () => {})
      .finally(() => setRefreshing(false));
  }, [uid, show]);

  return { exams, loading, error, refreshing, refresh };
}
