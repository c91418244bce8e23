const COOKIE_CHOICE_KEY = 'keldo_cookie_consent';

/** What the visitor answered to the cookie question; null while it is open. */
export function readCookieChoice(): boolean | null {
  try {
    const stored = localStorage.getItem(COOKIE_CHOICE_KEY);
    return stored === 'true' ? true : stored === 'false' ? false : null;
  } catch {
    return null;
  }
}
