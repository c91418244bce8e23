import { tx } from '@/i18n/tx';
import {
  BELGE_TURLERI,
  ilkBaytlar,
  LARGEST_MB,
  MEDIA_TYPES,
  turuBul,
} from '@/services/documents/belgeyiDogrula';
import type { PaperFile } from '@/services/documents/paperFile';

/** Looks at what a company chose to prove that it exists; `refusal` may be shown. Fails when it cannot be read. */
export async function readCompanyPaper(content: File): Promise<PaperFile | { refusal: string }> {
  const kind = turuBul(await ilkBaytlar(content));
  if (kind === 'html')
    return {
      refusal: tx(
        'Bu dosya bir belge değil, kaydedilmiş bir web sayfası. Belgeyi yeniden indirip tekrar seçin.',
      ),
    };
  if (!BELGE_TURLERI.includes(kind))
    return { refusal: tx('Bu dosya bozuk ya da PDF veya JPG değil. Lütfen başka bir dosya seçin.') };
  if (content.size > LARGEST_MB * 1024 * 1024)
    return { refusal: tx('Bu dosya çok büyük: en fazla {LARGEST_MB} MB olabilir.', { LARGEST_MB }) };
  return { content, name: content.name, type: MEDIA_TYPES[kind] ?? content.type };
}

/** Of the file's name; without one, of its media type. */
export const extensionOf = ({ name, type }: Pick<PaperFile, 'name' | 'type'>) =>
  /\.([a-z0-9]{1,5})$/i.exec(name)?.[1]?.toLowerCase() ?? /pdf|png/.exec(type)?.[0] ?? 'jpg';
