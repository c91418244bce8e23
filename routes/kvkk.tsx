import { ComingSoon } from '@/components/core/ComingSoon';

export default function Kvkk() {
  return <ComingSoon title="KVKK Aydınlatma Metni" />;
}
