import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';
import type { LiveSource } from './useLive';

/**
 * What nearly every company screen needs, live. Staff have what their company has. Each list is a source of its own, so
 * that a change in one does not draw the others anew.
 */
export type CompanyShips = {
  /** In no useful order. */
  ships: Ship[];
  /** Until the first answer: an empty list then means nothing. */
  loadingShips: boolean;
  hasMoreShips: boolean;
  loadingMoreShips: boolean;
  loadMoreShips: () => Promise<void>;
};
export type CompanyCrew = {
  /** In no useful order. */
  crew: CrewMember[];
  /** The list was read: an empty one means that there is nobody. */
  isCrewKnown: boolean;
  /** Until the first answer: an empty list then means nothing. */
  loadingCrew: boolean;
  hasMoreCrew: boolean;
  loadingMoreCrew: boolean;
  loadMoreCrew: () => Promise<void>;
};
export type CompanyJobs = {
  /** Newest first. */
  jobs: JobPost[];
  totalJobsCount: number;
  /** Until the first answer about the job posts. */
  loadingCompanyData: boolean;
  hasMoreJobs: boolean;
  loadingMoreJobs: boolean;
  loadMoreJobs: () => Promise<void>;
};
export type CompanyUnread = {
  /** Applications that the company has not read; stops at 500. */
  unreadCompanyAppsCount: number;
  /** The number above the inbox: those, direct chats and the support chat. */
  unreadCompanyChats: number;
};

const nothing = async () => {};
const watchers = () => import('./watchCompany');

export const companyShipsSource: LiveSource<CompanyShips> = {
  start: (companyUid) => ({
    ships: [],
    loadingShips: companyUid !== null,
    hasMoreShips: false,
    loadingMoreShips: false,
    loadMoreShips: nothing,
  }),
  load: async () => (await watchers()).watchShips,
  failed: { loadingShips: false },
};

export const companyCrewSource: LiveSource<CompanyCrew> = {
  start: (companyUid) => ({
    crew: [],
    isCrewKnown: false,
    loadingCrew: companyUid !== null,
    hasMoreCrew: false,
    loadingMoreCrew: false,
    loadMoreCrew: nothing,
  }),
  load: async () => (await watchers()).watchCrew,
  failed: { loadingCrew: false },
};

export const companyJobsSource: LiveSource<CompanyJobs> = {
  start: (companyUid) => ({
    jobs: [],
    totalJobsCount: 0,
    loadingCompanyData: companyUid !== null,
    hasMoreJobs: false,
    loadingMoreJobs: false,
    loadMoreJobs: nothing,
  }),
  load: async () => (await watchers()).watchJobs,
  failed: { loadingCompanyData: false },
};

export const companyUnreadSource: LiveSource<CompanyUnread> = {
  start: () => ({ unreadCompanyAppsCount: 0, unreadCompanyChats: 0 }),
  load: async () => (await watchers()).watchUnread,
};
