import { useEffect, useState } from 'react';
import { useParams } from '@/router';
import { readOpenDocument } from '@/services/backend/readOpenDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import type { WantedJob } from './profileVisit';

/** The post that the address names, for a CV of its own. */
export function useWantedJob(): WantedJob | undefined {
  const { cvForJob } = useParams<{ cvForJob: string }>();
  const id = cvForJob && canBeDocumentId(cvForJob) ? cvForJob : undefined;
  const [found, setFound] = useState<WantedJob>();
  useEffect(() => {
    if (!id) return;
    let isLeft = false;
    readOpenDocument<Partial<JobPost>>(`jobs/${id}`).then(
      (post) => !isLeft && setFound({ id, title: post?.title ?? '' }),
      () => {}, // the menu speaks of "the post you chose"
    );
    return () => {
      isLeft = true;
    };
  }, [id]);
  if (!id) return undefined;
  return found?.id === id ? found : { id, title: '' };
}
