/*
 * Holds the screen stack together with the app-wide hooks, banners, sheets and dialogs around it.
 * The profile and the pathname decide which of these are mounted. Two pieces of state link the
 * rest: the cookie choice flows from storage or the banner into analytics, and the login prompt is
 * opened through a callback given to the redirects hook and closed by the sheet itself.
 */
import { useCallback, useEffect, useState } from 'react';
import { useNotificationBanner } from '@/components/core/notifications/useNotificationBanner';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { IlanPaylasimHost } from '@/components/jobs/sharing/IlanPaylasimHost';
import { BottleDrawing } from '@/components/ui/drawings/BottleDrawing';
import { BuoyDrawing } from '@/components/ui/drawings/BuoyDrawing';
import { later, onDemand } from '@/components/ui/onDemand';
import { useTimeBasedTheme } from '@/components/ui/theme/useTimeBasedTheme';
import { ComingScreens, FailureDrawings, Stack, useHead, usePathname } from '@/router';
import { initVesselCache } from '@/services/caches/vesselCache';
import { initLogoCache } from '@/services/company/logoCache';
import { readCookieChoice } from '@/services/cookieChoice';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { isPublicPage } from '@/utils/publicPagePaths';
import CookieBanner from './consent/CookieBanner';
import { LoginPromptSheet } from './loginPrompt/LoginPromptSheet';
import { OfflineBanner } from './navigation/OfflineBanner';
import { ROOT_HEAD } from './rootHead';
import { ScreenComing } from './ScreenComing';
import { SignedInServices } from './SignedInServices';
import { SkipLink } from './SkipLink';
import { UpdateDialogs } from './updates/UpdateDialogs';
import { useConsentedAnalytics } from './useConsentedAnalytics';
import { useDilBekcisi } from './useDilBekcisi';
import { useOfflineStock } from './useOfflineStock';
import { useRedirects } from './useRedirects';
import { useUnsentMessages } from './useUnsentMessages';

/**
 * The loaders wrap a named export as `default`, the shape in which a lazily loaded component is
 * handed over.
 */
const InAppNotificationBanner = onDemand(async () => ({
  default: (await import('@/components/core/notifications/InAppNotificationBanner')).InAppNotificationBanner,
}));
const TournamentAnnouncements = later(async () => ({
  default: (await import('@/components/chess/announcements/TournamentAnnouncementHost'))
    .TournamentAnnouncementHost,
}));

const InstallBanners = later(async () => ({
  default: (await import('./installBanners/InstallBanners')).InstallBanners,
}));

/**
 * Kept at module level, like FAILURES, so that a re-render passes the same object down and not a
 * new value.
 */
const COMING = { other: <ScreenComing /> };
const FAILURES = { fault: <BuoyDrawing />, line: <BottleDrawing /> };
/**
 * Both the starting state and what closing the sheet restores, so the last feature asked for does
 * not linger.
 */
const NO_PROMPT = { visible: false, feature: 'default' };

/** Every screen, what runs beneath all of them and what may lie above any. */
export function RootNavigator() {
  const profile = useOwnProfile();
  const isPublic = isPublicPage(usePathname());
  // Null until the effect below has read the stored choice, and still null if the visitor has not
  // answered. The banner writes to the same state, so an answer reaches useConsentedAnalytics
  // without a reload.
  const [cookieChoice, setCookieChoice] = useState<boolean | null>(null);
  const [loginPrompt, setLoginPrompt] = useState(NO_PROMPT);
  // Keeps one identity across renders, so useRedirects is not handed a changed function each time.
  const askToSignIn = useCallback((feature: string) => setLoginPrompt({ visible: true, feature }), []);
  const { banner } = useNotificationBanner();

  useHead(ROOT_HEAD);
  useUnsentMessages(profile?.uid);
  // Starts both caches once per mount; rendering does not wait for either.
  useEffect(() => {
    void initVesselCache();
    void initLogoCache();
  }, []);
  useTimeBasedTheme();
  useDilBekcisi(profile?.uid, profile?.role, profile?.dil);
  useEffect(() => setCookieChoice(readCookieChoice()), []);
  useConsentedAnalytics(cookieChoice);
  useRedirects(askToSignIn);
  useOfflineStock(profile);

  // On a public page a signed-in user gets no SignedInServices, OfflineBanner or in-app banner,
  // while TournamentAnnouncements looks at the profile and role alone. A companyUid is passed on
  // only with the status 'Chosen'; with another status it is undefined, even if the profile
  // carries one.
  return (
    <>
      <SkipLink />
      {profile && !isPublic && (
        <SignedInServices
          uid={profile.uid}
          companyUid={profile.status === 'Chosen' ? profile.companyUid : undefined}
        />
      )}
      {!isPublic && <OfflineBanner />}
      {!isPublic && banner && <InAppNotificationBanner />}
      {profile && !isCompanyRole(profile.role) && <TournamentAnnouncements />}
      <div id="content" className="screens h-full bg-canvas text-ink">
        <ComingScreens value={COMING}>
          <FailureDrawings value={FAILURES}>
            <Stack modals={['job/[id]', 'verification']} />
          </FailureDrawings>
        </ComingScreens>
      </div>
      <CookieBanner onConsentChange={setCookieChoice} />
      <LoginPromptSheet {...loginPrompt} onClose={() => setLoginPrompt(NO_PROMPT)} />
      <IlanPaylasimHost />
      <UpdateDialogs />
      <InstallBanners />
    </>
  );
}
