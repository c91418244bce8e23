import { Timestamp } from 'firebase/firestore';
import { onlyOnce } from '@/services/backend/onlyOnce';
import { clampListingDays, listingExpiryDate } from '@/utils/jobs/listingDays';
import { changePost, postAt } from './changePost';

export const closePost = (id: string) => changePost(id, () => ({ status: 'closed' }));

/** Its time on the list begins anew. */
export const reopenPost = (id: string) =>
  changePost(id, ({ listingDays, isEmergency }) => ({
    status: 'active',
    expiresAt: Timestamp.fromDate(listingExpiryDate(clampListingDays(listingDays, isEmergency))),
  }));

/** Its applications stay. */
export const deletePost = (id: string) => onlyOnce((transaction) => transaction.delete(postAt(id)));
