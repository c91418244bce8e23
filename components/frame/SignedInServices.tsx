import { useEffect } from 'react';
import { usePushNotifications } from '@/components/core/notifications/usePushNotifications';
import { useBroadcasts } from './useBroadcasts';

type SignedInServicesProps = { uid: string; companyUid?: string };

/** What runs for a signed-in user beneath every screen that is not public. Draws nothing. */
export function SignedInServices({ uid, companyUid }: SignedInServicesProps) {
  usePushNotifications(uid, companyUid);
  useBroadcasts();
  useEffect(() => {
    let isOver = false;
    let leave = () => {};
    import('@/services/messaging/presence')
      .then(({ setupPresence }) => {
        if (!isOver) leave = setupPresence(uid);
      })
      .catch(() => {});
    return () => {
      isOver = true;
      leave();
    };
  }, [uid]);
  return null;
}
