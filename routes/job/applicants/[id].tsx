import { ComingSoon } from '@/components/core/ComingSoon';

export default function JobApplicantsId() {
  return <ComingSoon title="Başvuranlar" />;
}
