import { useEffect, useState } from 'react';
import { useKeptFresh } from '@/components/core/useKeptFresh';
import { countExamDepartments } from '@/services/exams/countDepartments';
import { countActiveJobs } from '@/services/jobs/countActiveJobs';
import { useLoaded } from '@/services/liveData/useLoaded';
import type { LoadStatus } from '@/utils/loading';
import type { Figure } from './useLastFigures';

const LIFETIME = 300_000;

const figureOf = ({ value, status }: { value?: number | null; status: LoadStatus }): Figure =>
  value ?? (status === 'loading' ? null : undefined);

/** What the home counts beyond the account itself. */
export function useHomeFigures(uid: string | undefined) {
  const jobs = useLoaded('jobs', countActiveJobs);
  const exams = useLoaded(uid ?? 'guest', countExamDepartments); // who signs in may be told of others
  useKeptFresh(jobs.value, jobs.reload, LIFETIME);
  useKeptFresh(exams.value, exams.reload, LIFETIME);
  const [pendingFriendRequests, setRequests] = useState(0);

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

  return { totalJobs: figureOf(jobs), examCategoryCount: figureOf(exams), pendingFriendRequests };
}
