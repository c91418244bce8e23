import { useLoaded } from '@/services/backend/useLoaded';
import { getCachedLogo, isLogoFresh } from '@/services/company/logoCache';
import type { JobPost } from '@/services/jobs/jobPost';
import { isWebAddress } from '@/services/jobs/withPictures';
import { companyNameOf } from '@/utils/jobs/postFacts';

type Job = Pick<JobPost, 'companyUid' | 'companyName' | 'company' | 'logo'>;

const readMissing = async (companyUid: string) =>
  isLogoFresh(companyUid)
    ? undefined
    : (await import('@/services/company/fetchCompany')).fetchCompany(companyUid);

/** Logo and name of a post's company. What neither the post nor the cache has is read from its account, once. */
export function useJobCompany(job: Job) {
  const { companyUid = '', logo } = job;
  const name = companyNameOf(job);
  const isComplete = isWebAddress(logo) && Boolean(name);
  const { value: found } = useLoaded(isComplete ? null : companyUid || null, readMissing);
  return {
    logo: [logo, getCachedLogo(companyUid)].find(isWebAddress),
    name: name || found?.name || 'Gizli Firma',
  };
}
