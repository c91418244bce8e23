import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyCompanyJobs() {
  return <ComingSoon title="İlanlar" feedback="company-jobs" />;
}
