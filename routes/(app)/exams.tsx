import { ComingSoon } from '@/components/core/ComingSoon';

export default function Exams() {
  return <ComingSoon title="Sınavlar" />;
}
