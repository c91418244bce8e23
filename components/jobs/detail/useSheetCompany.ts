import { useLoaded } from '@/services/backend/useLoaded';
import { fetchCompany } from '@/services/company/fetchCompany';
import type { JobPost } from '@/services/jobs/jobPost';
import { isWebAddress } from '@/services/jobs/withPictures';
import { companyNameOf } from '@/utils/jobs/postFacts';

/** Logo and name as the post has them, then as the company's account has them now. */
export function useSheetCompany(job: JobPost) {
  const { value: account } = useLoaded(job.companyUid || null, fetchCompany);
  return { logo: [account?.logo, job.logo].find(isWebAddress), name: account?.name || companyNameOf(job) };
}
