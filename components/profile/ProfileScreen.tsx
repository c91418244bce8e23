import { useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useTour } from '@/components/core/tour/useTour';
import { useAuthActions } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { Spinner } from '@/components/ui/Spinner';
import { useHead, useRouter } from '@/router';
import { isCompanyRole, type Profile } from '@/services/account/accountDocument';
import { openExternal } from '@/services/openExternal';
import { addresses } from '@/services/settings';
import { ProfileCard } from './ProfileCard';
import { ProfileMenu } from './ProfileMenu';
import { useSharedBusy } from './profileVisit';
import { useCvGeneration } from './useCvGeneration';
import { useWantedJob } from './useWantedJob';

export function ProfileScreen() {
  useHead({ title: 'Profilim - Keldo' });
  const account = useOwnProfile();
  return account ? (
    <OwnProfile key={account.uid} account={account} />
  ) : (
    <main className="grid h-full place-items-center bg-canvas text-blue-600">
      <Spinner label="Profil yükleniyor" className="size-10" />
    </main>
  );
}

type OpenSheet = 'editor' | 'photo' | 'security';

function OwnProfile({ account }: { account: Profile }) {
  const router = useRouter();
  const { start: startTour } = useTour();
  const { busy, run } = useSharedBusy();
  const [sheet, setSheet] = useState<OpenSheet>();
  const job = useWantedJob();
  const { startCvGeneration, windows } = useCvGeneration({ account, job, busy, run });
  const signOut = useAskedSignOut();
  const isSeafarer = !isCompanyRole(account.role);

  return (
    <main ref={useTourScroller()} className="relative isolate mx-(--bleed,0px) min-h-full bg-canvas text-ink">
      <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />
      <div className="mx-auto grid max-w-[1120px] grid-cols-[minmax(0,1fr)] gap-4 px-5 pt-[max(24px,calc(env(safe-area-inset-top)+12px))] pb-(--foot,48px) lg:grid-cols-[360px_minmax(0,1fr)] lg:items-start lg:gap-6 lg:px-8 lg:pt-10">
        <ProfileCard
          account={account}
          isGoogleLinked={false}
          onPhoto={() => setSheet('photo')}
          onSecurity={() => setSheet('security')}
        />
        <ProfileMenu
          isSeafarer={isSeafarer}
          job={job}
          busy={busy}
          deeds={{
            edit: () => setSheet('editor'),
            tour: () => {
              startTour();
              router.push('/(app)');
            },
            cv: startCvGeneration,
            security: () => setSheet('security'),
            telegram: () => void openExternal(addresses.telegramChannel),
            signOut,
          }}
        />
      </div>
      {sheet && null}
      {windows}
      <PageFeedbackWidget uid={account.uid} page="seafarer-profile" />
    </main>
  );
}

function useAskedSignOut() {
  const { showAlert } = useAlert();
  const { signOut } = useAuthActions();
  return async () => {
    const isSure = await showAlert({
      type: 'confirm',
      title: 'Çıkış Yap',
      message: 'Oturumu kapatmak istediğinize emin misiniz?',
      confirmText: 'Çıkış Yap',
      cancelText: 'Vazgeç',
    });
    if (isSure) await signOut();
  };
}

/** Lets the app tour scroll this page. */
function useTourScroller() {
  const { registerScroller } = useTour();
  const page = useRef<HTMLElement>(null);
  useEffect(() => {
    registerScroller(page.current?.closest('.screen') ?? null);
    return () => registerScroller(null);
  }, [registerScroller]);
  return page;
}
