import type { StoredTime } from '@/utils/dates/readTime';

/** `companies/{companyUid}/interviewTemplates/{id}`: a company's own questions for one position. */
export type InterviewTemplate = {
  id: string;
  position?: string;
  questions?: string[];
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
};
