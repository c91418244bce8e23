/*
 * Asks whether to reload the page for a downloaded release and carries the reload out: sounds are
 * unloaded first, then comes a short pause, then the page is reloaded.
 */
import { useState } from 'react';
import { tx } from '@/i18n/tx';
import { unloadAllSounds } from '@/services/gamification/SoundManager';
import { reloadPage } from '@/services/reloadPage';
import { pause } from '@/utils/pause';
import { waitAtMost } from '@/utils/waitAtMost';
import { UpdateCard } from './UpdateCard';

/**
 * Milliseconds, as is SETTLING_TIME; this one limits the wait for the sounds, so that they cannot
 * hold up the reload for long.
 */
const SOUND_PATIENCE = 1200;
const SETTLING_TIME = 150;

export default function ReloadDialog({ onClose }: { onClose: () => void }) {
  const [isReloading, setReloading] = useState(false);
  const reload = async () => {
    // Stays true after success, so the button remains busy until the page goes.
    setReloading(true);
    try {
      await waitAtMost(unloadAllSounds(), SOUND_PATIENCE);
      await pause(SETTLING_TIME);
      reloadPage();
    } catch {
      // Reached when a step throws: the dialog closes instead of staying busy.
      setReloading(false);
      onClose();
    }
  };
  return (
    <UpdateCard
      title={tx('Güncelleme Hazır')}
      text={tx(
        'Yeni sürüm indirildi. Uygulamayı yenileyince yürürlüğe girecek.\n“Sonra” dersen bir dahaki açılışta kendiliğinden uygulanır.',
      )}
      action={tx(isReloading ? 'Yenileniyor…' : 'Şimdi Yenile')}
      onAction={reload}
      busy={isReloading}
      later={tx('Sonra')}
      onClose={onClose}
    />
  );
}
