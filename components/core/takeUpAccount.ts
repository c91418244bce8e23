import type { Profile } from '@/services/account/accountDocument';
import { afterFirstData } from '@/utils/afterFirstData';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';

const prepared = new Set<string>();

async function renewSignIn(account: Profile) {
  const signIn = await import('@/services/account/renewSignIn');
  await signIn.renewSignIn(account);
  // New staff may have written to somebody before their sign-in said for which company.
  const queue = await import('@/services/messaging/sendWhatWaits');
  await queue.sendWhatWaits();
}

/** What follows a sign-in, and every later change of the account. Nobody waits for it. */
export function takeUpAccount(account: Profile) {
  const { uid, role, viewedJobs } = account;
  afterFirstData(() => renewSignIn(account).catch(quietly));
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
