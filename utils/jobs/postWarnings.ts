/*
 * Turns the findings of the post checks into a title and a message, or null when there is nothing
 * to say. Both warnings take several posts at once: contact details are listed one by one, foreign
 * letters only by the names of the fields that hold them. Texts go through `tx` when a warning is
 * built, not when the module loads.
 */
import { aktifDil } from '@/i18n/aktifDil';
import { tx, txk } from '@/i18n/tx';
import { type CheckedPost, textIn } from './checkedPost';
import { ilanIletisimBilgisiBul } from './contactDetails';
import { latinDisiAlanlar } from './latinScript';

/** What the checks of a post say to its company: for a dialog. */
export type PostWarning = { title: string; message: string };

const IN_ENGLISH =
  "Email addresses and phone numbers can't be included in listings — applications are received through Keldo.";

/** Publishing stops at this one. */
export function iletisimUyarisi(posts: readonly CheckedPost[]): PostWarning | null {
  // With a single post the findings stand bare; with several, each line starts with its post's
  // title.
  const found = posts.flatMap((post) =>
    ilanIletisimBilgisiBul(post).map((item) =>
      posts.length > 1 ? `${tx(textIn(post.title))}: ${item}` : item,
    ),
  );
  if (!found.length) return null;
  const body = tx(
    'Başvurular Keldo üzerinden alınır; ilan metnine e-posta veya telefon yazılamaz. Lütfen şunları kaldırın:\n\n{liste}\n\n',
    { liste: found.join('\n') },
  );
  // Outside English the English sentence follows the blank line that ends the body; in English
  // that blank line is trimmed away.
  return {
    title: tx('İlan metninde iletişim bilgisi var'),
    message: aktifDil() === 'en' ? body.trim() : body + IN_ENGLISH,
  };
}

/**
 * Through `satisfies`, a field added to `CheckedPost` is a type error until it has a label here.
 */
const LABELS = {
  title: txk('İlan Başlığı'),
  description: txk('Açıklama'),
  requirements: txk('Gereksinimler'),
  location: txk('Lokasyon'),
  vesselName: txk('Gemi Adı'),
} satisfies Record<keyof CheckedPost, string>;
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
