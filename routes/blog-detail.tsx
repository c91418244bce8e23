import { ComingSoon } from '@/components/core/ComingSoon';

export default function BlogDetail() {
  return <ComingSoon title="Blog Yazısı" />;
}
