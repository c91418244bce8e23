import { AuthProvider } from '@/components/core/AuthProvider';
import { AlertDialogHost } from '@/components/core/alerts/AlertDialogHost';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { CandidateDataProvider } from '@/components/core/CandidateDataProvider';
import { CompanyDataProvider } from '@/components/core/CompanyDataProvider';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { NotificationBannerProvider } from '@/components/core/notifications/NotificationBannerProvider';
import { OnboardingProvider } from '@/components/core/pageTours/OnboardingProvider';
import { NoticeHost } from '@/components/ui/NoticeHost';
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
