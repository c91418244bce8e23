import type { ActionCodeSettings } from 'firebase-admin/auth';
import type { Language } from '../shared/language';
import { settings } from '../shared/settings';

type MakeLink = (settings?: ActionCodeSettings) => Promise<string>;

/** Served by the desktop program itself: nothing answers there on the phone on which the letter is read. */
const DESKTOP_PROGRAM = 'http://localhost:47832';

/** A one-time link, and behind it a page in the reader's language that leads on to the sign-in screen. */
export async function linkToSignIn(
  origin: string | undefined,
  make: MakeLink,
  language: Language = 'tr',
): Promise<string> {
  const web = origin === DESKTOP_PROGRAM ? settings.webAppAddress : origin;
  const page = `${web}/login${language === 'tr' ? '' : `?lang=${language}`}`;
  // The sign-in service may not know that page: then its own one ends the way.
  const link = new URL(web ? await make({ url: page }).catch(() => make()) : await make());
  link.searchParams.set('lang', language);
  return link.href;
}
