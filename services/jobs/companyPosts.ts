import { deleteDoc, doc, serverTimestamp, Timestamp, updateDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import { clampListingDays, listingExpiryDate } from '@/utils/jobs/listingDays';
import type { JobPost } from './jobPost';

const postAt = (id: string) => doc(db, 'jobs', id);

export const closePost = ({ id }: JobPost) =>
  updateDoc(postAt(id), { status: 'closed', updatedAt: serverTimestamp() } satisfies DocumentChange<JobPost>);

/** Its time on the list begins anew. */
export const reopenPost = ({ id, listingDays, isEmergency }: JobPost) =>
  updateDoc(postAt(id), {
    status: 'active',
    updatedAt: serverTimestamp(),
    expiresAt: Timestamp.fromDate(listingExpiryDate(clampListingDays(listingDays, isEmergency))),
  } satisfies DocumentChange<JobPost>);

/** Its applications stay. */
export const deletePost = (id: string) => deleteDoc(postAt(id));
