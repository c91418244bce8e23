import { deviceStore } from '@/services/deviceStore';
import { trackEvent } from '@/services/gamification/trackEvent';

/** Posts that this device's user has opened. Those that were only seen in a list are `viewedJobs`. */
const KEY = 'keldo_opened_jobs';
const MOST = 500;

/** The first opening of a post earns its reader points. */
export async function rewardOpening(uid: string, jobId: string) {
  const stored = deviceStore.readValue(KEY);
  const opened: unknown[] = Array.isArray(stored) ? stored : [];
  if (opened.includes(jobId)) return;
  const all = [...opened, jobId].slice(-MOST);
  deviceStore.writeValue(KEY, all);
  await trackEvent(uid, { type: 'job_view', metadata: { weeklyViews: all.length } });
}
