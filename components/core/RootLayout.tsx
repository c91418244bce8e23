import { NoticeHost } from '@/components/ui/NoticeHost';
import { AlertDialogHost } from './AlertDialogHost';
import { AlertProvider } from './AlertProvider';
import { AuthProvider } from './AuthProvider';
import { CandidateDataProvider } from './CandidateDataProvider';
import { CompanyDataProvider } from './CompanyDataProvider';
import { ErrorBoundary } from './ErrorBoundary';
import { RootNavigator } from './RootNavigator';

export function RootLayout() {
  return (
    <ErrorBoundary>
      <AuthProvider>
        <CandidateDataProvider>
          <CompanyDataProvider>
            <AlertProvider>
              <RootNavigator />
              <AlertDialogHost />
              <NoticeHost />
            </AlertProvider>
          </CompanyDataProvider>
        </CandidateDataProvider>
      </AuthProvider>
    </ErrorBoundary>
  );
}
