import { useEffect, useState } from 'react';
import { fetchCompany } from '@/services/company/fetchCompany';
import { isWebAddress } from '@/services/jobs/withPictures';
import { companyNameOf } from '@/utils/jobs/postFacts';
import type { SheetJob } from './JobDetailSheet';

/** Logo and name as the post has them, then as the company's account has them now. */
export function useSheetCompany(job: SheetJob) {
  const companyUid = job.companyUid || job.companyId;
  const [account, setAccount] = useState<{ logo?: string; name?: string }>({});
  useEffect(() => {
    if (!companyUid || companyUid === 'unknown-company') return;
    let isOver = false;
    fetchCompany(companyUid).then(
      (found) => {
        if (!isOver && found) setAccount(found);
      },
      () => {}, // the post's own values stay
    );
    return () => {
      isOver = true;
    };
  }, [companyUid]);
  return { logo: [account.logo, job.logo].find(isWebAddress), name: account.name || companyNameOf(job) };
}
