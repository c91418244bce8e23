import { ComingSoon } from '@/components/core/ComingSoon';

export default function Firmalar() {
  return <ComingSoon title="Firmalar İçin" />;
}
