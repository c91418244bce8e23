import { useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import type { StoreUpdate } from './StoreUpdateDialog';

const StoreUpdateDialog = onDemand(() => import('./StoreUpdateDialog'));
const ReloadDialog = onDemand(() => import('./ReloadDialog'));

/**
 * Offers a newer app from the store, or an interface that is already downloaded. Nothing opens either here: the
 * website is always current, and the desktop program asks in a window of its own.
 */
export function UpdateDialogs() {
  const [storeUpdate, setStoreUpdate] = useState<StoreUpdate | null>(null);
  const [isDownloaded, setDownloaded] = useState(false);
  if (storeUpdate) return <StoreUpdateDialog update={storeUpdate} onClose={() => setStoreUpdate(null)} />;
  return isDownloaded && <ReloadDialog onClose={() => setDownloaded(false)} />;
}
