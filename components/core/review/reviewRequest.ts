import { deviceStore } from '@/services/deviceStore';

const DISMISSED_KEY = 'keldo_review_prompt_dismissed_at';
const COMPLETED_KEY = 'keldo_review_completed';
const DAY = 24 * 60 * 60 * 1000;
const QUIET_DAYS = 7;

/** Whether this browser may ask for a review; one that remembers no answer is not asked. */
export function mayAskForReview(now = Date.now()) {
  if (!deviceStore.isLasting() || deviceStore.read(COMPLETED_KEY) === 'true') return false;
  const dismissedAt = Date.parse(deviceStore.read(DISMISSED_KEY) ?? '');
  return Number.isNaN(dismissedAt) || Math.floor((now - dismissedAt) / DAY) >= QUIET_DAYS;
}

export const rememberDismissal = () => deviceStore.write(DISMISSED_KEY, new Date().toISOString());
export const rememberReview = () => deviceStore.write(COMPLETED_KEY, 'true');
