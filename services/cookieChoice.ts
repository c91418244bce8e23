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

/** Throws where the browser refuses to store anything: the question then stays open. */
export const storeCookieChoice = (choice: boolean) => localStorage.setItem(COOKIE_CHOICE_KEY, String(choice));

/** Whether anything is stored, be it a choice or not. Throws where the browser refuses to tell. */
export const isCookieQuestionAnswered = () => localStorage.getItem(COOKIE_CHOICE_KEY) !== null;
