import { ComingSoon } from '@/components/core/ComingSoon';

export default function JobId() {
  return <ComingSoon title="İş İlanı" />;
}
