import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import { PullablePage } from './PullablePage';
import { CrewRegister } from './register/CrewRegister';

export function CrewScreen() {
  useHead({ title: `${tx('Personel')} - Keldo` });
  return (
    <CompanyScreen module="crew" waiting={tx('Personel verileri yükleniyor...')}>
      <PullablePage>
        <CrewRegister />
      </PullablePage>
    </CompanyScreen>
  );
}
