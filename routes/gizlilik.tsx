import { ComingSoon } from '@/components/core/ComingSoon';

export default function Gizlilik() {
  return <ComingSoon title="Gizlilik Politikası" />;
}
