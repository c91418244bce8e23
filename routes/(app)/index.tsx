import { ComingSoon } from '@/components/core/ComingSoon';

export default function Index() {
  return <ComingSoon title="Panel" feedback="seafarer-home" />;
}
