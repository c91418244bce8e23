import {
  collection,
  doc,
  type FieldValue,
  runTransaction,
  serverTimestamp,
  Timestamp,
} from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import { db } from '@/services/backend/db';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { clampListingDays, listingExpiryDate } from '@/utils/jobs/listingDays';
import { payInDollars } from '@/utils/jobs/payInDollars';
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

/** What follows from the terms of a post. Its time on the list begins anew. */
function termsOf(post: Pick<JobPost, 'listingDays' | 'isEmergency' | 'salary' | 'currency' | 'duration'>) {
  const listingDays = clampListingDays(post.listingDays, post.isEmergency);
  return {
    listingDays,
    expiresAt: Timestamp.fromDate(listingExpiryDate(listingDays)),
    salaryNum: payInDollars(post),
    durationMonths: Number.parseInt(post.duration ?? '', 10) || 0,
  };
}

function storedFields(post: WrittenPost) {
  return {
    ...post,
    ...termsOf(post),
    vesselTypeCategory: categorizeVesselType(post.vesselType),
    positionNormalized: toPositionQueryKey(post.position),
  };
}

const changeOf = (fields: DocumentChange<JobPost>): DocumentChange<JobPost> & { updatedAt: FieldValue } => ({
  ...fields,
  updatedAt: serverTimestamp(),
});

const postAt = (id: string) => doc(db, 'jobs', id);

export const newPostId = () => doc(collection(db, 'jobs')).id;

/** In a transaction, because a plain write would wait for a lost connection and arrive after all. */
async function write(attempt: Parameters<typeof runTransaction<void>>[1]) {
  try {
    await runTransaction(db, attempt, { maxAttempts: 2 });
  } catch (error) {
    throw await passOnLostConnection(error);
  }
}

export type NewPost = { id: string; post: WrittenPost };

/**
 * All of them or none. A further attempt with the same ids, after a lost answer, publishes nothing twice; what was
 * changed meanwhile is stored then.
 */
export const publishPosts = (companyUid: string, posts: readonly NewPost[]) =>
  write(async (transaction) => {
    const stored = await Promise.all(posts.map(({ id }) => transaction.get(postAt(id))));
    for (const [index, { id, post }] of posts.entries()) {
      if (stored[index]!.exists()) transaction.update(postAt(id), changeOf(storedFields(post)));
      else
        transaction.set(postAt(id), {
          ...storedFields(post),
          companyUid,
          createdAt: serverTimestamp(),
          applicants: [],
          applicationCount: 0,
        } satisfies NewDocument<JobPost>);
    }
  });

/** Of a post that is gone people hear so, and not that they should try again. */
const change = (id: string, fieldsFor: (stored: JobPost) => DocumentChange<JobPost>) =>
  write(async (transaction) => {
    const stored = await transaction.get(postAt(id));
    if (!stored.exists()) throw new Error(tx('İlan bulunamadı; kaldırılmış olabilir.'));
    transaction.update(postAt(id), changeOf(fieldsFor(stored.data() as JobPost)));
  });

/** Whether it is published stays as it is stored: a colleague may have closed it since its form was opened. */
export function updatePost(id: string, post: WrittenPost) {
  const { status: _, ...fields } = storedFields(post);
  return change(id, () => fields);
}

export type PostWording = Required<
  Pick<JobPost, 'title' | 'description' | 'voyageRegion' | 'salary' | 'currency' | 'duration' | 'listingDays'>
>;

/** Writes what is given and what follows from it: a colleague's change of anything else stays. */
export const rewordPost = (id: string, wording: Partial<PostWording>) =>
  change(id, (stored) => ({ ...wording, ...termsOf({ ...stored, ...wording }) }));
