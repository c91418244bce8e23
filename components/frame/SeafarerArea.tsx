/*
 * Surrounds the area's screens with the gamification, badge and tour providers and a frame with a
 * tab bar. Auth state decides what is mounted inside the frame, and a quiet moment sets off two
 * things: the preload of the jobs screen and permission for the tour. The tour itself is drawn by
 * a small inner component that reads the provider placed above it.
 */
import { useEffect } from 'react';
import { TabBadgeProvider } from '@/components/core/tabs/TabBadgeProvider';
import { TourProvider } from '@/components/core/tour/TourProvider';
import { useTour } from '@/components/core/tour/useTour';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useIsDesktop } from '@/components/core/useBreakpoints';
import { useQuietMoment } from '@/components/core/useQuietMoment';
import { GamificationProvider } from '@/components/gamification/GamificationProvider';
import { JobsComing } from '@/components/jobs/feed/JobsComing';
import { later, onDemand } from '@/components/ui/onDemand';
import { ComingScreens, preload } from '@/router';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { AreaFrame } from './navigation/AreaFrame';
import { TabBar } from './navigation/TabBar';
import { ScreenComing } from './ScreenComing';
import { useSignInStamps } from './useSignInStamps';

const ActiveSurvey = later(() => import('./survey/ActiveSurvey'));
const RewardPopUps = later(() => import('@/components/gamification/rewards/RewardPopUps'));
const AppTour = onDemand(() => import('@/components/core/tour/AppTour'));

/**
 * The jobs route has a placeholder of its own; `other` serves the remaining screens.
 */
const COMING = { '(app)/jobs': <JobsComing />, other: <ScreenComing /> };

/** The layout around every screen of the seafarer's area. */
export function SeafarerArea() {
  // The user can be known while userData is still null, which is why the tour condition checks for
  // null before it reads the role.
  const user = useAuthUser();
  const { userData } = useAuthData();
  const isDesktop = useIsDesktop();
  const isQuiet = useQuietMoment();
  useSignInStamps(user);
  // The preload is only a head start, so a failure is dropped and nothing here depends on its
  // result.
  useEffect(() => {
    if (isQuiet) preload('/jobs').catch(() => {}); // where most go next
  }, [isQuiet]);
  // The uid as key remounts RewardPopUps when the account changes, so no state carries over from
  // one person to the next.
  return (
    <ComingScreens value={COMING}>
      <GamificationProvider>
        <TabBadgeProvider>
          <TourProvider
            uid={user?.uid ?? null}
            enabled={isQuiet && !isDesktop && userData !== null && !isCompanyRole(userData.role)}
          >
            <AreaFrame tabBar={(props) => <TabBar {...props} />}>
              {user && <ActiveSurvey />}
              {user && <RewardPopUps key={user.uid} uid={user.uid} />}
              <RunningTour />
            </AreaFrame>
          </TourProvider>
        </TabBadgeProvider>
      </GamificationProvider>
    </ComingScreens>
  );
}

/**
 * Separate from SeafarerArea because useTour has to be called beneath TourProvider, which
 * SeafarerArea itself renders.
 */
function RunningTour() {
  const { active, finish } = useTour();
  return active && <AppTour onFinish={finish} />;
}
