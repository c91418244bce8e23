import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyTalentPool() {
  return <ComingSoon title="Aday Havuzu" />;
}
