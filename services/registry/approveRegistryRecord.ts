import { updateAccountNow } from '@/services/account/updateAccountNow';
import { cuzdanNoDuzelt, type GemiadamiData } from '@/utils/documents/gemiadami';

/** A record and the number with which it was asked for. */
export type FoundRecord = { record: GemiadamiData; walletNumber: string };

/** Makes what the seafarer has looked through part of the account; single papers stay as they are. */
export const approveRegistryRecord = (uid: string, { record, walletNumber }: FoundRecord) =>
  updateAccountNow(uid, { gemiadamiData: record, cuzdanNo: cuzdanNoDuzelt(walletNumber) });
