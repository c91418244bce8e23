import { type LiveSource, listSource } from '@/services/backend/useLive';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';

// What nearly every company screen needs, live. Staff have what their company has. Each list is a source of its own, so
// that a change in one does not draw the others anew.

const watchers = () => import('./watchCompany');

/** All of them, by name. */
export const companyShipsSource = listSource<Ship>(async () => (await watchers()).watchShips);
/** All of them, by rank and name. */
export const companyCrewSource = listSource<CrewMember>(async () => (await watchers()).watchCrew);
/** Newest first: all published posts, the others in pages. */
export const companyJobsSource = listSource<JobPost>(async () => (await watchers()).watchJobs);

export type CompanyUnread = {
  /** Applications in whose chat the company has something to read. */
  unreadCompanyAppsCount: number;
  /** The number above the inbox: those, direct chats and the support chat. */
  unreadCompanyChats: number;
};
export const companyUnreadSource: LiveSource<CompanyUnread> = {
  start: () => ({ unreadCompanyAppsCount: 0, unreadCompanyChats: 0 }),
  load: async () => (await watchers()).watchUnread,
};
