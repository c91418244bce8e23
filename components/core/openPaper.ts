import { showNotice } from '@/components/ui/notices';
import { tx } from '@/i18n/tx';
import { openExternal, openExternalLate } from '@/services/openExternal';

/** The server lets a browser only save what it could not draw. */
const IS_TO_BE_SAVED = /[?&]response-content-disposition=attachment/;

/** Opens a stored document by the link that the server has just made. Browsers may want a press of its own for it. */
export function openPaper(link: string) {
  const offer = (reason: string, tone: 'warn' | 'blue', label: string) =>
    showNotice(reason, { tone, action: { label, onPress: () => openExternal(link) } });
  if (IS_TO_BE_SAVED.test(link)) offer(tx('Bu görsel gösterilemeyecek kadar büyük.'), 'warn', tx('İndir'));
  else if (!openExternalLate(link))
    offer(tx('Tarayıcınız belgeyi kendiliğinden açtırmadı.'), 'blue', tx('Belgeyi Aç'));
}
