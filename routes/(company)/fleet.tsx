import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyFleet() {
  return (
    <CompanyScreen module="fleet" waiting={tx('Filo verileri yükleniyor...')}>
      <ComingSoon title="Filo" feedback="fleet" />
    </CompanyScreen>
  );
}
