import type { SessionState } from '@/services/account/AccountSession';

/** Pages that ask nothing of the sign-in service; a visitor who sees only these never loads it. */
const QUIET_PATHS = [
  '/landing',
  '/gizlilik',
  '/kullanim-sartlari',
  '/iletisim',
  '/hakkimizda',
  '/blog',
  '/yardim',
  '/denizciler',
  '/firmalar',
  '/ai-eslestirme',
  '/sertifika-yonetimi',
  '/kvkk',
  '/cerez-politikasi',
];

export const isQuietPath = (path: string) =>
  QUIET_PATHS.some((quiet) => path === quiet || path.startsWith(`${quiet}/`));

export function isSessionLoading(state: SessionState, path: string) {
  const { user, userData, authError, isCacheRead, isUserKnown } = state;
  if (isQuietPath(path)) return false;
  return !(isCacheRead && isUserKnown && (!user || userData || authError));
}
