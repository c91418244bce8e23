import { ComingSoon } from '@/components/core/ComingSoon';

export default function BlogSlug() {
  return <ComingSoon title="Blog Yazısı" />;
}
