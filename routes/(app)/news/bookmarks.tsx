import { ComingSoon } from '@/components/core/ComingSoon';

export default function NewsBookmarks() {
  return <ComingSoon title="Kaydedilen Haberler" />;
}
