import { useEffect } from 'react';
import { useAuth } from '@/components/core/useAuth';
import { usePathname } from '@/router';
import { initAnalyticsIfAllowed, stopAnalytics } from '@/services/backend/analytics';
import { trackScreenView } from '@/services/backend/analyticsEvents';
import { isPublicPage } from '@/utils/publicPagePaths';

/** Records screen views of an account that agreed; they leave the page only once cookies are accepted too. */
export function useConsentedAnalytics(cookieChoice: boolean | null) {
  const path = usePathname();
  const { user, userData } = useAuth();
  const uid = user?.uid;
  const consents = userData?.analyticsConsent === true;

  useEffect(() => {
    if (uid && consents && cookieChoice) void initAnalyticsIfAllowed(true);
  }, [uid, consents, cookieChoice]);
  const mayCollect = consents && cookieChoice !== false;
  useEffect(() => {
    if (mayCollect) return () => void stopAnalytics();
  }, [mayCollect]);
  // Events wait whoever is signed in: those of an account that did not agree must not leave with the next one's.
  useEffect(() => {
    if (uid) return () => void stopAnalytics();
  }, [uid]);
  useEffect(() => {
    if (path && !isPublicPage(path) && consents) trackScreenView(path);
  }, [path, consents]);
}
