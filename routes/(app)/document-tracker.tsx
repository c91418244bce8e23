import { ComingSoon } from '@/components/core/ComingSoon';

export default function DocumentTracker() {
  return <ComingSoon title="Belge Takibi" />;
}
