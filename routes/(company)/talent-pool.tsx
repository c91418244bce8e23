import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyTalentPool() {
  return (
    <CompanyScreen module="crew" refusal={tx('Bu ekrana erişim yetkiniz bulunmuyor.')}>
      <ComingSoon title="Aday Havuzu" />
    </CompanyScreen>
  );
}
