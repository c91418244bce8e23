import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyHome() {
  return (
    <CompanyScreen module="ai" waiting={tx('Yetkilendirme kontrol ediliyor...')}>
      <ComingSoon title="Panel" feedback="index" />
    </CompanyScreen>
  );
}
