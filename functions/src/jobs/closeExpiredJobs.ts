/*
 * Every five minutes, a query finds the active posts whose time is up, groups them by company and
 * closes them in batches. Each batch is one transaction that also writes a single notice to the
 * company. The transaction reads its posts again, so the query only proposes and the newer state
 * decides. A batch that fails is split in halves until the post that cannot be closed stands alone
 * and is logged.
 */
import { type DocumentReference, type DocumentSnapshot, Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { asName } from '@/utils/text/asName';
import { companyNotice, groupBy, nameSome } from '../notifications/companyNotice';
import { db, REGION } from '../shared/backend';

/**
 * A full batch makes up to 301 writes in one transaction: 300 posts and one notice.
 */
const AT_ONCE = 300;

/**
 * A post without `expiresAt` gives undefined here, which compares as false with a number, so it
 * stays open.
 */
const isOver = (post: DocumentSnapshot) =>
  post.get('status') === 'active' && post.get('expiresAt')?.toMillis() <= Date.now();

function wordingFor(titles: readonly string[]) {
  if (titles.length === 1)
    return {
      title: NOTIFICATION_TITLES.jobExpired,
      body: fillWording(NOTIFICATION_BODIES.jobExpired, { ilan: titles[0]! }),
    };
  const named = nameSome(titles);
  const wording = named.n ? NOTIFICATION_BODIES.moreJobsExpired : NOTIFICATION_BODIES.jobsExpired;
  return {
    title: fillWording(NOTIFICATION_TITLES.jobsExpired, { n: titles.length }),
    body: fillWording(wording, named),
  };
}

/** With its notice or not at all. A post that its company renews at the same moment stays. */
const closePosts = (companyUid: string, posts: readonly DocumentReference[]) =>
  db.runTransaction(async (transaction) => {
    // Firestore wants a transaction's reads before its writes, so all posts are fetched together
    // first.
    const over = (await transaction.getAll(...posts)).filter(isOver);
    // Posts already closed by an earlier run end here, without a second notice.
    if (!over.length) return;
    for (const { ref } of over)
      transaction.update(ref, { status: 'closed' } satisfies DocumentChange<JobPost>);
    // Posts without a company are grouped under the empty uid: they are closed, but there is
    // nobody to tell.
    if (!companyUid) return;
    const wording = wordingFor(over.map((post) => asName(post.get('title')) || 'İlan'));
    transaction.create(
      db.collection(`users/${companyUid}/notifications`).doc(),
      companyNotice(companyUid, { type: 'company_notification', ...wording }),
    );
  });

/** One that cannot be closed keeps no others open. */
async function closeEach(companyUid: string, posts: readonly DocumentReference[]): Promise<void> {
  try {
    await closePosts(companyUid, posts);
  } catch (error) {
    // Five posts split into three and two. For a single post half is 1, which is not less than 1,
    // and that ends the recursion.
    const half = Math.ceil(posts.length / 2);
    if (half < posts.length) {
      await closeEach(companyUid, posts.slice(0, half));
      await closeEach(companyUid, posts.slice(half));
    } else console.error(`${posts[0]?.path} cannot be closed:`, error);
  }
}

/** Takes posts off the market when their time is over, and tells their companies. */
export const closeExpiredJobs = onSchedule({ schedule: 'every 5 minutes', region: REGION }, async () => {
  const { docs } = await db
    .collection('jobs')
    .where('status', '==', 'active')
    .where('expiresAt', '<=', Timestamp.now())
    .get();
  for (const [companyUid, posts] of groupBy(docs, (post) => post.get('companyUid') ?? ''))
    for (let start = 0; start < posts.length; start += AT_ONCE)
      await closeEach(
        companyUid,
        posts.slice(start, start + AT_ONCE).map(({ ref }) => ref),
      );
});
