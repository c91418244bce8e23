import { useEffect, useState } from 'react';
import { readCookieChoice, storeCookieChoice } from '@/services/cookieChoice';

const UNREAD = { consent: null as boolean | null, hydrated: false };

/** The visitor's answer to the cookie question, and the only place that takes one. */
export function useCookieConsent(onConsentChange?: (choice: boolean) => void) {
  const [answer, setAnswer] = useState(UNREAD);
  useEffect(() => setAnswer({ consent: readCookieChoice(), hydrated: true }), []);

  const choose = (consent: boolean) => {
    storeCookieChoice(consent);
    setAnswer({ consent, hydrated: true });
    onConsentChange?.(consent);
  };
  return { ...answer, accept: () => choose(true), decline: () => choose(false) };
}
