import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyJobs() {
  return (
    <CompanyScreen module="jobs" waiting={tx('İlanlar yükleniyor...')}>
      <ComingSoon title="İlanlar" feedback="company-jobs" />
    </CompanyScreen>
  );
}
