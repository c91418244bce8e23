import { useEffect, useRef } from 'react';
import { useConnected } from '@/services/backend/connection';
import { keepForOffline } from '@/services/offline/pageWorker';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';

/** By then the page has what it shows itself. */
const QUIET_MOMENT = 5000;

/** Lays in what the signed-in person needs without a connection: at sea the line is often gone. */
export function useOfflineStock(account: { role: string; position?: string } | null) {
  const { role, position } = account ?? {};
  const isConnected = useConnected();
  const fedFor = useRef<string>(null);
  useEffect(() => {
    if (!role || !isConnected) return;
    const layIn = async () => {
      if (isCompanyRole(role)) return keepForOffline('(company)');
      await keepForOffline('(app)');
      const reader = `${role} ${position}`;
      if (fedFor.current === reader) return;
      const { keepFirstFeed } = await import('@/components/jobs/feed/keepFirstFeed');
      await keepFirstFeed({ role, position });
      fedFor.current = reader;
    };
    // What a gap in the line has cut off goes on when it returns.
    const timer = setTimeout(() => layIn().catch(quietly), QUIET_MOMENT);
    return () => clearTimeout(timer);
  }, [role, position, isConnected]);
}
