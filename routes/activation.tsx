import { ComingSoon } from '@/components/core/ComingSoon';

export default function Activation() {
  return <ComingSoon title="Hesap Aktivasyonu" />;
}
