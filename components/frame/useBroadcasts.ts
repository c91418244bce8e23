import { useEffect, useEffectEvent } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useAuthData } from '@/components/core/useAuth';
import { type Broadcast, isMeantFor } from '@/services/broadcasts/broadcast';
import { markSeen, wasSeen } from '@/services/broadcasts/seenBroadcast';
import { type LiveSource, useLive } from '@/services/liveData/useLive';

const newestSource: LiveSource<{ newest: Broadcast | null }> = {
  start: () => ({ newest: null }),
  load: async () => (await import('@/services/broadcasts/watchNewestBroadcast')).watchNewestBroadcast,
};

/** Shows the newest announcement of Keldo's staff, once, to the accounts that it is meant for. */
export function useBroadcasts() {
  const { userData } = useAuthData();
  const { showAlert } = useAlert();
  const { newest } = useLive(newestSource, userData?.uid ?? null);

  const show = useEffectEvent(async (broadcast: Broadcast) => {
    if (!userData || wasSeen(broadcast) || !isMeantFor(broadcast, userData)) return;
    const answer = await showAlert({
      title: broadcast.title ?? '',
      message: broadcast.message ?? '',
      type: 'info',
      confirmText: 'Tamam',
    });
    // Another alert may have taken its place before anybody read it.
    if (answer !== undefined) markSeen(broadcast);
  });
  useEffect(() => {
    if (newest) void show(newest);
  }, [newest]);
}
