import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { overBreak } from '@/services/backend/overBreak';
import type { DocumentChange } from '@/services/storedDocument';
import { contentOf } from '@/utils/contentOf';
import { cuzdanNoDuzelt } from '@/utils/documents/gemiadami';
import { mergeLists } from '@/utils/mergeLists';
import { type CareerForm, careerFormOf, englishLevelOf, storedLists } from '../profile/careerProfile';

/**
 * Stores what has been changed in the form since the account was `known`: this device may have slept while another one
 * went on. The identity number is never stored.
 */
export function saveCareerProfile(uid: string, form: CareerForm, known: CareerForm): Promise<void> {
  const cuzdanNo = cuzdanNoDuzelt(form.walletNumber);
  const change = (account: AccountDocument) => {
    const stored = careerFormOf(account);
    const textOf = <Field extends 'goal' | 'summary' | 'education'>(field: Field): CareerForm[Field] =>
      contentOf(form[field]) === contentOf(known[field]) ? stored[field] : form[field];
    const all = storedLists(account);
    const listOf = <Item>(list: (from: ReturnType<typeof storedLists>) => readonly Item[]) =>
      mergeLists(list(all), list(known), list(form));
    const languages = listOf((from) => from.languages);
    return {
      ...{ goal: textOf('goal'), summary: textOf('summary'), education: textOf('education') },
      skills: listOf((from) => from.skills),
      experience: listOf((from) => from.experience),
      certificates: listOf((from) => from.certificates),
      ...{ languages, englishLevel: englishLevelOf(languages) },
      updatedAt: new Date().toISOString(),
      ...(cuzdanNo && { cuzdanNo }),
    } satisfies DocumentChange<AccountDocument>;
  };
  return overBreak(() => updateAccountNow(uid, change));
}
