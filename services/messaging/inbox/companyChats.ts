import type { Application } from '@/services/applications/application';
import type { LiveItems, LiveSource } from '@/services/liveData/useLive';

export type ApplicantCard = { name?: string; photoURL?: string | null };

/** The applications with a chat, the last one written in first, in pages. */
export type CompanyChats = LiveItems<Application> & {
  /** By id, as far as the company may read their accounts. */
  applicants: ReadonlyMap<string, ApplicantCard>;
};

export const companyChatsSource: LiveSource<CompanyChats> = {
  start: () => ({ items: [], applicants: new Map() }),
  load: async () => (await import('./watchCompanyChats')).watchCompanyChats,
};
