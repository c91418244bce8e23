import { createContext, type ReactNode, useContext } from 'react';
import { useOnline } from '@/components/ui/lists/useOnline';
import type { Application } from '@/services/applications/application';
import { useLive } from '@/services/backend/useLive';
import { applicationsSource, candidateChatsSource, savedJobsSource } from '@/services/liveData/candidateData';
import { isBegun } from '@/services/messaging/inbox/isBegun';
import { countRender } from '@/services/meters/perfMeter';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { isKnown, type LoadedList } from '@/utils/loading';
import { useAuthData, useOwner } from './useAuth';

const NOTHING = { items: [], status: 'ready' } as const;
const ApplicationsContext = createContext<LoadedList<Application>>(NOTHING);
const SavedJobsContext = createContext<LoadedList<string>>(NOTHING);
const UnreadContext = createContext(0);

/** The seafarer's applications, newest first. */
export const useApplications = () => useContext(ApplicationsContext);
/** The ids of the posts that the seafarer has saved. */
export const useSavedJobIds = () => useContext(SavedJobsContext);
/** The number above the inbox. */
export const useUnreadChats = () => useContext(UnreadContext);

/** The applications can come at any moment: what they would push away or change its meaning waits for them. */
export function useAreApplicationsDue() {
  const applications = useApplications();
  return useOnline() && applications.status === 'loading' && !isKnown(applications);
}

export function CandidateDataProvider({ children }: { children: ReactNode }) {
  countRender('CandidateDataProvider');
  const owner = useOwner();
  const { userData } = useAuthData();
  // Until the account document arrives, everybody counts as a seafarer.
  const uid = isCompanyRole(userData?.role) ? null : owner;
  const applications = useLive(applicationsSource, uid);
  const savedJobs = useLive(savedJobsSource, uid);
  const { supportChat, unreadDirectChats } = useLive(candidateChatsSource, uid);
  const unreadChats =
    applications.items.filter((one) => one.unreadCandidate === true && isBegun(one)).length +
    (supportChat?.unreadUser ? 1 : 0) +
    unreadDirectChats;
  return (
    <ApplicationsContext value={applications}>
      <SavedJobsContext value={savedJobs}>
        <UnreadContext value={unreadChats}>{children}</UnreadContext>
      </SavedJobsContext>
    </ApplicationsContext>
  );
}
