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
        <main className="mx-auto max-w-[1280px] px-5 pt-[max(20px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8 lg:pt-8">
          <CrewRegister />
        </main>
      </PullablePage>
    </CompanyScreen>
  );
}
