import { collection, deleteDoc, doc, serverTimestamp } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { arrivingAs, asFields, asList, asStored, asText } from '@/utils/shapes';
import type { InterviewTemplate } from './interviewTemplate';

const templatesOf = (companyUid: string) => collection(db, 'companies', companyUid, 'interviewTemplates');

const TEMPLATE = arrivingAs<InterviewTemplate>(asFields({ questions: asList(asText) }, asStored));

const createdAt = (template: InterviewTemplate) => readTime(template.createdAt) ?? 0;

export const watchInterviewTemplates: Watch<LiveItems<InterviewTemplate>> = (companyUid, publish, fail) =>
  watchList(
    'company-jobs · interviewTemplates',
    templatesOf(companyUid).withConverter(TEMPLATE),
    publish,
    fail,
    (a, b) => createdAt(b) - createdAt(a),
  );

export const deleteInterviewTemplate = (companyUid: string, id: string) =>
  deleteDoc(doc(templatesOf(companyUid), id));

export const newTemplateId = (companyUid: string) => doc(templatesOf(companyUid)).id;

type Written = Required<Pick<InterviewTemplate, 'position' | 'questions'>>;

export const saveInterviewTemplate = (
  companyUid: string,
  { id, isNew }: { id: string; isNew: boolean },
  written: Written,
) =>
  inOneStep(async (transaction) => {
    const template = doc(templatesOf(companyUid), id);
    const content = { ...written, updatedAt: serverTimestamp() };
    if (isNew)
      transaction.set(template, {
        ...content,
        createdAt: serverTimestamp(),
      } satisfies NewDocument<InterviewTemplate>);
    else transaction.update(template, content satisfies DocumentChange<InterviewTemplate>);
  });
