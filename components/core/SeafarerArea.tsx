/*
 * Wraps the seafarer's screens in the tab badges, the tour and the frame with its tab bar. The
 * survey and the tour are loaded on demand, beside the screens.
 */
import { onDemand } from '@/components/ui/onDemand';
import { isCompanyRole } from '@/services/account/accountDocument';
import { AreaFrame } from './navigation/AreaFrame';
import { TabBadgeProvider } from './navigation/TabBadgeProvider';
import { TabBar } from './navigation/TabBar';
import { useIsDesktop } from './navigation/useBreakpoints';
import { TourProvider } from './tour/TourProvider';
import { useTour } from './tour/useTour';
import { useAuthData, useAuthUser } from './useAuth';
import { useQuietMoment } from './useQuietMoment';
import { useSignInStamps } from './useSignInStamps';

const ActiveSurvey = onDemand(() => import('./survey/ActiveSurvey'));
const AppTour = onDemand(() => import('./tour/AppTour'));

/** The layout around every screen of the seafarer's area. */
export function SeafarerArea() {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const isDesktop = useIsDesktop();
  // One of four conditions for the tour: a quiet moment, no desktop width, account data present,
  // and a role that is not a company's. The null check comes before the role is read.
  const isQuiet = useQuietMoment();
  useSignInStamps(user);
  return (
    <TabBadgeProvider>
      <TourProvider
        uid={user?.uid ?? null}
        enabled={isQuiet && !isDesktop && userData !== null && !isCompanyRole(userData.role)}
      >
        <AreaFrame tabBar={(props) => <TabBar {...props} />}>
          {user && <ActiveSurvey />}
          <RunningTour />
        </AreaFrame>
      </TourProvider>
    </TabBadgeProvider>
  );
}

/**
 * A component of its own because useTour has to be called beneath the TourProvider that
 * SeafarerArea renders.
 */
function RunningTour() {
  const { active, finish } = useTour();
  return active && <AppTour onFinish={finish} />;
}
