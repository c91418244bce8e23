const FIRST_SECONDS = 1500;

/**
 * For what the backend is only told: its client does one thing after the other, and first shall come what somebody who
 * has just opened the page wants to see. Returns what cancels it.
 */
export function afterFirstData(tell: () => void) {
  const timer = setTimeout(tell, FIRST_SECONDS);
  return () => clearTimeout(timer);
}
