import type { AccountDocument } from '@/services/account/accountDocument';
import { experienceSummary } from '@/utils/profile/experience';
import { type CareerProfile, toldToAssistants } from '../profile/careerProfile';

/** What the interviewer of a rehearsal is told of the seafarer. */
export const interviewProfileOf = (account: AccountDocument, profile: CareerProfile) => ({
  name: account.name || '',
  position: account.position || '',
  rank: account.position || '',
  experience: experienceSummary(account.experience),
  education: account.education || { school: '', department: '' },
  ...toldToAssistants(account, profile),
  gemiadamiData: account.gemiadamiData,
});
