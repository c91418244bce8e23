import { useEffect, useState } from 'react';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { onNeededRelease } from '@/services/offline/followReleases';
import type { StoreUpdate } from './StoreUpdateDialog';

const StoreUpdateDialog = onDemand(() => import('./StoreUpdateDialog'));
const ReloadDialog = onDemand(() => import('./ReloadDialog'));

/**
 * Offers a newer app from the store, which nothing opens here, or a new release of the interface. Of that one people
 * hear only while they write: else the page takes it by itself.
 */
export function UpdateDialogs() {
  const [storeUpdate, setStoreUpdate] = useState<StoreUpdate | null>(null);
  const [isDownloaded, setDownloaded] = useState(false);
  useEffect(() => onNeededRelease(() => setDownloaded(true)), []);
  usePreload(ReloadDialog); // the new release takes its code away too
  if (storeUpdate) return <StoreUpdateDialog update={storeUpdate} onClose={() => setStoreUpdate(null)} />;
  return isDownloaded && <ReloadDialog onClose={() => setDownloaded(false)} />;
}
