import { useEffect } from 'react';
import { isCompanyRole } from '@/services/account/accountDocument';
import { keepForOffline } from '@/services/offline/pageWorker';

/** By then the page has what it shows itself. */
const QUIET_MOMENT = 5000;

/** Keeps the files of the signed-in person's area on this device: at sea the line is often gone. */
export function useOfflineFiles(role: string | undefined) {
  useEffect(() => {
    if (!role) return;
    const area = isCompanyRole(role) ? '(company)' : '(app)';
    const timer = setTimeout(keepForOffline, QUIET_MOMENT, area);
    return () => clearTimeout(timer);
  }, [role]);
}
