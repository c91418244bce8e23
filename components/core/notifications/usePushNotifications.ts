import { useEffect } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { useRouter } from '@/router';
import { quietly } from '@/utils/quietly';

/** Announces new notifications to the signed-in user, a staff member those of the company too. */
export function usePushNotifications(uid?: string | null, companyUid?: string | null) {
  const role = useAuthData().userData?.role;
  const { push } = useRouter();

  useEffect(() => {
    if (!uid) return;
    askForPermission();
    let isOver = false;
    let stop = () => {};
    import('@/services/notifications/announceNotifications')
      .then(({ announceNotifications }) => {
        if (!isOver) stop = announceNotifications({ uid, companyUid, role, open: push });
      })
      .catch(quietly);
    return () => {
      isOver = true;
      stop();
    };
  }, [uid, companyUid, role, push]);
}

/** Asks once; the browser remembers a refusal. */
function askForPermission() {
  if (!('Notification' in window) || Notification.permission !== 'default') return;
  Notification.requestPermission().catch(quietly);
}
