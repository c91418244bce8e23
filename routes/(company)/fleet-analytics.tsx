import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyFleetAnalytics() {
  return (
    <CompanyScreen waiting={tx('Filo analizleri hesaplanıyor...')}>
      <ComingSoon title="Filo Analizi" />
    </CompanyScreen>
  );
}
