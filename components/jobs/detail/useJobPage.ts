import { useIsTakingOver } from '@/components/core/useBreakpoints';
import { useLoaded } from '@/services/backend/useLoaded';
import { getCachedLogo } from '@/services/company/logoCache';
import type { JobPost } from '@/services/jobs/jobPost';
import { findKnownPost } from '@/services/jobs/knownPosts';
import { readCompany, readJob, readShip } from '@/services/jobs/readJobPage';
import { isWebAddress } from '@/services/jobs/withPictures';
import type { Ship } from '@/services/ships/ship';
import { codeOf } from '@/utils/errorFields';

export type JobPage = {
  job?: JobPost;
  ship?: Ship;
  logo?: string;
  companyText?: string;
  /** Until the backend has told of the post itself; the rest arrives by and by, or not at all. */
  loading: boolean;
};

/** Nothing is known of the post, and nobody could tell. */
type CutOff = { isCutOff: boolean; retry: () => void };

/** Who may not read a post finds none, or what this visit has seen of it. */
const readPost = (id: string) =>
  readJob(id).catch((error) => {
    if (codeOf(error) === 'permission-denied') return findKnownPost(id) ?? null;
    throw error;
  });

export function useJobPage(id: string | undefined): JobPage & CutOff {
  const { value: stored, status, reload } = useLoaded(id ?? null, readPost);
  const isTakingOver = useIsTakingOver();
  // In sight a moment ago, it shows at once; the written markup knows no post.
  const job = (stored === undefined ? !isTakingOver && id && findKnownPost(id) : stored) || undefined;
  const { value: ship } = useLoaded(job?.vesselId || null, readShip);
  const { value: company } = useLoaded(job?.companyUid || null, () => readCompany(job!));
  const logo = [getCachedLogo(job?.companyUid ?? ''), job?.companyLogo].find(isWebAddress);
  return {
    job,
    ship,
    logo: company?.logo ?? logo,
    companyText: company?.companyText,
    loading: status === 'loading',
    isCutOff: !job && status === 'failed',
    retry: reload,
  };
}
