import { deviceStore } from '@/services/deviceStore';
import type { JobPost } from './jobPost';

const LIST_KEY = 'keldo:jobs:cache';
const TIME_KEY = 'keldo:jobs:cache_ts';

export async function saveJobsToCache(jobs: readonly JobPost[]) {
  deviceStore.writeValue(LIST_KEY, jobs);
  deviceStore.write(TIME_KEY, String(Date.now()));
}

/** The last job list that this device has seen, its times as plain values. Rejects when it can't be read. */
export async function loadJobsFromCache() {
  const list = deviceStore.read(LIST_KEY);
  const time = Number.parseInt(deviceStore.read(TIME_KEY) ?? '', 10);
  const jobs: JobPost[] = list ? JSON.parse(list) : [];
  return { jobs, savedAt: Number.isNaN(time) ? null : time };
}

/** Always Turkish. */
export function formatCacheAge(savedAt: number, now = Date.now()) {
  const minutes = Math.floor((now - savedAt) / 60_000);
  const hours = Math.floor(minutes / 60);
  if (minutes < 1) return 'az önce';
  if (minutes < 60) return `${minutes} dk önce`;
  return hours < 24 ? `${hours} saat önce` : `${Math.floor(hours / 24)} gün önce`;
}
