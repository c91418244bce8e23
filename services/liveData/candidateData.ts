import type { Application } from '@/services/applications/application';
import type { SupportChat } from '@/services/messaging/supportChat';
import type { LiveSource } from './useLive';

/** What the signed-in seafarer has under way, live. */
export type CandidateFeed = {
  /** Newest first. */
  applications: readonly Application[];
  loadingApps: boolean;
  /** Code of the last failure; the next list clears it. */
  appsError: string | null;
  savedJobIds: string[];
  loadingSavedJobs: boolean;
  supportChat: SupportChat | null;
  /** Of direct chats in which the other one has written something new. */
  unreadDirectChats: number;
  hasMoreApplications: boolean;
  loadingMoreApplications: boolean;
  loadMoreApplications: () => void;
};

export const candidateSource: LiveSource<CandidateFeed> = {
  start: (uid, last) => ({
    applications: [],
    loadingApps: uid !== null,
    appsError: last?.appsError ?? null,
    savedJobIds: [],
    loadingSavedJobs: uid !== null,
    supportChat: null,
    unreadDirectChats: 0,
    hasMoreApplications: false,
    loadingMoreApplications: false,
    loadMoreApplications: () => {},
  }),
  load: async () => (await import('./watchCandidate')).watchCandidate,
  failed: { loadingApps: false, appsError: 'unknown', loadingSavedJobs: false },
};

/** Only the loaded applications count. */
export function countsOf({ applications, supportChat, unreadDirectChats }: CandidateFeed) {
  const unreadAppMessages = applications.filter(({ unreadCandidate }) => unreadCandidate === true).length;
  const unreadSupportMessages = supportChat?.unreadUser ? 1 : 0;
  return {
    unreadAppMessages,
    unreadSupportMessages,
    /** The number above the inbox. */
    unreadChats: unreadAppMessages + unreadSupportMessages + unreadDirectChats,
    pendingExamCount: applications.filter(({ status }) => status === 'async_interview').length,
  };
}
