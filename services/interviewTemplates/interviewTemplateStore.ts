import { collection, deleteDoc, doc, onSnapshot } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import { readTime } from '@/utils/dates/readTime';
import type { InterviewTemplate, InterviewTemplates } from './interviewTemplate';

const templatesOf = (companyUid: string) => collection(db, 'companies', companyUid, 'interviewTemplates');

const createdAt = (template: InterviewTemplate) => readTime(template.createdAt) ?? 0;

export const watchInterviewTemplates: Watch<InterviewTemplates> = (companyUid, publish) =>
  onSnapshot(
    templatesOf(companyUid),
    ({ docs }) => {
      meterQuery('company-jobs · interviewTemplates', docs, 'listen');
      const templates: InterviewTemplate[] = docs.map((found) => ({ ...found.data(), id: found.id }));
      publish({ templates: templates.sort((a, b) => createdAt(b) - createdAt(a)), loading: false });
    },
    () => publish({ loading: false }),
  );

export const deleteInterviewTemplate = (companyUid: string, id: string) =>
  deleteDoc(doc(templatesOf(companyUid), id));
