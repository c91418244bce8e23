import { collection, deleteDoc, doc, serverTimestamp } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { changedFields } from '@/utils/changedFields';
import { readTime } from '@/utils/dates/readTime';
import { mergeLists } from '@/utils/mergeLists';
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

/**
 * `before` is what the form opened with, none for a new template: a colleague's changes meanwhile stay. A further attempt
 * after a lost answer makes no second one, and what was deleted meanwhile is there again.
 */
export const saveInterviewTemplate = (companyUid: string, id: string, now: Written, before?: Written) =>
  inOneStep(async (transaction) => {
    const place = doc(templatesOf(companyUid), id);
    const stored = (await transaction.get(place.withConverter(TEMPLATE))).data();
    const updatedAt = serverTimestamp();
    if (!stored) {
      const template = { ...now, createdAt: updatedAt, updatedAt } satisfies NewDocument<InterviewTemplate>;
      return void transaction.set(place, template);
    }
    const known = stored.questions ?? [];
    const questions = mergeLists(known, before?.questions ?? known, now.questions);
    transaction.update(place, {
      ...changedFields(now, before ?? {}),
      ...(questions.length > 0 && { questions }),
      updatedAt,
    } satisfies DocumentChange<InterviewTemplate>);
  });
