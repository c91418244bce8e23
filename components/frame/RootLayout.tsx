/*
 * Wraps the navigator in the app-wide providers and places the alert and notice hosts beside it,
 * inside the banner provider. The nesting order decides who can read what: a provider sees the
 * contexts above it, so company data can build on auth and candidate data, but not the other way
 * round. The error boundary is outermost, which puts render errors from the providers within its
 * reach too.
 */
import { AuthProvider } from '@/components/core/AuthProvider';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { CandidateDataProvider } from '@/components/core/CandidateDataProvider';
import { CompanyDataProvider } from '@/components/core/CompanyDataProvider';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { NotificationBannerProvider } from '@/components/core/notifications/NotificationBannerProvider';
import { OnboardingProvider } from '@/components/core/pageTours/OnboardingProvider';
import { reportFault } from '@/components/core/reportFault';
import { ConnectionContext } from '@/components/ui/lists/useOnline';
import { later } from '@/components/ui/onDemand';
import { TrustedPictures } from '@/components/ui/Picture';
import { FaultReport } from '@/router';
import { isConnected, subscribeConnection } from '@/services/backend/connection';
import { isTrustedAddress } from '@/services/isTrustedAddress';
import { AlertPlace } from './AlertPlace';
import { RootNavigator } from './RootNavigator';

/** Nothing has a notice to show before the page can be used. */
const NoticeHost = later(async () => ({
  default: (await import('@/components/ui/NoticeHost')).NoticeHost,
}));

/**
 * Built once, so the context value keeps its identity. An object written inline would be new on
 * each render and would re-render the context's consumers.
 */
const BACKEND = { subscribe: subscribeConnection, isConnected };

/**
 * The three hosts stand outside ConnectionContext and FaultReport, so neither value reaches them
 * from here.
 */
export function RootLayout() {
  return (
    <ErrorBoundary>
      <TrustedPictures value={isTrustedAddress}>
        <AuthProvider>
          <CandidateDataProvider>
            <CompanyDataProvider>
              <OnboardingProvider>
                <AlertProvider>
                  <NotificationBannerProvider>
                    <ConnectionContext value={BACKEND}>
                      <FaultReport value={reportFault}>
                        <RootNavigator />
                      </FaultReport>
                    </ConnectionContext>
                    <AlertDialogHost />
                    <AlertPlace />
                    <NoticeHost />
                  </NotificationBannerProvider>
                </AlertProvider>
              </OnboardingProvider>
            </CompanyDataProvider>
          </CandidateDataProvider>
        </AuthProvider>
      </TrustedPictures>
    </ErrorBoundary>
  );
}
