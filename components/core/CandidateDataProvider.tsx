import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { isCompanyRole } from '@/services/account/accountDocument';
import { candidateSource, countsOf } from '@/services/liveData/candidateData';
import { useLive } from '@/services/liveData/useLive';
import { countRender } from '@/services/meters/perfMeter';
import { useAuthData, useAuthUser } from './useAuth';

const withCounts = (feed: ReturnType<typeof candidateSource.start>) => ({ ...feed, ...countsOf(feed) });
const CandidateDataContext = createContext(withCounts(candidateSource.start(null)));

/** The seafarer's applications, saved jobs and support thread, with the counters of badges and menus. */
export const useCandidateData = () => useContext(CandidateDataContext);

export function CandidateDataProvider({ children }: { children: ReactNode }) {
  countRender('CandidateDataProvider');
  const user = useAuthUser();
  const { userData } = useAuthData();
  // Until the account document arrives, everybody counts as a seafarer.
  const feed = useLive(candidateSource, user && !isCompanyRole(userData?.role) ? user.uid : null);
  const data = useMemo(() => withCounts(feed), [feed]);
  return <CandidateDataContext value={data}>{children}</CandidateDataContext>;
}
