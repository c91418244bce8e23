import { showNotice } from '@/components/ui/notices';
import { tx } from '@/i18n/tx';
import { openExternal, openExternalLate } from '@/services/openExternal';

/** Opens a stored document by the link that the server has just made. Browsers may want a press of its own for it. */
export function openPaper(link: string) {
  if (/[?&]response-content-disposition=attachment/.test(link))
    showNotice(tx('Bu görsel gösterilemeyecek kadar büyük, dosya olarak iniyor.'), { tone: 'warn' });
  if (openExternalLate(link)) return;
  showNotice(tx('Tarayıcınız belgeyi kendiliğinden açtırmadı.'), {
    tone: 'blue',
    action: { label: tx('Belgeyi Aç'), onPress: () => openExternal(link) },
  });
}
