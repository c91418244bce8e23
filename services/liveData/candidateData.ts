import type { Application } from '@/services/applications/application';
import { type LiveSource, listSource } from '@/services/backend/useLive';
import type { SupportChat } from '@/services/messaging/supportChat';

// What the signed-in seafarer has under way, live. Each list is a source of its own, so that a change in one does not draw
// the others anew.

const watchers = () => import('./watchCandidate');

/** All of them, newest first. */
export const applicationsSource = listSource<Application>(async () => (await watchers()).watchApplications);
/** Their ids. */
export const savedJobsSource = listSource<string>(async () => (await watchers()).watchSavedJobs);

export type CandidateChats = {
  supportChat: SupportChat | null;
  /** Of direct chats in which the other one has written something new. */
  unreadDirectChats: number;
};
export const candidateChatsSource: LiveSource<CandidateChats> = {
  start: () => ({ supportChat: null, unreadDirectChats: 0 }),
  load: async () => (await watchers()).watchChats,
};
