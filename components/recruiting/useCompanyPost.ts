import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import type { JobPost } from '@/services/jobs/jobPost';
import { useLoaded } from '@/services/liveData/useLoaded';

const readPost = async (id: string) =>
  (await (await import('@/services/backend/readDocument')).readDocument(`jobs/${id}`)) as JobPost | null;

/** One of the company's posts, also when it is older than those that are loaded. */
export function useCompanyPost(id: string | undefined) {
  const { items, status } = useCompanyJobs();
  const listed = items.find((post) => post.id === id);
  const sought = (!listed && status !== 'loading' && id) || null;
  const read = useLoaded(sought, readPost);
  return {
    post: listed ?? read.value ?? undefined,
    /** Undefined then means that there is none, or that nobody can be asked. */
    isSettled: listed !== undefined || (sought !== null && read.status !== 'loading'),
  };
}
