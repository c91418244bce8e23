import type { Application } from '@/services/applications/application';
import type { LiveSource } from '@/services/liveData/useLive';
import type { SupportChat } from '../supportChat';

export type Applicant = { name?: string; photoURL?: string | null };

/** What a company's inbox is made of, besides its direct chats. */
export type CompanyFeed = {
  /** Undefined until the backend has answered, as is the support chat. */
  applications?: readonly Application[];
  /** By id, as far as the company may read their accounts. */
  applicants: ReadonlyMap<string, Applicant>;
  supportChat?: SupportChat | null;
  /** The applications were refused: what the device remembers stays. */
  hasFailed: boolean;
};

export const companyFeedSource: LiveSource<CompanyFeed> = {
  start: () => ({ applicants: new Map(), hasFailed: false }),
  load: async () => (await import('./watchCompanyFeed')).watchCompanyFeed,
};
