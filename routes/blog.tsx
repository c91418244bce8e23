import { ComingSoon } from '@/components/core/ComingSoon';

export default function Blog() {
  return <ComingSoon title="Blog" />;
}
