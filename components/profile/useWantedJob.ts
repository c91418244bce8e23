import { useState } from 'react';
import { useWish } from '@/router';
import { readOpenDocument } from '@/services/backend/readOpenDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import { quietly } from '@/utils/quietly';

export type WantedJob = {
  id: string;
  /** Empty until it is known. */
  title: string;
};

/** The post for which the address wants a CV, until it has one. Who comes with that wish wants the CV at once. */
export function useWantedJob(onArrival: (id: string) => void) {
  const [job, setJob] = useState<WantedJob>();
  useWish(['cvForJob'], ({ cvForJob: id = '' }) => {
    if (!canBeDocumentId(id)) return;
    setJob({ id, title: '' });
    readOpenDocument<Partial<JobPost>>(`jobs/${id}`).then(
      (post) => setJob((now) => (now?.id === id ? { id, title: post?.title ?? '' } : now)),
      quietly, // the menu speaks of "the post you chose"
    );
    onArrival(id);
  });
  return { job, forgetJob: () => setJob(undefined) };
}
