/*
 * Turns the data of a store update into an UpdateCard, with a standard text where no message was
 * given.
 */
import { openExternal } from '@/services/openExternal';
import { addresses } from '@/services/settings';
import { UpdateCard } from './UpdateCard';

export type StoreUpdate = {
  latestVersion?: string;
  updateMessage?: string;
  storeUrl?: string;
  /** It cannot be put off. */
  isForced: boolean;
};

export default function StoreUpdateDialog({ update, onClose }: { update: StoreUpdate; onClose: () => void }) {
  // The version appears only in the standard text, so a non-empty updateMessage replaces it too.
  const { latestVersion = '1.3.1', updateMessage, storeUrl, isForced } = update;
  // The given store address is tried first; a falsy result leads on to the configured one. A
  // forced update passes no `later`, which takes away the card's way out.
  return (
    <UpdateCard
      title="Yeni Sürüm Mevcut! 🚀"
      text={
        updateMessage ||
        `Keldo'nun yeni bir sürümü (${latestVersion}) Google Play Store'da hazır. En iyi deneyim ve yeni özellikler için lütfen uygulamanızı güncelleyin.`
      }
      action="Google Play'den Güncelle"
      onAction={() => openExternal(storeUrl) || openExternal(addresses.appStore)}
      later={isForced ? undefined : 'Daha Sonra'}
      onClose={onClose}
    />
  );
}
