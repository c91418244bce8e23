import { createContext, type ReactNode, useContext } from 'react';
import { companyIdOf } from '@/services/account/accountDocument';
import {
  companyCrewSource,
  companyJobsSource,
  companyShipsSource,
  companyUnreadSource,
} from '@/services/liveData/companyData';
import { useLive } from '@/services/liveData/useLive';
import { useAuthData, useAuthUser } from './useAuth';

const ShipsContext = createContext(companyShipsSource.start(null));
const CrewContext = createContext(companyCrewSource.start(null));
const JobsContext = createContext(companyJobsSource.start(null));
const UnreadContext = createContext(companyUnreadSource.start(null));

export const useCompanyShips = () => useContext(ShipsContext);
export const useCompanyCrew = () => useContext(CrewContext);
export const useCompanyJobs = () => useContext(JobsContext);
/** How much the company has not read. */
export const useCompanyUnread = () => useContext(UnreadContext);

/** All of it, for who shows all of it: draws anew with every change of any list. */
export const useCompanyData = () => ({
  ...useCompanyShips(),
  ...useCompanyCrew(),
  ...useCompanyJobs(),
  ...useCompanyUnread(),
});

export function CompanyDataProvider({ children }: { children: ReactNode }) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const companyUid = (user && companyIdOf(userData)) || null;
  const ships = useLive(companyShipsSource, companyUid);
  const crew = useLive(companyCrewSource, companyUid);
  const jobs = useLive(companyJobsSource, companyUid);
  const unread = useLive(companyUnreadSource, companyUid);
  return (
    <ShipsContext value={ships}>
      <CrewContext value={crew}>
        <JobsContext value={jobs}>
          <UnreadContext value={unread}>{children}</UnreadContext>
        </JobsContext>
      </CrewContext>
    </ShipsContext>
  );
}
