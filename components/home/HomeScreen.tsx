/*
 * Builds the seafarer's home in two stages. `HomeScreen` starts the requests and shows a skeleton
 * until the code of the upper part has settled and there is an account, or loading has ended
 * without one. `Home` then draws the sections in one column, with banners and job posts added once
 * the user's own data is there. Windows for notices and sea service are opened through state held
 * in `Home`. Parts loaded on demand stand in error boundaries, so that one failure leaves the rest
 * in place.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { DenizOzetiDetay } from '@/components/profile/seaService/DenizOzetiDetay';
import { type DenizBolumu, DenizOzetiSeridi } from '@/components/profile/seaService/DenizOzetiSeridi';
import { later, onDemand } from '@/components/ui/onDemand';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { usePulledSpinner } from '@/components/ui/usePulledSpinner';
import { useHead, useRouter } from '@/router';
import { askForActiveJobs } from '@/services/jobs/countActiveJobs';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { isKnown } from '@/utils/loading';
import { calculateProfileCompletion } from '@/utils/profile/calculateProfileCompletion';
import { DashboardHeader } from './DashboardHeader';
import type { DashboardJobFeedProps } from './feed/DashboardJobFeed';
import { displayNameOf, greetingAt } from './greeting';
import { HomeSkeleton } from './HomeSkeleton';
import { isLastPictureShown, useLastPicture } from './lastPicture';
import type { HomeNoticesProps, NoticeWindow } from './notices/HomeNotices';
import { useHomeNotices } from './notices/useHomeNotices';
import type { HomePromptsProps } from './prompts/HomePrompts';
import type { HomeFiguresProps } from './stats/HomeFigures';
import { ExpiryCard, StatusCards } from './status/StatusCards';
import { useHomeAnalytics } from './useHomeAnalytics';
import { useOwnData } from './useOwnData';

// What stands lower down, or comes later by itself.
const BannerStrip = onDemand(() => import('./banners/BannerStrip'));
const DashboardJobFeed = onDemand<DashboardJobFeedProps>(() => import('./feed/DashboardJobFeed'));
const HomeFigures = onDemand<HomeFiguresProps>(() => import('./stats/HomeFigures'));
const HomeNotices = onDemand<HomeNoticesProps>(() => import('./notices/HomeNotices'));
const HomePrompts = later<HomePromptsProps>(() => import('./prompts/HomePrompts'));

// Asked for together with this file, and waited for: the upper part of the home comes in one piece.
let hasUpperPart = false;
/**
 * Runs once, when this module is loaded, and every mount shares the promise. `allSettled` also
 * resolves when a download fails; with `all` the skeleton would then stay for good.
 */
const upperPart = Promise.allSettled([HomeFigures.preload(), ExpiryCard.preload()]).then(() => {
  // Lets a later mount begin with the home itself, without a skeleton for its first render.
  hasUpperPart = true;
});

/**
 * Tells whether the upper part has settled, which includes a failed download.
 */
function useUpperPart() {
  const [isHere, setHere] = useState(hasUpperPart);
  // `void` keeps the promise from being returned, as React takes what an effect returns for its
  // clean-up. If the part was here from the start, setting true again changes nothing.
  useEffect(() => void upperPart.then(() => setHere(true)), []);
  return isHere;
}

/** The seafarer's home: who I am, where I stand, what to do next. */
export function HomeScreen() {
  useHead({ title: 'Panel - Keldo' });
  const user = useAuthUser();
  const { userData, loading } = useAuthData();
  // Asked for while the account itself is still on its way.
  const notices = useHomeNotices(user?.uid, userData?.gemiadamiData);
  useEffect(askForActiveJobs, []);
  // Code and account are waited for separately. Account data is enough even while `loading` is
  // still true; without any, the end of loading lets a visitor in, whose links then lead to the
  // login page.
  const isUpperPartHere = useUpperPart();
  // The account that this device remembers is enough to begin with.
  return isUpperPartHere && (userData || !loading) ? <Home notices={notices} /> : <HomeSkeleton />;
}

/** Stands in for a part with a fault: the others stay. */
const UNSHOWN = 'Bu bölüm şu anda gösterilemiyor.';

/**
 * The notices are handed down because their hook lives in `HomeScreen`: its state outlasts the
 * change from the skeleton to this component.
 */
function Home({ notices }: { notices: ReturnType<typeof useHomeNotices> }) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const router = useRouter();
  const uid = user?.uid;
  const isSeafarer = !isCompanyRole(userData?.role);

  // Worked out once per mount, so a greeting begun at 11:59 does not change under the reader's
  // eyes at 12:00.
  const [greeting] = useState(() => greetingAt(new Date().getHours()));
  // Null means that no window is open; the header's bell opens `panel`, the figures open `views`.
  const [openedNotices, setOpenedNotices] = useState<NoticeWindow>(null);
  const [seaService, setSeaService] = useState<DenizBolumu | null>(null);
  // The element around all sections, which `useLastPicture` gets as well.
  const column = useRef<HTMLDivElement>(null);
  // Spread onto the scrolling frame; its `scroller` also goes to the job feed.
  const pull = usePulledSpinner(400);
  const isEntering = useEntrance();

  // `hasOwnData` holds back the banners, the job feed and the uid for the last picture, so all
  // three begin in the same render.
  const { messages, hasOwnData } = useOwnData(isKnown(notices.list));
  useLastPicture(hasOwnData ? userData?.uid : undefined, column);
  // Shared by the status cards and the analytics, and worked out again only when the account
  // object changes.
  const completion = useMemo(() => calculateProfileCompletion(userData), [userData]);
  useHomeAnalytics(user, userData, completion.percent);

  // Without account data the bell leads to the login page. The callback is memoised for the sake
  // of the header, which is drawn again when one of its props is a new function.
  const openNotifications = useCallback(
    () => (userData ? setOpenedNotices('panel') : router.push('/login')),
    [userData, router],
  );
  // Needs no dependencies, as React keeps a state setter the same for the life of the component.
  const openProfileViews = useCallback(() => setOpenedNotices('views'), []);

  // `*:rise` reaches only the direct children of the column, so each section has to be a child of
  // its own to rise by itself. The overlays stand outside the column and are not moved by it.
  return (
    <>
      <main lang="tr" className="relative isolate mx-(--bleed,0px) h-full bg-canvas text-ink">
        <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-90" />
        <PullToRefresh {...pull} className="h-full">
          <div
            ref={column}
            className={`mx-auto flex max-w-[1280px] flex-col gap-4 px-5 pt-[max(48px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,130px) lg:gap-5 lg:px-8 lg:pt-8 ${isEntering ? '*:rise' : ''}`}
          >
            <DashboardHeader
              greeting={greeting}
              displayName={displayNameOf(userData)}
              photoURL={userData?.photoURL}
              unreadMessageCount={messages}
              unreadCount={notices.unreadCount}
              chats={userData ? '/(app)/chats' : '/login'}
              profile={userData ? '/(app)/profile' : '/login'}
              onOpenNotifications={openNotifications}
            />
            {isSeafarer && (
              <div className="min-w-0 [--n:1]">
                <DenizOzetiSeridi userData={userData} onAc={setSeaService} />
              </div>
            )}
            <StatusCards account={userData} completion={completion} />
            {/* Keeps the room of its two or three rows, so that nothing jumps when they come. */}
            <div className="min-h-83 [--n:3] min-[769px]:min-h-54">
              <ErrorBoundary instead={UNSHOWN} of={[userData]}>
                <HomeFigures profileViewCount={notices.viewCount} onOpenProfileViews={openProfileViews} />
              </ErrorBoundary>
            </div>
            {hasOwnData && (
              <>
                <ErrorBoundary instead={null}>
                  <BannerStrip />
                </ErrorBoundary>
                <ErrorBoundary instead={UNSHOWN}>
                  <DashboardJobFeed userPosition={userData?.position} scroller={pull.scroller} />
                </ErrorBoundary>
              </>
            )}
          </div>
        </PullToRefresh>
        <DenizOzetiDetay userData={userData} bolum={seaService} onClose={() => setSeaService(null)} />
        <ErrorBoundary instead={null} of={[openedNotices]}>
          <HomeNotices
            notices={notices}
            role={userData?.role}
            opened={openedNotices}
            onOpen={setOpenedNotices}
          />
        </ErrorBoundary>
        {/* Below the arrow of the sponsors' row, where it ends in the first view. */}
        <div className="contents xl:[--feedback-foot:24px]">
          <PageFeedbackWidget uid={uid} page="seafarer-home" />
        </div>
      </main>
      {/* Outside of the page's own layer: its card lies over the tab bar. */}
      <ErrorBoundary instead={null}>
        <HomePrompts user={user} account={userData} />
      </ErrorBoundary>
    </>
  );
}

/**
 * Milliseconds for which the column keeps the class that lets its sections rise.
 */
const ENTRANCE = 900;

/** The sections rise once. Whoever comes back finds them standing: a style would play again. */
function useEntrance() {
  // Asked once, at mount: if the last picture is already on screen, the sections replace it
  // without moving.
  const [isEntering, setEntering] = useState(() => !isLastPictureShown());
  useEffect(() => {
    // The third argument is passed on to the setter, so this calls `setEntering(false)`. With the
    // class gone, sections that come later, such as the banners, appear without rising.
    const timer = setTimeout(setEntering, ENTRANCE, false);
    return () => clearTimeout(timer);
  }, []);
  return isEntering;
}
