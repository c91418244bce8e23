/*
 * Nests the providers that the whole interface shares around the navigator, and mounts the alert
 * dialog and the notices beside it. Both hosts lie inside AlertProvider, without which useAlert
 * throws.
 */
import { NoticeHost } from '@/components/ui/NoticeHost';
import { AlertDialogHost } from './AlertDialogHost';
import { AlertProvider } from './AlertProvider';
import { AuthProvider } from './AuthProvider';
import { CandidateDataProvider } from './CandidateDataProvider';
import { CompanyDataProvider } from './CompanyDataProvider';
import { ErrorBoundary } from './ErrorBoundary';
import { NotificationBannerProvider } from './notifications/NotificationBannerProvider';
import { OnboardingProvider } from './pageTours/OnboardingProvider';
import { RootNavigator } from './RootNavigator';

export function RootLayout() {
  return (
    <ErrorBoundary>
      <AuthProvider>
        <CandidateDataProvider>
          <CompanyDataProvider>
            <OnboardingProvider>
              <AlertProvider>
                <NotificationBannerProvider>
                  <RootNavigator />
                  <AlertDialogHost />
                  <NoticeHost />
                </NotificationBannerProvider>
              </AlertProvider>
            </OnboardingProvider>
          </CompanyDataProvider>
        </CandidateDataProvider>
      </AuthProvider>
    </ErrorBoundary>
  );
}
