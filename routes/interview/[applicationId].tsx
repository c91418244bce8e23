import { ComingSoon } from '@/components/core/ComingSoon';

export default function InterviewApplicationId() {
  return <ComingSoon title="Mülakat" />;
}
