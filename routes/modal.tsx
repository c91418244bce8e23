import { ComingSoon } from '@/components/core/ComingSoon';

export default function Modal() {
  return <ComingSoon title="Bilgi" />;
}
