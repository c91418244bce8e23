import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useLoaded } from '@/services/backend/useLoaded';

const readPost = async (companyUid: string, jobId: string) =>
  (await import('@/services/applications/findPost')).findPost(companyUid, { jobId });

/** One of the company's posts, also when it is older than those that are loaded. */
export function useCompanyPost(id: string | undefined) {
  const companyUid = useCompanyUid();
  const { items, status } = useCompanyJobs();
  const listed = items.find((post) => post.id === id);
  const sought = (!listed && status !== 'loading' && id) || null;
  const read = useLoaded(sought, (jobId) => readPost(companyUid, jobId));
  return {
    post: listed ?? read.value ?? undefined,
    /** Undefined then means that there is none, or that nobody can be asked. */
    isSettled: listed !== undefined || (sought !== null && read.status !== 'loading'),
  };
}
