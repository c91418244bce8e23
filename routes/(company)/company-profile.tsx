import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';

export default function CompanyProfile() {
  return (
    <CompanyScreen module="profile">
      <ComingSoon title="Şirket Profili" feedback="company-profile" />
    </CompanyScreen>
  );
}
