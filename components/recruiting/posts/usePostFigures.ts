/*
 * Gives the totals above the list, either added up from the loaded posts or, while `more` says
 * that some are missing, counted by the backend.
 */
import { useEffect, useRef } from 'react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useLoaded } from '@/services/backend/useLoaded';
import { isPublished } from '@/utils/jobs/postFacts';
import { isKnown } from '@/utils/loading';

const count = async (companyUid: string) =>
  (await import('@/services/jobs/countPosts')).countPosts(companyUid);

/** Undefined while nobody knows them. */
type PostFigures = { published?: number; posts?: number; applications?: number };

/** Of all posts: the backend counts where not all are loaded. */
export function usePostFigures(): PostFigures {
  const companyUid = useCompanyUid();
  const list = useCompanyJobs();
  const { items, more, status } = list;
  const { value, reload } = useLoaded(more ? companyUid : null, count);
  // Remembers the posts at the last count, so that the first run of the effect does not ask again;
  // only a later change of `items` does.
  const counted = useRef(items);
  useEffect(() => {
    if (counted.current === items) return;
    counted.current = items;
    if (more) reload();
  }, [items, more, reload]);

  if (!isKnown(list)) return {};
  const published = items.filter(isPublished).length;
  // The spread comes last, so the backend's figures replace the local one as soon as they arrive.
  if (more) return { published: status === 'ready' ? published : undefined, ...value };
  const applications = items.reduce((sum, { applicationCount = 0 }) => sum + applicationCount, 0);
  return { published, posts: items.length, applications };
}
