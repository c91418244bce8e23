import { queryPlainly } from '@/services/backend/plainRequests';
import { getCachedOrFetch, peekCached } from '@/services/caches/timedCache';
import type { Banner } from './banner';

const KEY = '@keldo_cms_banners_cache';
const LIFETIME = 6 * 3_600_000;
const MOST = 10;

const bannersIn = (stored: unknown): Banner[] | null => (Array.isArray(stored) ? stored : null);

export const peekBanners = async () => bannersIn(await peekCached(KEY)) ?? [];

/** The newest ones, newest first; null when they are not known. */
export const loadBanners = async () =>
  bannersIn(
    await getCachedOrFetch(KEY, LIFETIME, () =>
      queryPlainly({ collection: 'cms_banners', conditions: [], orderBy: 'createdAt', limit: MOST }),
    ),
  );
