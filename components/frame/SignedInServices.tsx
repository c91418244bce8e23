import { useEffect } from 'react';
import { usePushNotifications } from '@/components/core/notifications/usePushNotifications';
import { useBroadcasts } from './useBroadcasts';

/** Its client is large: it may come once the screen has what it shows. */
const PRESENCE_DELAY = 1500;

type SignedInServicesProps = { uid: string; companyUid?: string };

/** What runs for a signed-in user beneath every screen that is not public. Draws nothing. */
export function SignedInServices({ uid, companyUid }: SignedInServicesProps) {
  usePushNotifications(uid, companyUid);
  useBroadcasts();
  useEffect(() => {
    let isOver = false;
    let leave = () => {};
    const enter = async () => {
      const { setupPresence } = await import('@/services/messaging/presence');
      if (!isOver) leave = setupPresence(uid);
    };
    const timer = setTimeout(() => enter().catch(() => {}), PRESENCE_DELAY);
    return () => {
      isOver = true;
      clearTimeout(timer);
      leave();
    };
  }, [uid]);
  return null;
}
