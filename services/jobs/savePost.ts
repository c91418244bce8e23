import {
  collection,
  doc,
  type FieldValue,
  runTransaction,
  serverTimestamp,
  Timestamp,
} from 'firebase/firestore';
import { passOnLostConnection } from '@/services/account/passOnLostConnection';
import { db } from '@/services/backend/db';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { clampListingDays, listingExpiryDate } from '@/utils/jobs/listingDays';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { categorizeVesselType } from '@/utils/ships/vesselTypes';
import type { JobPost } from './jobPost';

/** What the company writes; everything else follows from it. */
export type WrittenPost = Omit<
  JobPost,
  | 'id'
  | 'companyUid'
  | 'createdAt'
  | 'updatedAt'
  | 'expiresAt'
  | 'applicants'
  | 'applicationCount'
  | 'lastApplicationAt'
>;

const leadingNumber = (text = '') => Number.parseInt(text, 10) || 0;

function storedFields(post: WrittenPost) {
  const listingDays = clampListingDays(post.listingDays, post.isEmergency);
  return {
    ...post,
    listingDays,
    expiresAt: Timestamp.fromDate(listingExpiryDate(listingDays)),
    salaryNum: leadingNumber(post.salary),
    durationMonths: leadingNumber(post.duration),
    vesselTypeCategory: categorizeVesselType(post.vesselType),
    positionNormalized: toPositionQueryKey(post.position),
  };
}

export const newPostId = () => doc(collection(db, 'jobs')).id;

/** In a transaction, because a plain write would wait for a lost connection and arrive after all. */
async function write(attempt: Parameters<typeof runTransaction<void>>[1]) {
  try {
    await runTransaction(db, attempt, { maxAttempts: 2 });
  } catch (error) {
    throw await passOnLostConnection(error);
  }
}

/** A further attempt with the same id, after a lost answer, publishes nothing twice. */
export const publishPost = (id: string, companyUid: string, post: WrittenPost) =>
  write(async (transaction) => {
    const document = doc(db, 'jobs', id);
    if ((await transaction.get(document)).exists()) return;
    transaction.set(document, {
      ...storedFields(post),
      companyUid,
      createdAt: serverTimestamp(),
      applicants: [],
    } satisfies NewDocument<JobPost>);
  });

export const updatePost = (id: string, post: WrittenPost) =>
  write(async (transaction) => {
    const change: DocumentChange<JobPost> & { updatedAt: FieldValue } = {
      ...storedFields(post),
      updatedAt: serverTimestamp(),
    };
    transaction.update(doc(db, 'jobs', id), change);
  });
