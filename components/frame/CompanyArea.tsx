import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { onDemand } from '@/components/ui/onDemand';
import { Redirect } from '@/router';
import { AreaFrame } from './navigation/AreaFrame';

/** Of no use on desktops. */
const CompanyTabBar = onDemand(() => import('./navigation/CompanyTabBar'));

/** The layout around every screen of the company's area, which opens with the company's approval. */
export function CompanyArea() {
  const user = useAuthUser();
  const { loading } = useAuthData();
  const profile = useOwnProfile();
  if (loading) return null;
  if (!user) return <Redirect href="/login" />;
  if (!profile) return null;
  if (profile.status !== 'Chosen') return <Redirect href="/verification" />;
  return <AreaFrame tabBar={(props) => <CompanyTabBar {...props} />} />;
}
