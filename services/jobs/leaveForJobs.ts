import { addresses } from '@/services/settings';

const OWN_MACHINE = /localhost|127\.0\.0\.1/;

/**
 * From a post that is gone to the list, with a new page: a shared link may have opened on another site of ours.
 * Without a connection no page would come, so the present one goes on with `replace`.
 */
export function leaveForJobs(replace: (path: string) => void) {
  if (!navigator.onLine) replace('/jobs');
  else location.replace(OWN_MACHINE.test(location.hostname) ? '/jobs' : `${addresses.webApp}/jobs`);
}
