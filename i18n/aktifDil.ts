import { languageFileContent, readLanguageFile } from './languageFile';

export const DILLER = [
  { kod: 'tr', ad: 'Türkçe', kisa: 'TR' },
  { kod: 'en', ad: 'English', kisa: 'EN' },
  { kod: 'ka', ad: 'ქართული', kisa: 'KA' },
] as const;

export type Dil = (typeof DILLER)[number]['kod'];

/** Local storage key of the chosen language; the value is the bare code. */
export const DEPO_ANAHTARI = 'keldo_dil';

export const dilGecerli = (value: unknown): value is Dil => DILLER.some(({ kod }) => kod === value);

function storageWorks(): boolean {
  try {
    localStorage.getItem(DEPO_ANAHTARI);
    return true;
  } catch {
    return false;
  }
}

export function kayitliDiliOku(): Dil | null {
  const stored = storageWorks() ? localStorage.getItem(DEPO_ANAHTARI) : languageFileContent();
  return dilGecerli(stored) ? stored : null;
}

export function cihazDili(): string {
  try {
    const tag =
      navigator.languages?.[0] || navigator.language || Intl.DateTimeFormat().resolvedOptions().locale;
    return tag.toLowerCase();
  } catch {
    return '';
  }
}

function addressChoice(): Dil | null {
  const address = new URLSearchParams(location.search);
  const code = (address.get('lang') || address.get('dil') || '').toLowerCase();
  return dilGecerli(code) ? code : null;
}

function chooseLanguage(): Dil {
  const asked = addressChoice();
  if (asked) {
    try {
      localStorage.setItem(DEPO_ANAHTARI, asked);
    } catch {
      // The address alone decides then.
    }
    return asked;
  }
  // English is offered, never assumed: most devices of Turkish seafarers are set to English.
  return kayitliDiliOku() ?? (cihazDili().startsWith('ka') ? 'ka' : 'tr');
}

function applyToPage(language: Dil) {
  document.documentElement.lang = language;
  if (language !== 'ka') return;
  // Georgian has no capitals in running text; browsers would replace the letters by a headline script.
  const style = document.createElement('style');
  style.textContent = '* { text-transform: none !important; letter-spacing: normal !important; }';
  document.head.append(style);
}

const inBrowser = typeof document !== 'undefined';
let active: Dil = inBrowser ? chooseLanguage() : 'tr';
if (inBrowser) applyToPage(active);

/** The language of this page. It changes only by loading the page again. */
export const aktifDil = (): Dil => active;

/** Files can't be read while modules load, so without local storage the choice is settled here. */
export async function settleLanguage(): Promise<void> {
  if (!inBrowser || storageWorks() || addressChoice()) return;
  await readLanguageFile();
  const chosen = chooseLanguage();
  if (chosen === active) return;
  active = chosen;
  applyToPage(active);
}
