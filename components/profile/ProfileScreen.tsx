/*
 * Puts the own profile page together and decides what each press on it does. The card and the menu
 * only report presses; the screen answers by opening a window, changing the route, starting the
 * tour or a CV, or asking about signing out. Which windows are open, whether Google is linked and
 * whether a task runs is held here and handed down. The card and the security sheet therefore show
 * the same link state, and the editor, the security sheet and the CV share one busy mark.
 */
import { useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useTour } from '@/components/core/tour/useTour';
import { useAuthActions, useAuthUser } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { onDemand } from '@/components/ui/onDemand';
import { useFocusEffect, useHead, useRouter, useWish } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { openExternal } from '@/services/openExternal';
import { confirmedUser, hasProvider } from '@/services/profile/signInProviders';
import { addresses } from '@/services/settings';
import { afterFirstData } from '@/utils/afterFirstData';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';
import { ProfileCard } from './ProfileCard';
import { ProfileColumns } from './ProfileColumns';
import type { ProfileEditorModalProps } from './ProfileEditorModal';
import { ProfileMenu } from './ProfileMenu';
import { ProfileSkeleton } from './ProfileSkeleton';
import type { PhotoSourceSheetProps } from './photo/PhotoSourceSheet';
import { useSharedBusy } from './profileVisit';
import type { SecuritySheetProps } from './security/SecuritySheet';
import { useCvGeneration } from './useCvGeneration';

/**
 * The three windows are loaded by import() and only their prop types are imported above. Type
 * imports vanish from the built code, so the windows stay out of this screen's own bundle.
 */
const ProfileEditorModal = onDemand<ProfileEditorModalProps>(() => import('./ProfileEditorModal'));
const PhotoSourceSheet = onDemand<PhotoSourceSheetProps>(() => import('./photo/PhotoSourceSheet'));
const SecuritySheet = onDemand<SecuritySheetProps>(() => import('./security/SecuritySheet'));

export function ProfileScreen() {
  useHead({ title: 'Profilim - Keldo' });
  const account = useOwnProfile();
  // The uid as key makes React start afresh when the account becomes another one, so open windows
  // and the Google state do not carry over. Until there is an account the skeleton stands in.
  return account ? <OwnProfile key={account.uid} account={account} /> : <ProfileSkeleton />;
}

type Window = 'editor' | 'photo' | 'security';

function OwnProfile({ account }: { account: Profile }) {
  const router = useRouter();
  const { start: startTour } = useTour();
  // One busy and run for the whole page. The photo sheet gets only run, without the busy mark.
  const work = useSharedBusy();
  const { isOpen, open, close } = useWindows();
  const google = useGoogleLinked();
  const { job, startCvGeneration, windows } = useCvGeneration({ account, ...work });
  // Only the exact text '1' opens the editor; any other value is ignored.
  useWish(['edit'], ({ edit }) => edit === '1' && open('editor'));
  const signOut = useAskedSignOut();

  return (
    <main ref={useTourScroller()} className="relative isolate mx-(--bleed,0px) min-h-full bg-canvas text-ink">
      <ProfileColumns>
        <ProfileCard
          account={account}
          isGoogleLinked={google.isLinked}
          onPhoto={() => open('photo')}
          onSecurity={() => open('security')}
        />
        <ProfileMenu
          isSeafarer={!isCompanyRole(account.role)}
          job={job}
          busy={work.busy}
          deeds={{
            edit: () => open('editor'),
            tour: () => {
              startTour();
              router.push('/(app)');
            },
            cv: startCvGeneration,
            security: () => open('security'),
            telegram: () => void openExternal(addresses.telegramChannel),
            signOut,
          }}
        />
      </ProfileColumns>
      <ProfileEditorModal
        open={isOpen('editor')}
        onClose={() => close('editor')}
        onPhoto={() => open('photo')}
        account={account}
        {...work}
      />
      <SecuritySheet
        open={isOpen('security')}
        onClose={() => close('security')}
        isGoogleLinked={google.isLinked}
        onGoogleLinked={google.setLinked}
        account={account}
        {...work}
      />
      <PhotoSourceSheet
        open={isOpen('photo')}
        onClose={() => close('photo')}
        account={account}
        run={work.run}
      />
      {windows}
      <PageFeedbackWidget uid={account.uid} page="seafarer-profile" />
    </main>
  );
}

/** The question for a photo may lie over the editor. */
function useWindows() {
  const [windows, setWindows] = useState<readonly Window[]>([]);
  // Takes away this one name, so closing the photo question leaves the editor below it open.
  const close = (name: Window) => setWindows((last) => last.filter((one) => one !== name));
  // Drops the name before adding it at the end, so none stands in the list twice. From ['editor'],
  // opening 'photo' gives ['editor', 'photo'], and opening 'editor' again gives ['photo',
  // 'editor'].
  const open = (name: Window) => setWindows((last) => [...last.filter((one) => one !== name), name]);
  return { isOpen: (name: Window) => windows.includes(name), open, close };
}

/** Asked anew at every return to the screen: another window may have linked the account. */
function useGoogleLinked() {
  const user = confirmedUser(useAuthUser());
  // The first answer comes from the user object at hand, so the badge has something to show before
  // the newer answer arrives.
  const [isLinked, setLinked] = useState(() => hasProvider(user, 'google.com'));
  useFocusEffect(() => {
    const ask = () =>
      import('@/services/profile/ownSignIn')
        .then(({ isGoogleLinkedNow }) => isGoogleLinkedNow())
        .then(setLinked)
        .catch(quietly); // without a connection the last answer stays
    // It renews the sign-in, and the documents that are on their way would begin anew.
    const cancel = afterFirstData(ask);
    // The focus effect covers returns within the app; this event covers returns from another
    // browser window or tab.
    addEventListener('focus', ask);
    return () => {
      // Leaving the screen calls off the first question and stops listening, so no further
      // question starts from here.
      cancel();
      removeEventListener('focus', ask);
    };
  }, []);
  // Callers can only report that the account is now linked. The security sheet does so at once,
  // without waiting for the next question.
  return { isLinked, setLinked: () => setLinked(true) };
}

function useAskedSignOut() {
  const { showAlert } = useAlert();
  const { signOut } = useAuthActions();
  // The alert's promise brings the answer, and anything but a yes leaves the session as it is.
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
    // The page itself is not what scrolls: closest looks from it upwards for an element with the
    // class "screen", and null is registered when there is none.
    registerScroller(page.current?.closest('.screen') ?? null);
    // Takes the element back on leaving, so the tour does not hold on to one that is gone from the
    // page.
    return () => registerScroller(null);
  }, [registerScroller]);
  return page;
}
