import type { AccountDocument } from '@/services/account/accountDocument';
import { readAccount, updateAccount } from '@/services/account/accountStore';
import { checkConnection } from '@/services/backend/connection';
import { mergeLists } from '@/utils/mergeLists';
import { type CareerProfile, englishLevelOf, storedLists } from './careerProfile';

type ProfileLists = Partial<Pick<CareerProfile, 'skills' | 'experience' | 'languages' | 'certificates'>>;

let turn: Promise<unknown> = Promise.resolve();

async function readNow(uid: string): Promise<AccountDocument | undefined> {
  const account = readAccount(uid).catch(() => undefined);
  return (await checkConnection()) ? account : undefined; // the client would wait for a lost line
}

/**
 * Carries a changed list into the account, in the order of the calls; `known` is the list before the change. A plain
 * write, because the live account shows it before the answer comes: the next change is built on what the account shows,
 * and would bring back what this one removed.
 */
export async function storeProfileList(uid: string, change: ProfileLists, known: ProfileLists) {
  const read = turn.then(() => readNow(uid));
  turn = read;
  const account = await read;
  if (!account) throw new Error('network unavailable');
  const stored = storedLists(account);
  const lists: ProfileLists = Object.fromEntries(
    Object.entries(change).map(([name, wanted]) => {
      const field = name as keyof ProfileLists;
      return [field, mergeLists<unknown>(stored[field], known[field] ?? [], wanted)];
    }),
  );
  const { languages } = lists;
  await updateAccount(uid, { ...lists, ...(languages && { englishLevel: englishLevelOf(languages) }) });
}
