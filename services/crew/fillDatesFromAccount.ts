import type { AccountDocument } from '@/services/account/accountDocument';
import { readAccount } from '@/services/account/accountStore';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange } from '@/services/storedDocument';
import { missingCrewDates } from '@/utils/crew/missingCrewDates';
import { codeOf } from '@/utils/errorFields';
import { pause } from '@/utils/pause';
import { accountInShape } from '@/utils/profile/accountInShape';
import type { CrewMember } from './crewMember';
import { crewRecord, readMember } from './readMember';

const GRANTED_WITHIN = 2500;
const isRefusal = (error: unknown) => codeOf(error) === 'permission-denied';

/** A new link opens the account to the company a moment later. */
async function readOpenedAccount(uid: string): Promise<AccountDocument | undefined> {
  try {
    return await readAccount(uid);
  } catch (error) {
    if (!isRefusal(error)) throw error;
    await pause(GRANTED_WITHIN);
    return readAccount(uid);
  }
}

/**
 * Gives a record the dates that it lacks and its seafarer's account knows. Never fails; answers whether it is worth
 * another try, because the account is not open to the company yet.
 */
export async function fillDatesFromAccount(id: string, userUid: string): Promise<{ isRefused: boolean }> {
  try {
    const account = await readOpenedAccount(userUid);
    if (!account?.gemiadamiData) return { isRefused: false };
    await inOneStep(async (transaction) => {
      const member = await readMember(transaction, id);
      const dates = member && missingCrewDates(member, accountInShape(account));
      if (dates && Object.keys(dates).length > 0)
        transaction.update(crewRecord(id), dates satisfies DocumentChange<CrewMember>);
    });
    return { isRefused: false };
  } catch (error) {
    return { isRefused: isRefusal(error) };
  }
}
