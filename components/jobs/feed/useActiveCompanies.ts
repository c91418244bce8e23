import { useEffect, useState } from 'react';
import type { ActiveCompany } from '@/services/jobs/activeCompanies';
import { fetchActiveCompanies } from '@/services/jobs/fetchActiveCompanies';

/** Read once; none when they can't be read, undefined until that is known. */
export function useActiveCompanies() {
  const [companies, setCompanies] = useState<readonly ActiveCompany[]>();
  useEffect(() => {
    fetchActiveCompanies().then(setCompanies, () => setCompanies([])); // the loaded posts name theirs
  }, []);
  return companies;
}
