import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { cleanText as clean } from '@/utils/text/cleanText';

/** What the state registry calls a certificate or training, in the page's language: by our own translation, else by the international name that the registry adds. */
export function recordName({ name, internationalName }: { name?: string; internationalName?: string }) {
  const stored = clean(name);
  const told = tx(stored);
  const isForeign = aktifDil() !== 'tr' && told === stored;
  return (isForeign && clean(internationalName)) || told || clean(internationalName);
}
