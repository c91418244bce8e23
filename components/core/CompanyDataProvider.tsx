/*
 * Subscribes once to a company's ships, crew, posts and unread counts and shares them through four
 * contexts. All four follow the same `companyUid`, so they change company together, and the hooks
 * above the provider only read what it holds.
 */
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { companyIdOf } from '@/services/account/accountDocument';
import { useLive } from '@/services/backend/useLive';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import {
  companyCrewSource,
  companyJobsSource,
  companyShipsSource,
  companyUnreadSource,
} from '@/services/liveData/companyData';
import type { Ship } from '@/services/ships/ship';
import { isCompanyRole } from '@/utils/isCompanyRole';
import type { LoadedList } from '@/utils/loading';
import { quietly } from '@/utils/quietly';
import { useAuthData, useAuthUser } from './useAuth';

/**
 * Outside the provider a list reads as empty and ready, not as loading.
 */
const NOTHING = { items: [], status: 'ready' } as const;
const ShipsContext = createContext<LoadedList<Ship>>(NOTHING);
const CrewContext = createContext<LoadedList<CrewMember>>(NOTHING);
const JobsContext = createContext<LoadedList<JobPost>>(NOTHING);
/**
 * The source's own start value without a company serves as default, so its shape is not repeated
 * here.
 */
const UnreadContext = createContext(companyUnreadSource.start(null));

export const useCompanyShips = () => useContext(ShipsContext);
export const useCompanyCrew = () => useContext(CrewContext);
export const useCompanyJobs = () => useContext(JobsContext);
/** How much the company has not read. */
export const useCompanyUnread = () => useContext(UnreadContext);

export function CompanyDataProvider({ children }: { children: ReactNode }) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  // While a company is out, its lists are refused and would stay so: with its approval they begin anew.
  const isApproved = (userData?.status ?? 'Chosen') === 'Chosen';
  // Null if the user, the approval or the company id is missing; a status that is absent counts as
  // approved.
  const companyUid = (user && isApproved && companyIdOf(userData)) || null;
  const isCompany = isCompanyRole(userData?.role);
  // Hangs on the role alone, so it can run while `companyUid` is still null. A failure goes to
  // `quietly` and does not disturb the screen.
  useEffect(() => {
    // While the sign-in of whom the device remembers is being confirmed.
    if (isCompany) companyShipsSource.load().catch(quietly);
  }, [isCompany]);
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
