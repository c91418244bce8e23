/*
 * Loads the counts of jobs and exam departments, keeps them fresh, and follows the friend requests
 * live. Without a `uid` the exams are kept under "guest" and the requests get a null key.
 */
import { useKeptFresh } from '@/components/core/useKeptFresh';
import type { Figure } from '@/components/core/useLastFigures';
import { useLive } from '@/services/backend/useLive';
import { useLoaded } from '@/services/backend/useLoaded';
import { countExamDepartments } from '@/services/exams/countDepartments';
import { friendRequestsSource } from '@/services/friends/friendSources';
import { countActiveJobs } from '@/services/jobs/countActiveJobs';
import type { LoadStatus } from '@/utils/loading';

const LIFETIME = 300_000;

/**
 * The value comes first, so a known count, 0 included, stays in view during a reload. Only without
 * one does the status choose between null and undefined.
 */
const figureOf = ({ value, status }: { value?: number | null; status: LoadStatus }): Figure =>
  value ?? (status === 'loading' ? null : undefined);

/** What the home counts beyond the account itself. */
export function useHomeFigures(uid: string | undefined) {
  const jobs = useLoaded('jobs', countActiveJobs);
  const exams = useLoaded(uid ?? 'guest', countExamDepartments); // who signs in may be told of others
  useKeptFresh(jobs.value, jobs.reload, LIFETIME);
  useKeptFresh(exams.value, exams.reload, LIFETIME);
  const { items: requests } = useLive(friendRequestsSource, uid ?? null);
  // Counts what the receiver has not seen yet, not all requests in the list.
  const pendingFriendRequests = requests.filter(({ seenByTo }) => !seenByTo).length;
  return { totalJobs: figureOf(jobs), examCategoryCount: figureOf(exams), pendingFriendRequests };
}
