import { useEffect, useState } from 'react';
import { useParams } from '@/router';
import { readOpenDocument } from '@/services/backend/readOpenDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import type { WantedJob } from './profileVisit';

/** Anybody can write the address: a slash would lead to another document. */
const canBeDocumentId = (id: string | undefined): id is string =>
  id !== undefined && /^(?!\.{1,2}$|__.*__$)[^/]{1,128}$/.test(id);

/** The post that the address names, for a CV of its own. */
export function useWantedJob(): WantedJob | undefined {
  const { cvForJob } = useParams<{ cvForJob: string }>();
  const id = canBeDocumentId(cvForJob) ? cvForJob : undefined;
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
