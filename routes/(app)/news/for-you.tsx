import { ComingSoon } from '@/components/core/ComingSoon';

export default function NewsForYou() {
  return <ComingSoon title="Sana Özel Haberler" />;
}
