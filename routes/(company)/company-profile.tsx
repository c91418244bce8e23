import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyCompanyProfile() {
  return <ComingSoon title="Şirket Profili" feedback="company-profile" />;
}
