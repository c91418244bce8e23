import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { Redirect } from '@/router';
import { AreaFrame } from './navigation/AreaFrame';

/** The layout around every screen of the company's area. */
export function CompanyArea() {
  const user = useAuthUser();
  const { loading } = useAuthData();
  if (loading) return null;
  return user ? <AreaFrame /> : <Redirect href="/login" />;
}
