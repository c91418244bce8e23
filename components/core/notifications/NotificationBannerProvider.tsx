/*
 * Keeps the last banner with the uid it was shown to and gives it out through context. Hiding only
 * turns visible off, so the content stays for the way out; a record of another uid reads as none.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { type Banner, NotificationBannerContext } from './useNotificationBanner';

const SHOWN_FOR = 3500;

export function NotificationBannerProvider({ children }: { children: ReactNode }) {
  const reader = useAuthUser()?.uid;
  const [last, setLast] = useState<{ banner: Banner; reader?: string; visible: boolean } | null>(null);

  const showBanner = useCallback((banner: Banner) => setLast({ banner, reader, visible: true }), [reader]);
  const hideBanner = useCallback(() => setLast((now) => now && { ...now, visible: false }), []);
  // Each showBanner stores a new object, so the old timer is cleared and even the same banner
  // shown twice starts its 3500 ms afresh.
  useEffect(() => {
    if (!last?.visible) return;
    const timer = setTimeout(hideBanner, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [last, hideBanner]);

  // What was shown to another account is nobody else's.
  const own = last?.reader === reader ? last : null;
  const value = useMemo(
    () => ({ showBanner, hideBanner, banner: own?.banner ?? null, visible: own?.visible ?? false }),
    [showBanner, hideBanner, own],
  );
  return <NotificationBannerContext value={value}>{children}</NotificationBannerContext>;
}
