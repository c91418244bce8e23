import { arrayUnion, doc, updateDoc } from 'firebase/firestore';
import { auth } from '@/services/backend/auth';
import { db } from '@/services/backend/db';

/** Into the signed-in account: the new ones, or the whole list in place of the stored one. */
export async function storeViewedJobs(seen: { added: string[] } | { all: string[] }) {
  const user = auth.currentUser;
  if (!user) return;
  const viewedJobs = 'all' in seen ? seen.all : arrayUnion(...seen.added);
  await updateDoc(doc(db, 'users', user.uid), { viewedJobs });
}
