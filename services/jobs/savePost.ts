import { collection, doc, serverTimestamp, Timestamp } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { changedFields } from '@/utils/changedFields';
import { clampListingDays, listingExpiryDate } from '@/utils/jobs/listingDays';
import { payInDollars } from '@/utils/jobs/payInDollars';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { shipInPost } from '@/utils/ships/shipInPost';
import { categorizeVesselType } from '@/utils/ships/vesselTypes';
import { changePost, postAt } from './changePost';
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

/** For queries and the list. Its time there begins anew. */
function followingFrom(post: Partial<WrittenPost>) {
  const listingDays = clampListingDays(post.listingDays, post.isEmergency);
  return {
    listingDays,
    expiresAt: Timestamp.fromDate(listingExpiryDate(listingDays)),
    salaryNum: payInDollars(post),
    durationMonths: Number.parseInt(post.duration ?? '', 10) || 0,
    vesselTypeCategory: categorizeVesselType(post.vesselType),
    positionNormalized: toPositionQueryKey(post.position),
  };
}

export const newPostId = () => doc(collection(db, 'jobs')).id;

export type NewPost = { id: string; post: WrittenPost };

/**
 * All of them or none. A further attempt with the same ids, after a lost answer, publishes nothing twice; what was
 * changed meanwhile is stored then.
 */
export const publishPosts = (companyUid: string, posts: readonly NewPost[]) =>
  inOneStep(async (transaction) => {
    const stored = await Promise.all(posts.map(({ id }) => transaction.get(postAt(id))));
    for (const [index, { id, post }] of posts.entries()) {
      const fields = { ...post, ...followingFrom(post) };
      if (stored[index]!.exists())
        transaction.update(postAt(id), {
          ...fields,
          updatedAt: serverTimestamp(),
        } satisfies DocumentChange<JobPost>);
      else
        transaction.set(postAt(id), {
          ...fields,
          companyUid,
          createdAt: serverTimestamp(),
          applicants: [],
          applicationCount: 0,
        } satisfies NewDocument<JobPost>);
    }
  });

const SHIP = Object.keys(shipInPost({ id: '', type: '-' })) as (keyof ReturnType<typeof shipInPost>)[];

/**
 * Writes what was changed in a form, and what follows from it: a colleague's change of anything else stays, also whether
 * the post is published.
 */
export function updatePost(id: string, now: Partial<WrittenPost>, before: Partial<WrittenPost>) {
  const { status: _, ...changes } = changedFields(now, before);
  // Of the ship that was chosen all counts: its flag may be that of the one before, and a colleague's ship have another.
  const hasNewShip = 'vesselId' in changes || 'vesselName' in changes;
  const ship = SHIP.flatMap((field) => (hasNewShip && now[field] !== undefined ? [[field, now[field]]] : []));
  const change = { ...changes, ...Object.fromEntries(ship) };
  return changePost(id, (stored) => ({ ...change, ...followingFrom({ ...stored, ...change }) }));
}
