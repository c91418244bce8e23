import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyCrew() {
  return (
    <CompanyScreen module="crew" waiting={tx('Personel verileri yükleniyor...')}>
      <ComingSoon title="Personel" feedback="crew" />
    </CompanyScreen>
  );
}
