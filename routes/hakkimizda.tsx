import { ComingSoon } from '@/components/core/ComingSoon';

export default function Hakkimizda() {
  return <ComingSoon title="Hakkımızda" />;
}
