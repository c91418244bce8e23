import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';

export default function CompanyTournaments() {
  return (
    <CompanyScreen>
      <ComingSoon title="Turnuvalar" />
    </CompanyScreen>
  );
}
