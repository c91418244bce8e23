import { arrayUnion } from 'firebase/firestore';
import { updateAccount } from '@/services/account/accountStore';
import { auth } from '@/services/backend/auth';

/** Into the signed-in account: the new ones, or the whole list in place of the stored one. */
export async function storeViewedJobs(seen: { added: string[] } | { all: string[] }) {
  const user = auth.currentUser;
  if (!user) return;
  const viewedJobs = 'all' in seen ? seen.all : arrayUnion(...seen.added);
  await updateAccount(user.uid, { viewedJobs });
}
