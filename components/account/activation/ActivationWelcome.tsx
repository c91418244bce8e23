import { ChevronRight, Info } from 'lucide-react';
import { useState } from 'react';
import { SignInCard } from '@/components/account/signIn/SignInCard';
import { Pressable } from '@/components/ui/Pressable';
import { ActivationFields } from './ActivationFields';
import { ShieldBadge } from './ShieldBadge';
import { SkipDialog } from './SkipDialog';
import type { Activation } from './useActivation';

type ActivationWelcomeProps = { activation: Activation; hasStoredIdentity: boolean };

export function ActivationWelcome({ activation, hasStoredIdentity }: ActivationWelcomeProps) {
  const [isSkipOpen, setSkipOpen] = useState(false);
  return (
    <>
      <Pressable
        onClick={() => setSkipOpen(true)}
        className="press absolute right-4 z-1 flex min-h-11 items-center gap-1 rounded-full bg-black/20 pr-3 pl-5 text-sm font-semibold text-white hover:bg-black/35 md:right-8"
      >
        Daha Sonra
        <ChevronRight aria-hidden className="size-4" />
      </Pressable>
      <div className="mx-auto grid w-full max-w-[440px] grid-cols-1 gap-6 lg:my-auto lg:max-w-[1120px] lg:grid-cols-[1fr_440px] lg:items-center lg:gap-20 lg:py-14">
        <Welcome />
        <div className="rise [--n:2]">
          <SignInCard>
            <ActivationFields activation={activation} hasStoredIdentity={hasStoredIdentity} />
          </SignInCard>
        </div>
      </div>
      <SkipDialog open={isSkipOpen} onClose={() => setSkipOpen(false)} onSkip={activation.skip} />
    </>
  );
}

const Welcome = () => (
  <header className="rise pt-4 text-white">
    <div className="pl-4">
      <ShieldBadge isAlive />
    </div>
    <h1 className="mt-7 text-h2 font-extrabold lg:text-h1 xl:text-display">Hoş Geldin Kaptan! 🧭</h1>
    <p className="mt-2 text-body text-balance text-sky-100 lg:text-h4 lg:font-normal">
      Profilini bakanlık verileriyle doğrulayarak işverenlerin karşısına{' '}
      <b className="font-semibold text-emerald-200">Onaylı Uzman</b> olarak çık.
    </p>
    <section className="mt-6 flex gap-3 rounded-2xl bg-white/10 p-4">
      <Info aria-hidden className="size-5 shrink-0 text-sky-200" />
      <div>
        <h2 className="text-sm font-bold">Bilgilendirme</h2>
        <p className="mt-1 text-section font-normal text-sky-100">
          TCKN ve Gemi Adamı Cüzdan numaranız üzerinden{' '}
          <b className="font-semibold text-white">
            Ulaştırma ve Altyapı Bakanlığı Denizcilik Genel Müdürlüğü
          </b>{' '}
          resmi kayıtlarından sertifika ve yeterlilik bilgileriniz çekilecektir. Bu veriler yalnızca
          profilinizin doğrulanması amacıyla kullanılacak ve KVKK kapsamında korunacaktır.
        </p>
      </div>
    </section>
  </header>
);
