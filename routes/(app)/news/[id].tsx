import { ComingSoon } from '@/components/core/ComingSoon';

export default function NewsId() {
  return <ComingSoon title="Haber" />;
}
