import type { Application } from '@/services/applications/application';
import type { SupportChat } from '@/services/messaging/supportChat';
import type { LiveSource } from './useLive';

/** What the signed-in seafarer has under way, live. */
export type CandidateFeed = {
  /** Newest first. */
  applications: Application[];
  loadingApps: boolean;
  /** Code of the last failure; the next list clears it. */
  appsError: string | null;
  savedJobIds: string[];
  loadingSavedJobs: boolean;
  supportChat: SupportChat | null;
  hasMoreApplications: boolean;
  loadingMoreApplications: boolean;
  loadMoreApplications: () => Promise<void>;
};

export const candidateSource: LiveSource<CandidateFeed> = {
  start: (uid, last) => ({
    applications: [],
    loadingApps: uid !== null,
    appsError: last?.appsError ?? null,
    savedJobIds: [],
    loadingSavedJobs: uid !== null,
    supportChat: null,
    hasMoreApplications: false,
    loadingMoreApplications: false,
    loadMoreApplications: async () => {},
  }),
  load: async () => (await import('./watchCandidate')).watchCandidate,
  failed: { loadingApps: false, appsError: 'unknown', loadingSavedJobs: false },
};

/** Only the loaded applications count. */
export const countsOf = ({ applications, supportChat }: CandidateFeed) => ({
  unreadAppMessages: applications.filter(({ unreadCandidate }) => unreadCandidate === true).length,
  unreadSupportMessages: supportChat?.unreadUser ? 1 : 0,
  pendingExamCount: applications.filter(({ status }) => status === 'async_interview').length,
});
