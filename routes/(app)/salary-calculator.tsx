import { ComingSoon } from '@/components/core/ComingSoon';

export default function SalaryCalculator() {
  return <ComingSoon title="Maaş Pusulası" />;
}
