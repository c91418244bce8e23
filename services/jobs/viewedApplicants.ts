import { serverNow } from '@/services/backend/serverTime';
import { deviceStore } from '@/services/deviceStore';
import { readTime } from '@/utils/dates/readTime';
import type { JobPost } from './jobPost';

/** Post id → when this device last opened its applicants, in whole seconds. */
export type ViewedTimes = Readonly<Record<string, number>>;

const keyOf = (companyUid: string) => `lastViewedAt_${companyUid}`;
const listeners = new Set<() => void>();
let known: { companyUid: string; times: ViewedTimes } | undefined;

function readTimes(companyUid: string): ViewedTimes {
  const stored = deviceStore.readValue(keyOf(companyUid));
  return typeof stored === 'object' && stored !== null ? (stored as ViewedTimes) : {};
}

/** Another tab has opened some. */
function hearOthers({ key }: StorageEvent) {
  if (!known || key !== keyOf(known.companyUid)) return;
  known = undefined;
  for (const listener of listeners) listener();
}

export const lastViewedAt$ = {
  subscribe(listener: () => void) {
    if (listeners.size === 0) {
      known = undefined; // nobody has listened meanwhile
      addEventListener('storage', hearOthers);
    }
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) removeEventListener('storage', hearOthers);
    };
  },
  /** The same object until something was opened. */
  of(companyUid: string): ViewedTimes {
    if (known?.companyUid !== companyUid) known = { companyUid, times: readTimes(companyUid) };
    return known.times;
  },
};

export function markJobApplicantsViewed(companyUid: string, post: JobPost) {
  // By a clock that is slow, the latest application would come after this look at it.
  const time = Math.max(Math.floor(serverNow() / 1000), lastApplicationOf(post));
  const times = { ...readTimes(companyUid), [post.id]: time };
  known = { companyUid, times };
  deviceStore.writeValue(keyOf(companyUid), times);
  for (const listener of listeners) listener();
}

/** In whole seconds; 0 when nobody has applied. */
export const lastApplicationOf = ({ lastApplicationAt }: JobPost) =>
  Math.floor((readTime(lastApplicationAt) ?? 0) / 1000);

/** All applications of a post count as new when one came since its applicants were last opened here. */
export const newApplicationsOf = (post: JobPost, viewed: ViewedTimes) =>
  lastApplicationOf(post) > (viewed[post.id] ?? 0) ? (post.applicationCount ?? 0) : 0;
