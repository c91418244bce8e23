import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import type { DocumentChange } from '@/services/storedDocument';
import { cuzdanNoDuzelt } from '@/utils/documents/gemiadami';
import { type CareerForm, englishLevelOf } from './careerProfile';

/** Stores all that stands in the form; the identity number is never stored. */
export function saveCareerProfile(uid: string, form: CareerForm): Promise<void> {
  const cuzdanNo = cuzdanNoDuzelt(form.walletNumber);
  const { goal, summary, skills, education, experience, certificates, languages } = form;
  return updateAccountNow(uid, {
    ...{ goal, summary, skills, education, experience, certificates, languages },
    englishLevel: englishLevelOf(languages),
    updatedAt: new Date().toISOString(),
    ...(cuzdanNo && { cuzdanNo }),
  } satisfies DocumentChange<AccountDocument>);
}
