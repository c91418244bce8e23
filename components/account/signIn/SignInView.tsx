import { ArrowLeft, Info } from 'lucide-react';
import { DilSecici } from '@/components/core/DilSecici';
import { Notice } from '@/components/ui/Notice';
import { Pressable } from '@/components/ui/Pressable';
import { tx, txk } from '@/i18n/tx';
import { useRouter } from '@/router';
import { leaveForPublicSite } from '@/services/leaveForPublicSite';
import { Entrance } from './Entrance';
import { SignInCard } from './SignInCard';
import { SignInFields, type SignInFieldsProps } from './SignInFields';
import { SignInHeader } from './SignInHeader';

const GLASS = 'press rounded-full bg-black/20 text-white hover:bg-black/35';

const UNFINISHED = {
  google: txk('Google ile başladığınız kayıt yarım kaldı. Tamamlamak için yeniden Google ile devam edin.'),
  password: txk('Kaydınız yarım kaldı. Tamamlamak için aynı e-posta ve şifreyle yeniden kayıt olun.'),
};

type SignInViewProps = SignInFieldsProps & {
  /** How a registration was begun that has no end yet. */
  unfinished?: 'google' | 'password';
};

export function SignInView({ unfinished, ...fields }: SignInViewProps) {
  const router = useRouter();
  return (
    <Entrance as="screen">
      <nav className="flex items-start justify-between">
        <Pressable
          aria-label={tx('Geri')}
          onClick={() => leaveForPublicSite()}
          className={`grid size-11 place-items-center ${GLASS}`}
        >
          <ArrowLeft aria-hidden className="size-5" />
        </Pressable>
        <div className="flex flex-col items-end gap-3 md:flex-row-reverse md:items-center">
          <Pressable
            onClick={() => router.replace('/(app)')}
            className={`min-h-11 px-5 text-sm font-semibold ${GLASS}`}
          >
            {tx('Devam et >')}
          </Pressable>
          <div className="max-md:absolute max-md:inset-x-0 max-md:top-[72px] max-md:flex max-md:justify-center">
            <DilSecici koyuZemin />
          </div>
        </div>
      </nav>
      <Entrance as="header" className="mt-19 md:mt-4 md:low:mt-2">
        <SignInHeader />
      </Entrance>
      <Entrance as="card" className="mt-5 low:mt-8 md:mt-7">
        <SignInCard>
          {unfinished && (
            <Notice icon={Info} tone="accent">
              {tx(UNFINISHED[unfinished])}
            </Notice>
          )}
          <SignInFields {...fields} />
        </SignInCard>
      </Entrance>
    </Entrance>
  );
}
