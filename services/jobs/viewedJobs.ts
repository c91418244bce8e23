import { readCachedProfile } from '@/services/account/cachedProfile';
import { deviceStore } from '@/services/deviceStore';
import { quietly } from '@/utils/quietly';

/** Which posts this device's user has seen. In memory, with a copy in local storage and one in the account. */
const KEY = 'keldo_viewed_jobs';
const MOST = 500;
const FLUSH_DELAY = 15_000;

const accountCopy = () => import('./storeViewedJobs');

/** In the order of their first sight. */
let viewed = new Set<string>();
let pending: string[] = [];
/** The oldest had to go, so the account's list must be replaced instead of added to. */
let isCut = false;
let timer: ReturnType<typeof setTimeout> | undefined;

function add(jobIds: readonly string[]) {
  for (const id of jobIds) viewed.add(id);
  if (viewed.size > MOST) viewed = new Set([...viewed].slice(-MOST));
}

const stored = deviceStore.readValue(KEY);
if (Array.isArray(stored)) add(stored);
/** Seen on earlier visits: the last of them may not have got out of a page that was being closed. */
let leftOver = [...viewed];

export const hasViewedJob = (jobId: string) => viewed.has(jobId);

export function markJobViewed(jobId: string) {
  if (!jobId || viewed.has(jobId)) return;
  isCut ||= viewed.size === MOST;
  add([jobId]);
  // A page that is being closed fetches no more code. A guest has no account to write to.
  if (pending.length === 0 && readCachedProfile()) accountCopy().catch(quietly);
  pending.push(jobId);
  timer ??= setTimeout(flushViewedJobs, FLUSH_DELAY);
  document.addEventListener('visibilitychange', flushWhenHidden);
}

/** Takes over what the account has seen on other devices. */
export function syncCloudViewedJobs(jobIds: unknown) {
  if (!Array.isArray(jobIds)) return;
  add(jobIds);
  const known = new Set(jobIds);
  const unsent = leftOver.filter((id) => hasViewedJob(id) && !known.has(id));
  leftOver = [];
  if (unsent.length === 0) return;
  pending.push(...unsent);
  timer ??= setTimeout(flushViewedJobs, FLUSH_DELAY);
}

/** Writes what was seen since the last time; failures are not made up for. */
export function flushViewedJobs() {
  clearTimeout(timer);
  timer = undefined;
  if (pending.length === 0) return;
  const all = [...viewed];
  const seen = isCut ? { all } : { added: pending };
  pending = [];
  isCut = false;
  deviceStore.writeValue(KEY, all);
  accountCopy()
    .then(({ storeViewedJobs }) => storeViewedJobs(seen))
    .catch(quietly);
}

const flushWhenHidden = () => {
  if (document.visibilityState === 'hidden') flushViewedJobs();
};
