const DISMISSED_KEY = 'keldo_review_prompt_dismissed_at';
const COMPLETED_KEY = 'keldo_review_completed';
const DAY = 24 * 60 * 60 * 1000;
const QUIET_DAYS = 7;

/** Whether this browser may ask for a review; one that refuses to tell is not asked. */
export function mayAskForReview(now = Date.now()) {
  try {
    if (localStorage.getItem(COMPLETED_KEY) === 'true') return false;
    const dismissedAt = Date.parse(localStorage.getItem(DISMISSED_KEY) ?? '');
    return Number.isNaN(dismissedAt) || Math.floor((now - dismissedAt) / DAY) >= QUIET_DAYS;
  } catch {
    return false;
  }
}

export const rememberDismissal = () => store(DISMISSED_KEY, new Date().toISOString());
export const rememberReview = () => store(COMPLETED_KEY, 'true');

function store(key: string, value: string) {
  try {
    localStorage.setItem(key, value);
  } catch {
    // asked again later
  }
}
