import { useEffect, useState } from 'react';
import { getCachedLogo, isLogoFresh } from '@/services/company/logoCache';
import type { JobPost } from '@/services/jobs/jobPost';
import { isWebAddress } from '@/services/jobs/withPictures';
import { companyNameOf } from '@/utils/jobs/postFacts';

type Job = Pick<JobPost, 'companyUid' | 'companyName' | 'company' | 'logo'>;

/** Logo and name of a post's company. What neither the post nor the cache has is read from its account, once. */
export function useJobCompany(job: Job) {
  const { companyUid = '', logo } = job;
  const name = companyNameOf(job);
  const [found, setFound] = useState<{ companyUid: string; name?: string }>();
  const isComplete = isWebAddress(logo) && Boolean(name);

  useEffect(() => {
    if (!companyUid || isComplete || isLogoFresh(companyUid)) return;
    let isOver = false;
    import('@/services/company/fetchCompany')
      .then(({ fetchCompany }) => fetchCompany(companyUid))
      .then((company) => {
        if (!isOver) setFound({ companyUid, name: company?.name });
      })
      .catch(() => {}); // the post's own values stay
    return () => {
      isOver = true;
    };
  }, [companyUid, isComplete]);

  const cached = getCachedLogo(companyUid);
  const foundName = found?.companyUid === companyUid && !name ? found.name : undefined;
  return {
    logo: [logo, cached].find(isWebAddress),
    name: foundName || name || 'Gizli Firma',
  };
}
