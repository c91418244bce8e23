/** The outlets of the country, by the exact names that their items carry. */
export const LOCAL_NEWS_SOURCES = [
  '7Deniz',
  'Haber Denizde',
  'Deniz Haber Ajansı',
  'Keldo Haber',
  'Denizcilik Dergisi',
  'MarineDeal News',
  'Deniz Ticaret Odası',
  'Kıyı Emniyeti',
] as const;

const LOCAL = new Set<string | undefined>(LOCAL_NEWS_SOURCES);
export const isLocalNews = ({ source }: { source?: string }) => LOCAL.has(source);
