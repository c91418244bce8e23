import { useEffect, useState } from 'react';
import type { ActiveCompany } from '@/services/jobs/activeCompanies';

const NONE: readonly ActiveCompany[] = [];

/** Read once; empty until then, and for good when it can't be read. */
export function useActiveCompanies() {
  const [companies, setCompanies] = useState(NONE);
  useEffect(() => {
    import('@/services/jobs/fetchJobs')
      .then(({ fetchActiveCompanies }) => fetchActiveCompanies())
      .then(setCompanies)
      .catch(() => {}); // the loaded posts name their companies
  }, []);
  return companies;
}
