import { ComingSoon } from '@/components/core/ComingSoon';

export default function NewsIndex() {
  return <ComingSoon title="Haberler" feedback="news" />;
}
