import { useEffect, useState } from 'react';
import { useCompanyData } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';

const countPosts = async (companyUid: string) =>
  (await import('@/services/jobs/countActivePosts')).countActivePosts(companyUid);

/** Of all posts, also those beyond the live list; counted anew with every change, 0 until the first answer. */
export function useActiveJobCount(): number {
  const companyUid = useCompanyUid();
  const { ships, crew, jobs } = useCompanyData();
  const [count, setCount] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever changes is a reason to count again
  useEffect(() => {
    let isCurrent = true;
    countPosts(companyUid)
      .catch(() => jobs.filter(({ status }) => status === 'active').length)
      .then((answer) => isCurrent && setCount(answer));
    return () => {
      isCurrent = false;
    };
  }, [companyUid, ships, crew, jobs]);
  return count;
}
