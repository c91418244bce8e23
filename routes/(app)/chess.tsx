import { ComingSoon } from '@/components/core/ComingSoon';

export default function Chess() {
  return <ComingSoon title="Satranç" />;
}
