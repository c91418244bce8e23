import type { LiveItems, LiveSource } from '@/services/backend/useLive';
import type { InterviewTemplate } from './interviewTemplate';

/** Several windows ask one after the other: each begins with what the last has heard. */
let heard: { companyUid: string; items: readonly InterviewTemplate[] } | undefined;

/** Newest first. */
export const interviewTemplatesSource: LiveSource<LiveItems<InterviewTemplate>> = {
  start: (companyUid) => ({ items: heard?.companyUid === companyUid ? heard.items : [] }),
  load: async () => {
    const { watchInterviewTemplates } = await import('./interviewTemplateStore');
    return (companyUid, publish, fail) =>
      watchInterviewTemplates(
        companyUid,
        (change, status) => {
          if (change.items) heard = { companyUid, items: change.items };
          publish(change, status);
        },
        fail,
      );
  },
};
