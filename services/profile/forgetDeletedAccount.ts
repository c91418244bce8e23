import { forgetAccount } from '@/services/account/forgetAccount';
import { deviceStore } from '@/services/deviceStore';
import { dropPendingMessagesOf } from '@/services/messaging/pendingMessages';

/** After a deletion that goes too which a sign-out leaves for the next visit. Such keys bear the account's id. */
export function forgetDeletedAccount(uid: string): Promise<void> {
  const isOwn = (key: string) => key.includes(uid);
  dropPendingMessagesOf(uid);
  for (const key of deviceStore.keysOf('').filter(isOwn)) deviceStore.remove(key);
  deviceStore.close(isOwn);
  return forgetAccount(uid);
}
