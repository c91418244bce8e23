const MOST = 3;

// A day of the clock at Greenwich, wherever the device is.
const today = () => `contact_limit_${new Date().toISOString().slice(0, 10)}`;
const sentToday = () => Number(localStorage.getItem(today())) || 0;

/** Whether this device has sent all it may today. Without local storage nobody counts. */
export function isLimitReached(): boolean {
  try {
    return sentToday() >= MOST;
  } catch {
    return false;
  }
}

export function countSentMessage(): void {
  try {
    localStorage.setItem(today(), String(sentToday() + 1));
  } catch {
    // The message has arrived; the count is not worth an error.
  }
}
