import type { AccountDocument } from '@/services/account/accountDocument';
import { experienceSummary } from '@/utils/profile/experience';
import { type CareerProfile, englishLevelOf } from './careerProfile';

/** What the interviewer of a rehearsal is told of the seafarer. */
export const interviewProfileOf = (account: AccountDocument, profile: CareerProfile) => ({
  name: account.name || '',
  position: account.position || '',
  rank: account.position || '',
  experience: experienceSummary(account.experience),
  education: account.education || { school: '', department: '' },
  certificates: profile.certificates.map((paper) => (typeof paper === 'string' ? paper : paper.name)),
  licenses: (account.gemiadamiData?.competences ?? []).flatMap(({ stcwRule }) => stcwRule || []),
  english: englishLevelOf(profile),
  skills: profile.skills,
  gemiadamiData: account.gemiadamiData,
});
