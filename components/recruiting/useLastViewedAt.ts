import { useSyncExternalStore } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { lastViewedAt$ } from '@/services/jobs/viewedApplicants';

/** When the applicants of each post were last opened on this device. */
export function useLastViewedAt() {
  const companyUid = useCompanyUid();
  return useSyncExternalStore(lastViewedAt$.subscribe, () => lastViewedAt$.of(companyUid));
}
