import { forgottenDocuments } from '@/services/backend/forgottenDocuments';
import { deviceStore } from '@/services/deviceStore';
import { quietly } from '@/utils/quietly';
import { waitAtMost } from '@/utils/waitAtMost';
import { readCachedProfile } from './cachedProfile';

const PATIENCE = 1_000;

/**
 * Beginnings of the keys under which the device keeps what somebody has seen or done here, so that it shows at once
 * the next time. Unsent messages, running exams and the like are not among them: they exist nowhere else.
 */
const KEYS = [
  '@keldo_user_data_cache',
  'keldo:home:',
  '@keldo_chat_cache_v1_',
  '@keldo_chat_details_',
  '@keldo_cached_chats_',
  '@keldo_cached_company_chats_',
  '@keldo_cached_exams_v6_',
  '@keldo_market_snapshot_',
  '@keldo_last_visited_jobs_at',
  '@keldo_read_news_v1',
  '@keldo_opened_news_v1',
  'keldo:jobs:opening',
  'keldo_viewed_jobs',
];
const isOfAccount = (key: string) => KEYS.some((beginning) => key.startsWith(beginning));

/**
 * Leaves nothing of an account on the device for the next person; what the running page holds goes when it loads anew.
 * Writes that still wait for a line exist nowhere else: then the documents stay until the next sign-out. Never fails.
 */
export async function forgetAccount(uid: string, hasWaitingWrites = false) {
  const last = readCachedProfile();
  deviceStore.close(isOfAccount);
  // Another page was first. The documents may be the next person's already.
  if (!last || (last.uid ?? uid) !== uid) return;
  for (const key of deviceStore.keysOf('').filter(isOfAccount)) deviceStore.remove(key);
  if (!hasWaitingWrites) {
    forgottenDocuments.mark();
    // A talk with the staff assistant stands here until it is stored, and its answers name applicants.
    for (const key of deviceStore.keysOf(`@keldo_company_chat_${uid}:`)) deviceStore.remove(key);
  }
  await waitAtMost(silence().catch(quietly), PATIENCE);
}

/** Takes back what the browser still announces to whoever has left, and lets no more be pushed to it. */
async function silence() {
  const worker = await navigator.serviceWorker?.getRegistration();
  for (const notification of (await worker?.getNotifications?.()) ?? []) notification.close();
  await (await worker?.pushManager?.getSubscription())?.unsubscribe();
}
