import { ComingSoon } from '@/components/core/ComingSoon';

export default function Jobs() {
  return <ComingSoon title="İş İlanları" feedback="seafarer-jobs" />;
}
