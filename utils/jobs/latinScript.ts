import { tx, txk } from '@/i18n/tx';
import { type CheckedPost, type PostWarning, textIn } from './checkedPost';

const LABELS = {
  title: txk('İlan Başlığı'),
  description: txk('Açıklama'),
  requirements: txk('Gereksinimler'),
  location: txk('Lokasyon'),
  vesselName: txk('Gemi Adı'),
} satisfies Record<keyof CheckedPost, string>;
export const LATIN_ALANLARI = Object.keys(LABELS) as (keyof CheckedPost)[];

/** Greek, Cyrillic, Armenian, Hebrew, Arabic, Georgian. */
const FOREIGN =
  /[\u0370-\u052f\u0531-\u058f\u05d0-\u05f4\u0620-\u06ff\u10a0-\u10ff\u1c80-\u1cbf\u2d00-\u2d2f]/;

export const latinDisiAlanlar = (post: CheckedPost) =>
  LATIN_ALANLARI.filter((field) => FOREIGN.test(textIn(post[field])));

export const latinDisiAlanAdlari = (posts: readonly CheckedPost[]): string[] =>
  [...new Set(posts.flatMap(latinDisiAlanlar))].map((field) => tx(LABELS[field]));

/** Most seafarers could not read the post; its company may publish it all the same. */
export function latinUyarisi(posts: readonly CheckedPost[]): PostWarning | null {
  const names = latinDisiAlanAdlari(posts);
  if (!names.length) return null;
  return {
    title: tx('İlan Latin alfabesiyle yazılmamış'),
    message: tx(
      'Şu alanlarda Latin alfabesi dışında harf var: {alanlar}.\n\nİlanı okuyan denizcilerin çoğu bu harfleri okuyamaz. İngilizce veya Türkçe yazmanızı öneririz.',
      { alanlar: names.join(', ') },
    ),
  };
}
