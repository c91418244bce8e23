import { useEffect } from 'react';
import { isCompanyRole } from '@/services/account/accountDocument';
import { keepForOffline } from '@/services/offline/pageWorker';

/** By then the page has what it shows itself. */
const QUIET_MOMENT = 5000;

/** Lays in what the signed-in person needs without a connection: at sea the line is often gone. */
export function useOfflineStock(account: { role: string; position?: string } | null) {
  const { role, position } = account ?? {};
  useEffect(() => {
    if (!role) return;
    const layIn = async () => {
      if (isCompanyRole(role)) return keepForOffline('(company)');
      await keepForOffline('(app)');
      const { keepFirstFeed } = await import('@/components/jobs/feed/keepFirstFeed');
      await keepFirstFeed({ role, position });
    };
    // What is missing now comes with the next visit.
    const timer = setTimeout(() => layIn().catch(() => {}), QUIET_MOMENT);
    return () => clearTimeout(timer);
  }, [role, position]);
}
