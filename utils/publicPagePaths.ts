type PublicPage = {
  /** Asks nothing of the sign-in service: a visitor who sees only such pages never loads it. */
  quiet: boolean;
  /** Its markup is written at build time, for first visits and search engines. */
  written: boolean;
};

/** Open to everybody: nothing redirects from there, no screen view is recorded and no signed-in service runs. */
const PUBLIC_PAGES = {
  '/landing': { quiet: true, written: true },
  '/gizlilik': { quiet: true, written: true },
  '/kullanim-sartlari': { quiet: true, written: true },
  '/iletisim': { quiet: true, written: true },
  '/hakkimizda': { quiet: true, written: true },
  '/blog': { quiet: true, written: true },
  '/blog-detail': { quiet: false, written: false },
  '/yardim': { quiet: true, written: true },
  '/denizciler': { quiet: true, written: true },
  '/firmalar': { quiet: true, written: true },
  '/jobs': { quiet: false, written: true },
  '/ai-eslestirme': { quiet: true, written: true },
  '/sertifika-yonetimi': { quiet: true, written: true },
  '/kvkk': { quiet: true, written: true },
  '/cerez-politikasi': { quiet: true, written: true },
  '/basin-kiti': { quiet: false, written: true },
  '/ai-seffaflik': { quiet: false, written: true },
} as const satisfies Record<string, PublicPage>;
type Path = keyof typeof PUBLIC_PAGES;

export const PUBLIC_PAGE_PATHS = Object.keys(PUBLIC_PAGES) as Path[];
const QUIET_PATHS = PUBLIC_PAGE_PATHS.filter((path) => PUBLIC_PAGES[path].quiet);
export const WRITTEN_PAGE_PATHS = PUBLIC_PAGE_PATHS.filter((path) => PUBLIC_PAGES[path].written);

/** "/landing" is public alone; every other path of the list with whatever begins like it. */
export const isPublicPage = (path: string) =>
  PUBLIC_PAGE_PATHS.some((page) => (page === '/landing' ? path === page : path.startsWith(page)));

export const isQuietPath = (path: string) =>
  QUIET_PATHS.some((quiet) => path === quiet || path.startsWith(`${quiet}/`));
