import { updateAccountNow } from '@/services/account/updateAccountNow';
import { callFunction } from '@/services/backend/callFunction';
import { stcwExpiryOf } from '@/utils/documents/confirmedPapers';
import type { GemiadamiData } from '@/utils/documents/gemiadami';

/** Makes the record part of the account, then what it says about single papers. Returns the expiry of the STCW ones. */
export async function storeRegistryRecord(uid: string, record: GemiadamiData): Promise<string | undefined> {
  await updateAccountNow(uid, { gemiadamiData: record });
  await callFunction('confirmRegistryPapers', { isNewRecord: true });
  return stcwExpiryOf(record);
}
