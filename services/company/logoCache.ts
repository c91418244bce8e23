import { StoredMap } from '@/services/caches/StoredMap';

/** A null address says that the company has no logo. */
type LogoEntry = { url: string | null; ts: number };

const WEEK = 7 * 86_400_000;
const logos = new StoredMap(
  '@keldo_logo_cache_2',
  (value): value is LogoEntry =>
    typeof value === 'object' &&
    value !== null &&
    'url' in value &&
    (value.url === null || typeof value.url === 'string') &&
    'ts' in value &&
    typeof value.ts === 'number',
);

export const initLogoCache = async () => logos.load();
export const clearLogoCache = async () => logos.clear();

/** The address, null for a company without a logo, undefined for one that was never asked about. */
export const getCachedLogo = (companyId: string) => logos.get(companyId)?.url;
export const hasCachedLogo = (companyId: string) => logos.has(companyId);

export function isLogoFresh(companyId: string, maxAge = WEEK): boolean {
  const entry = logos.get(companyId);
  return entry !== undefined && Date.now() - entry.ts < maxAge;
}

/** Null only after the backend has answered: a failed read says nothing about the logo. */
export const setCachedLogo = (companyId: string, url: string | null | undefined) =>
  logos.set(companyId, { url: url || null, ts: Date.now() });
