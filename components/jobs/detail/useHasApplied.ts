import { useEffect, useState } from 'react';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { counts, hasApplied } from '@/services/applications/sendApplication';

/** Whether the seafarer has applied to a post: known at once of the newest applications, asked for all others. */
export function useHasApplied(jobId: string, uid: string | undefined): boolean {
  const { applications } = useCandidateData();
  const [appliedBy, setAppliedBy] = useState<string>();
  useEffect(() => {
    if (!uid) return;
    let isOver = false;
    hasApplied(jobId, uid).then(
      (found) => !isOver && found && setAppliedBy(uid),
      () => {},
    );
    return () => {
      isOver = true;
    };
  }, [jobId, uid]);
  const isListed = applications.some((application) => application.jobId === jobId && counts(application));
  return isListed || (uid !== undefined && appliedBy === uid);
}
