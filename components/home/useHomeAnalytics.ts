/*
 * Reports the home to analytics in two independent effects: role, position and screen view once
 * user and role are both there, and the completion percentage at each new value above zero.
 */
import { useEffect } from 'react';
import type { Profile, SessionUser } from '@/services/account/accountDocument';
import { setUserRole, trackProfileCompletion, trackScreenView } from '@/services/backend/analyticsEvents';
import { isCompanyRole } from '@/utils/isCompanyRole';

export function useHomeAnalytics(user: SessionUser | null, account: Profile | null, percent: number) {
  const { role, position } = account ?? {};
  const isSignedIn = user !== null && role !== undefined;
  useEffect(() => {
    if (!isSignedIn) return;
    setUserRole(isCompanyRole(role) ? 'company' : 'seafarer', position);
    // Sent again when role or position changes, since both are dependencies of this effect.
    trackScreenView('dashboard');
  }, [isSignedIn, role, position]);
  useEffect(() => {
    if (percent > 0) trackProfileCompletion(percent);
  }, [percent]);
}
