import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { onDemand } from '@/components/ui/onDemand';
import { Redirect } from '@/router';
import { hasTabBar } from '@/services/company/companyTabs';
import { reloadPage } from '@/services/reloadPage';
import { CompanyComing } from './CompanyComing';
import { AreaFrame } from './navigation/AreaFrame';

/** Of no use on desktops. */
const CompanyTabBar = onDemand(() => import('./navigation/CompanyTabBar'));

/** The layout around every screen of the company's area, which opens with the company's approval. */
export function CompanyArea() {
  const user = useAuthUser();
  const { loading, authError } = useAuthData();
  const profile = useOwnProfile();
  if (loading) return <CompanyComing />;
  if (!user) return <Redirect href="/login" />;
  if (!profile) return authError === 'listener_error' ? <Unreachable /> : <CompanyComing />;
  if (profile.status !== 'Chosen') return <Redirect href="/verification" />;
  return <AreaFrame tabBar={hasTabBar(profile) ? (props) => <CompanyTabBar {...props} /> : undefined} />;
}

/** The account could not be read, so nobody knows yet what it may see. */
const Unreachable = () => (
  <main className="grid h-full place-items-center">
    <LoadFailed onRetry={reloadPage} />
  </main>
);
