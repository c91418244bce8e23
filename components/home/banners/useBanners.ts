/*
 * Publishes up to two lists of banners in turn, the second replacing the first. A null publishes
 * nothing and lets the chain go on, while an error in either step ends it through `fail`.
 */
import { type LiveSource, useLive } from '@/services/backend/useLive';
import type { Banner } from '@/services/banners/banner';
import { loadBanners, peekBanners } from '@/services/banners/loadBanners';

const bannersSource: LiveSource<{ banners: readonly Banner[] }> = {
  start: () => ({ banners: [] }),
  load: async () => (_owner, publish, fail) => {
    const show = (banners: readonly Banner[] | null) => banners && publish({ banners }, 'ready');
    peekBanners().then(show).then(loadBanners).then(show).catch(fail);
    return () => {};
  },
};

/** Those of the last visit at once, then the present ones. */
export const useBanners = () => useLive(bannersSource, 'everybody').banners;
