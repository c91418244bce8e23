import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';
import type { LiveSource } from './useLive';

/** What nearly every company screen needs, live. Staff have what their company has. */
export type CompanyData = {
  /** Ships and crew come in no useful order. */
  ships: Ship[];
  crew: CrewMember[];
  /** Newest first. */
  jobs: JobPost[];
  totalJobsCount: number;
  /** Stops at 500. */
  unreadCompanyAppsCount: number;
  /** Until the first answer about the job posts. */
  loadingCompanyData: boolean;
  hasMoreShips: boolean;
  hasMoreCrew: boolean;
  hasMoreJobs: boolean;
  loadingMoreShips: boolean;
  loadingMoreCrew: boolean;
  loadingMoreJobs: boolean;
  loadMoreShips: () => Promise<void>;
  loadMoreCrew: () => Promise<void>;
  loadMoreJobs: () => Promise<void>;
};

const nothing = async () => {};

export const companySource: LiveSource<CompanyData> = {
  start: (companyUid) => ({
    ships: [],
    crew: [],
    jobs: [],
    totalJobsCount: 0,
    unreadCompanyAppsCount: 0,
    loadingCompanyData: companyUid !== null,
    hasMoreShips: false,
    hasMoreCrew: false,
    hasMoreJobs: false,
    loadingMoreShips: false,
    loadingMoreCrew: false,
    loadingMoreJobs: false,
    loadMoreShips: nothing,
    loadMoreCrew: nothing,
    loadMoreJobs: nothing,
  }),
  load: async () => (await import('./watchCompany')).watchCompany,
  failed: { loadingCompanyData: false },
};
