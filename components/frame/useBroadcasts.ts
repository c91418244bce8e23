import { useEffect, useEffectEvent, useRef } from 'react';
import { useAlert, useIsAlertOpen } from '@/components/core/alerts/AlertProvider';
import { useAuthData } from '@/components/core/useAuth';
import { useConnected } from '@/services/backend/connection';
import { listSource, useLive } from '@/services/backend/useLive';
import { setBroadcastAwaited } from '@/services/broadcasts/awaitedBroadcast';
import { type Broadcast, isMeantFor } from '@/services/broadcasts/broadcast';
import { markSeen, wasSeen } from '@/services/broadcasts/seenBroadcast';

const newestSource = listSource<Broadcast>(
  async () => (await import('@/services/broadcasts/watchNewestBroadcast')).watchNewestBroadcast,
);

/** Shows the newest announcement of Keldo's staff, once, to the accounts that it is meant for. */
export function useBroadcasts() {
  const { userData } = useAuthData();
  const { showAlert } = useAlert();
  const { items, status } = useLive(newestSource, userData?.uid ?? null);
  const [newest] = items;
  const isAwaited = useConnected() && status === 'loading';

  const isAlertOpen = useIsAlertOpen();
  const shown = useRef<Broadcast>(undefined);

  const show = useEffectEvent(async (broadcast: Broadcast) => {
    if (!userData || broadcast === shown.current || wasSeen(broadcast) || !isMeantFor(broadcast, userData))
      return;
    shown.current = broadcast;
    const answer = await showAlert({
      title: broadcast.title ?? '',
      message: broadcast.message ?? '',
      type: 'info',
      confirmText: 'Tamam',
    });
    // Another alert may have taken its place before anybody read it: then it comes again after that one.
    if (answer === undefined) shown.current = undefined;
    else markSeen(broadcast);
  });
  // What somebody is being told must not be replaced by it.
  useEffect(() => {
    if (newest && !isAlertOpen) void show(newest);
  }, [newest, isAlertOpen]);
  useEffect(() => {
    setBroadcastAwaited(isAwaited);
    return () => setBroadcastAwaited(false);
  }, [isAwaited]);
}
