import { createContext, useContext } from 'react';
import { LANDING_TEXTS, type LandingTextKey } from './landingTexts';

export type LandingLanguage = keyof typeof LANDING_TEXTS;

export const LanguageContext = createContext<LandingLanguage>('tr');

/** A text of the page in the language that its visitor has switched to. */
export function useText() {
  const texts = LANDING_TEXTS[useContext(LanguageContext)];
  return (key: LandingTextKey) => texts[key] || key;
}
