import { deviceStore } from '@/services/deviceStore';

const COOKIE_CHOICE_KEY = 'keldo_cookie_consent';

/** What the visitor answered to the cookie question; null while it is open. */
export function readCookieChoice(): boolean | null {
  const stored = deviceStore.read(COOKIE_CHOICE_KEY);
  return stored === 'true' ? true : stored === 'false' ? false : null;
}

export const storeCookieChoice = (choice: boolean) => deviceStore.write(COOKIE_CHOICE_KEY, String(choice));

/** Whether anything is stored, be it a choice or not. */
export const isCookieQuestionAnswered = () => deviceStore.read(COOKIE_CHOICE_KEY) !== null;
