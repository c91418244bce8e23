import { createContext, type MouseEvent, useContext } from 'react';
import { LANDING_TEXTS, type LandingTextKey } from './landingTexts';

export type LandingLanguage = keyof typeof LANDING_TEXTS;

/** What the visitor has switched to; nothing until then. */
export const ChosenLanguageContext = createContext<LandingLanguage | undefined>(undefined);
export const useLandingLanguage = (): LandingLanguage => useContext(ChosenLanguageContext) ?? 'tr';

/** A text of the page in the language that its visitor has switched to. */
export function useText() {
  const texts = LANDING_TEXTS[useLandingLanguage()];
  return (key: LandingTextKey) => texts[key] || key;
}

const loadAnew = (event: MouseEvent<HTMLElement>) => {
  if (event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return; // the browser opens it elsewhere
  event.preventDefault();
  location.assign((event.currentTarget as HTMLAnchorElement).href);
};

/** A link into the product, in the language that the visitor has switched to: a page settles its own while it loads. */
export function useWayIn() {
  const chosen = useContext(ChosenLanguageContext);
  return (path: string) => (chosen ? { href: `${path}?lang=${chosen}`, onClick: loadAnew } : { href: path });
}
