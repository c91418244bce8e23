import type { LiveSource } from '@/services/liveData/useLive';
import type { InterviewTemplates } from './interviewTemplate';

/** Several windows ask one after the other: each begins with what the last has heard. */
let heard: { companyUid: string; state: InterviewTemplates } | undefined;

export const interviewTemplatesSource: LiveSource<InterviewTemplates> = {
  start: (companyUid) =>
    heard?.companyUid === companyUid ? heard.state : { templates: [], loading: companyUid !== null },
  load: async () => {
    const { watchInterviewTemplates } = await import('./interviewTemplateStore');
    return (companyUid, publish, fail) =>
      watchInterviewTemplates(
        companyUid,
        (change) => {
          const { templates } = change;
          if (templates) heard = { companyUid, state: { templates, loading: false } };
          publish(change);
        },
        fail,
      );
  },
  failed: { loading: false },
};
