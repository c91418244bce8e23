/** The categories of an item, as they are stored, behind the one that stands for all and never is. */
export const NEWS_CATEGORIES = [
  'Hepsi',
  'Kaza',
  'Mevzuat',
  'İş Piyasası',
  'Teknoloji',
  'Çevre',
  'Genel',
] as const;
export type NewsCategory = (typeof NEWS_CATEGORIES)[number];
