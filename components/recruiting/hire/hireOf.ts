import type { AccountDocument } from '@/services/account/accountDocument';
import { type Applicant, rankOf } from '@/services/applications/applicant';
import type { JobPost } from '@/services/jobs/jobPost';
import { type CrewFields, EMPTY_CREW, formatCrewWithTurkishRules } from '@/utils/crew/crewRecord';
import { extractDocDatesFromUserData } from '@/utils/crew/extractDocDatesFromUserData';

/** What the crew form begins with for an applicant. */
export const hireOf = (applicant: Applicant, post: JobPost, account: AccountDocument): CrewFields =>
  formatCrewWithTurkishRules({
    ...EMPTY_CREW,
    name: applicant.name,
    phone: account.phone || EMPTY_CREW.phone,
    email: account.email || '',
    rank: post.position || rankOf(applicant),
    ...extractDocDatesFromUserData(account),
  });
