import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccount } from '@/services/account/accountStore';
import { checkConnection } from '@/services/backend/connection';
import { englishLevelOf } from '@/services/career/careerProfile';

type ProfileLists = Pick<AccountDocument, 'skills' | 'experience' | 'languages' | 'certificates'>;

let turn = Promise.resolve(true);

/**
 * Writes a whole list, in the order of the calls. A plain write, because the live account shows it before the answer
 * comes: the next change is built on what the account shows, and would bring back what this one removed.
 */
export async function storeProfileList(uid: string, change: ProfileLists) {
  turn = turn.then(checkConnection);
  if (!(await turn)) throw new Error('network unavailable');
  const { languages } = change;
  await updateAccount(uid, { ...change, ...(languages && { englishLevel: englishLevelOf(languages) }) });
}
