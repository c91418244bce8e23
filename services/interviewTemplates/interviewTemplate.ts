import type { LiveSource } from '@/services/liveData/useLive';
import type { StoredTime } from '@/utils/dates/readTime';

/** `companies/{companyUid}/interviewTemplates/{id}`: a company's own questions for one position. */
export type InterviewTemplate = {
  id: string;
  position?: string;
  questions?: string[];
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
};

/** Newest first. */
export type InterviewTemplates = { templates: InterviewTemplate[]; loading: boolean };

export const interviewTemplatesSource: LiveSource<InterviewTemplates> = {
  start: (companyUid) => ({ templates: [], loading: companyUid !== null }),
  load: async () => (await import('./interviewTemplateStore')).watchInterviewTemplates,
  failed: { loading: false },
};
