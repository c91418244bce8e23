import { useEffect, useState } from 'react';
import type { Banner } from '@/services/banners/banner';
import { loadBanners, peekBanners } from '@/services/banners/loadBanners';

/** Those of the last visit at once, then the present ones. */
export function useBanners() {
  const [banners, setBanners] = useState<readonly Banner[]>([]);
  useEffect(() => {
    let isOver = false;
    const show = (found: readonly Banner[] | null) => {
      if (found && !isOver) setBanners(found);
    };
    peekBanners().then(show).then(loadBanners).then(show);
    return () => {
      isOver = true;
    };
  }, []);
  return banners;
}
