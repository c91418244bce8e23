import type { Profile } from '@/services/account/accountDocument';
import { afterFirstData } from '@/utils/afterFirstData';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';

const prepared = new Set<string>();

/** What follows a sign-in, and every later change of the account. Nobody waits for it. */
export function takeUpAccount(account: Profile) {
  const { uid, role, viewedJobs } = account;
  afterFirstData(() =>
    import('@/services/account/renewSignIn').then((signIn) => signIn.renewSignIn(account)).catch(quietly),
  );
  if (Array.isArray(viewedJobs))
    import('@/services/jobs/viewedJobs').then((jobs) => jobs.syncCloudViewedJobs(viewedJobs)).catch(quietly);
  if (isCompanyRole(role) || prepared.has(uid)) return;
  prepared.add(uid);
  afterFirstData(() =>
    import('@/services/gamification/initializeGamification')
      .then((gamification) => gamification.initializeGamification(uid))
      .catch(quietly),
  );
}
