import { showNotice } from '@/components/ui/notices';
import { tx } from '@/i18n/tx';
import type { share } from '@/services/share';

export const tellOfRefusedCopy = () =>
  showNotice(tx('Kopyalanamadı: Tarayıcı panoya izin vermiyor.'), { tone: 'warn' });

/** The system's own window speaks for itself; nobody sees what has happened to the clipboard. */
export function tellOfSharing(outcome: Awaited<ReturnType<typeof share>>, copied: string) {
  if (outcome === 'copied') showNotice(copied);
  if (outcome === 'refused') tellOfRefusedCopy();
}
