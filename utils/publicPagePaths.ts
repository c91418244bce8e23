/** Public pages: nothing redirects there, no screen view is recorded and no signed-in service runs. */
export const PUBLIC_PAGE_PATHS = [
  '/landing',
  '/gizlilik',
  '/kullanim-sartlari',
  '/iletisim',
  '/hakkimizda',
  '/blog',
  '/blog-detail',
  '/yardim',
  '/denizciler',
  '/firmalar',
  '/jobs',
  '/ai-eslestirme',
  '/sertifika-yonetimi',
  '/kvkk',
  '/cerez-politikasi',
  '/basin-kiti',
  '/ai-seffaflik',
] as const;

/** "/landing" is public alone; every other path of the list with whatever begins like it. */
export const isPublicPage = (path: string) =>
  PUBLIC_PAGE_PATHS.some((page) => (page === '/landing' ? path === page : path.startsWith(page)));
