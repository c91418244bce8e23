import { ComingSoon } from '@/components/core/ComingSoon';

export default function ExamId() {
  return <ComingSoon title="Sınav" />;
}
