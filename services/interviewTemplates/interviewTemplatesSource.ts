import type { LiveSource } from '@/services/liveData/useLive';
import type { InterviewTemplates } from './interviewTemplate';

export const interviewTemplatesSource: LiveSource<InterviewTemplates> = {
  start: (companyUid) => ({ templates: [], loading: companyUid !== null }),
  load: async () => (await import('./interviewTemplateStore')).watchInterviewTemplates,
  failed: { loading: false },
};
