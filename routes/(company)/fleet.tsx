import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyFleet() {
  return <ComingSoon title="Filo" feedback="fleet" />;
}
