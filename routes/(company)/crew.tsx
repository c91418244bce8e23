import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyCrew() {
  return <ComingSoon title="Personel" feedback="crew" />;
}
