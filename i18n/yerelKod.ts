import { aktifDil } from './aktifDil';

function georgianLocale() {
  try {
    // Polish writes dates and numbers the way Georgian does.
    return Intl.DateTimeFormat.supportedLocalesOf('ka-GE').length > 0 ? 'ka-GE' : 'pl-PL';
  } catch {
    return 'pl-PL';
  }
}

const LOCALES = { tr: 'tr-TR', en: 'en-GB', ka: georgianLocale() };

/** The locale tag for dates, numbers and capitals. */
export const yerelKod = () => LOCALES[aktifDil()];
