import { useEffect, useState } from 'react';
import { countExamDepartments } from '@/services/exams/countDepartments';
import { countActiveJobs } from '@/services/jobs/countActiveJobs';
import type { Figure } from './useLastFigures';

/** What the home counts beyond the account itself. */
export function useHomeFigures(uid: string | undefined) {
  const [totalJobs, setTotalJobs] = useState<Figure>(null);
  const [examCategoryCount, setExamCount] = useState<Figure>(null);
  const [pendingFriendRequests, setRequests] = useState(0);

  useEffect(() => {
    countActiveJobs().then(setTotalJobs, () => setTotalJobs(undefined));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: who signs in may be told of other exams
  useEffect(() => {
    let isOver = false;
    countExamDepartments().then((count) => isOver || setExamCount(count ?? undefined));
    return () => {
      isOver = true;
    };
  }, [uid]);

  useEffect(() => {
    if (!uid) return;
    let isOver = false;
    let close = () => {};
    import('@/services/friends/subscribeIncomingRequests')
      .then(({ subscribeIncomingRequests }) => {
        if (isOver) return;
        close = subscribeIncomingRequests(uid, (requests) =>
          setRequests(requests.filter(({ seenByTo }) => !seenByTo).length),
        );
      })
      .catch(() => {});
    return () => {
      isOver = true;
      close();
      setRequests(0);
    };
  }, [uid]);

  return { totalJobs, examCategoryCount, pendingFriendRequests };
}
