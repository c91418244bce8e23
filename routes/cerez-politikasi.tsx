import { ComingSoon } from '@/components/core/ComingSoon';

export default function CerezPolitikasi() {
  return <ComingSoon title="Çerez Politikası" />;
}
