import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyIndex() {
  return <ComingSoon title="Panel" feedback="index" />;
}
