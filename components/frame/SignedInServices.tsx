/*
 * Starts push notifications, broadcasts and presence for one uid. Presence is imported lazily
 * through afterFirstData and set up anew when the uid changes.
 */
import { useEffect } from 'react';
import { usePushNotifications } from '@/components/core/notifications/usePushNotifications';
import { afterFirstData } from '@/utils/afterFirstData';
import { quietly } from '@/utils/quietly';
import { useBroadcasts } from './useBroadcasts';

type SignedInServicesProps = { uid: string; companyUid?: string };

/** What runs for a signed-in user beneath every screen that is not public. Draws nothing. */
export function SignedInServices({ uid, companyUid }: SignedInServicesProps) {
  usePushNotifications(uid, companyUid);
  useBroadcasts();
  useEffect(() => {
    // Guards against an import that resolves after the cleanup: `leave` was still the no-op then,
    // so presence started now would never be ended.
    let isOver = false;
    let leave = () => {};
    const enter = async () => {
      const { setupPresence } = await import('@/services/messaging/presence');
      if (!isOver) leave = setupPresence(uid);
    };
    const cancel = afterFirstData(() => enter().catch(quietly));
    return () => {
      isOver = true;
      cancel();
      leave();
    };
  }, [uid]);
  return null;
}
