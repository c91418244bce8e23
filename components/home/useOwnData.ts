import { useEffect, useState } from 'react';
import { useAreApplicationsDue, useUnreadChats } from '@/components/core/CandidateDataProvider';
import { useCompanyUnread } from '@/components/core/CompanyDataProvider';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { isCompanyRole } from '@/utils/isCompanyRole';

/** Milliseconds after which the rest of the home is drawn, whatever is still missing. */
const PATIENCE = 800;

/**
 * How many chats have something new, and whether all that is the reader's own has come.
 * Until then the posts have to wait: drawing them would hold it up.
 */
export function useOwnData(hasNotices: boolean) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const unreadChats = useUnreadChats();
  const areApplicationsDue = useAreApplicationsDue();
  const { unreadCompanyChats } = useCompanyUnread();
  const isGuest = userData === null;
  const [hasOwnData, setOwnData] = useState(isGuest);
  const isComplete = user !== null && hasNotices && !areApplicationsDue;
  useEffect(() => {
    if (!isComplete) return;
    const frame = requestAnimationFrame(() => setTimeout(setOwnData, 0, true)); // once it has been drawn
    return () => cancelAnimationFrame(frame);
  }, [isComplete]);
  useEffect(() => {
    const timer = setTimeout(setOwnData, PATIENCE, true);
    return () => clearTimeout(timer);
  }, []);
  const messages = isCompanyRole(userData?.role) ? unreadCompanyChats : unreadChats;
  return { messages, hasOwnData };
}
