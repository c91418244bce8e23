import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyFleetAnalytics() {
  return <ComingSoon title="Filo Analizi" />;
}
