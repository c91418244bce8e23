import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyTournaments() {
  return <ComingSoon title="Turnuvalar" />;
}
