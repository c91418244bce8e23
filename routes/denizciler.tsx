import { ComingSoon } from '@/components/core/ComingSoon';

export default function Denizciler() {
  return <ComingSoon title="Denizciler İçin" />;
}
