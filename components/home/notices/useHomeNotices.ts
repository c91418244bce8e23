import { useCallback, useEffect, useMemo } from 'react';
import { useLive } from '@/services/backend/useLive';
import { newestNotificationsSource } from '@/services/notifications/newestNotifications';
import { isUnread, type NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NotificationChange } from '@/services/notifications/notificationStore';
import { afterFirstData } from '@/utils/afterFirstData';
import type { RegistryRecord } from '@/utils/documents/registryExpiryFor';
import { isKnown } from '@/utils/loading';
import { quietly } from '@/utils/quietly';

/** A company has looked at the profile: it stays in a list of its own after it was read. */
export const isProfileView = ({ type }: NotificationDocument) => type === 'document_view';

/** The newest notifications; with them go the daily ones about papers that end soon. */
export function useHomeNotices(uid: string | undefined, registry: RegistryRecord | null | undefined) {
  const list = useLive(newestNotificationsSource, uid ?? null);

  useEffect(() => {
    if (!uid) return;
    const keep = async () =>
      (await import('@/services/notifications/keepNotifications')).removeOldNotifications(uid);
    return afterFirstData(() => keep().catch(quietly)); // tomorrow again
  }, [uid]);
  useEffect(() => {
    if (!uid || !registry) return;
    const warn = async () =>
      (await import('@/services/notifications/keepNotifications')).warnOfExpiry(uid, registry);
    return afterFirstData(() => warn().catch(quietly));
  }, [uid, registry]);

  /** The list shows it at once, so nobody waits for the backend. */
  const change = useCallback(
    (what: NotificationChange) => {
      if (!uid) return;
      import('@/services/notifications/notificationStore')
        .then((store) => store.changeNotifications(uid, what))
        .catch(quietly);
    },
    [uid],
  );

  return useMemo(() => {
    const views = list.items.filter(isProfileView);
    const unknown = list.status === 'failed' ? undefined : null;
    return {
      list,
      unreadCount: list.items.filter(isUnread).length,
      views,
      viewCount: isKnown(list) ? views.length : unknown,
      change,
    };
  }, [list, change]);
}
