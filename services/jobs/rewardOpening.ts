import { deviceStore } from '@/services/deviceStore';
import { trackEvent } from '@/services/gamification/trackEvent';

/**
 * Posts that an account has opened on this device. Those that were only seen in a list are `viewedJobs`. They stay at a
 * sign-out, or the next visit would earn the same points again.
 */
const keyOf = (uid: string) => `keldo_opened_jobs_${uid}`;
const MOST = 500;

/** The first opening of a post earns its reader points. */
export async function rewardOpening(uid: string, jobId: string) {
  const stored = deviceStore.readValue(keyOf(uid));
  const opened: unknown[] = Array.isArray(stored) ? stored : [];
  if (opened.includes(jobId)) return;
  const all = [...opened, jobId].slice(-MOST);
  deviceStore.writeValue(keyOf(uid), all);
  await trackEvent(uid, { type: 'job_view', metadata: { weeklyViews: all.length } });
}
