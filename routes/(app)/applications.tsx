import { ComingSoon } from '@/components/core/ComingSoon';

export default function Applications() {
  return <ComingSoon title="Başvurularım" />;
}
