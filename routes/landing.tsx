import { ComingSoon } from '@/components/core/ComingSoon';

export default function Landing() {
  return <ComingSoon title="Keldo" />;
}
