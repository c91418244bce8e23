import { ComingSoon } from '@/components/core/ComingSoon';

export default function Achievements() {
  return <ComingSoon title="Başarılar" />;
}
