import { toMillis } from '@/utils/applications/applicationStatus';
import type { Application } from './application';

/** In whole seconds. One that the server has not dated yet is the newest; what is no time at all comes last. */
function secondsOf({ appliedAt, createdAt }: Application): number {
  const time = appliedAt ?? createdAt;
  return time ? Math.floor((toMillis(time) ?? 0) / 1000) : Number.MAX_SAFE_INTEGER;
}

/** Newest first, and of somebody who applied more than once only the newest. */
export function inListOrder(applications: readonly Application[]): Application[] {
  const seen = new Set<string>();
  return [...applications]
    .sort((a, b) => secondsOf(b) - secondsOf(a))
    .filter(({ candidateUid }) => {
      if (!candidateUid) return true;
      const isNewest = !seen.has(candidateUid);
      seen.add(candidateUid);
      return isNewest;
    });
}
