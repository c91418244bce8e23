import { type DocumentSnapshot, FieldValue, type Query } from 'firebase-admin/firestore';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { statusFromCompany } from '@/utils/statusFromCompany';
import { release } from '../applications/releaseCommitment';
import { db, following } from '../shared/backend';
import { carryOver } from '../shared/carryOver';

type Standing = ReturnType<typeof statusFromCompany>;
type Change = DocumentChange<AccountDocument> | DocumentChange<JobPost>;

const AT_ONCE = 300;

/** Judges each document as it is at that moment: others work on it too. */
async function changeAll(found: Query, changeOf: (stored: DocumentSnapshot) => Change | undefined) {
  const { docs } = await found.get();
  for (let start = 0; start < docs.length; start += AT_ONCE)
    await db.runTransaction(async (transaction) => {
      const some = docs.slice(start, start + AT_ONCE).map(({ ref }) => ref);
      for (const stored of await transaction.getAll(...some)) {
        const change = stored.exists && changeOf(stored);
        if (change) transaction.update(stored.ref, change);
      }
    });
}

/** Staff whom Keldo has banned themselves stay so. */
function changeOfStaff(stored: DocumentSnapshot, standing: Standing): Change | undefined {
  const { status, bannedWithCompany = false }: AccountDocument = stored.data() ?? {};
  const isAsItShould = status === standing.status && bannedWithCompany === standing.bannedWithCompany;
  return isAsItShould || (status === 'banned' && !bannedWithCompany) ? undefined : standing;
}

/**
 * Nobody applies to a company that cannot answer. One that has to send its papers again gets its posts back with the
 * approval, unless their time is over; after a ban it publishes anew what still holds.
 */
function changeOfPost(stored: DocumentSnapshot, { status }: Standing): Change | undefined {
  const {
    status: postStatus,
    closedForReview = false,
    expiresAt,
  }: JobPost = { id: stored.id, ...stored.data() };
  const unmarked = { closedForReview: FieldValue.delete() };
  if (status !== 'Chosen' && postStatus === 'active')
    return { status: 'closed', ...(status !== 'banned' && { closedForReview: true }) };
  if (!closedForReview || (status !== 'Chosen' && status !== 'banned')) return undefined;
  const isOver = (readTime(expiresAt) ?? Infinity) <= Date.now();
  return status === 'Chosen' && !isOver ? { status: 'active', ...unmarked } : unmarked;
}

/** An interview with a banned company keeps nobody from applying elsewhere. */
async function freeApplicants(applications: Query): Promise<void> {
  const { docs } = await applications.where('applicationLocked', '==', true).get();
  for (const application of docs) await release(application.id, application.data(), () => true);
}

/** Who works for a company is in or out with it, and so are its posts. Begins anew after a failure. */
export const carryCompanyStatus = onDocumentWritten(
  following('users/{uid}', 300),
  async ({ params: { uid }, data }) => {
    const [before, after]: (AccountDocument | undefined)[] = [data?.before.data(), data?.after.data()];
    if (before?.role !== 'company' || (after && after.status === before.status)) return;
    await carryOver(`users/${uid}`, statusFromCompany, async (standing) => {
      const ofCompany = (collection: string) => db.collection(collection).where('companyUid', '==', uid);
      await changeAll(ofCompany('users').where('role', '==', 'sub-user'), (stored) =>
        changeOfStaff(stored, standing),
      );
      await changeAll(ofCompany('jobs'), (stored) => changeOfPost(stored, standing));
      if (standing.status === 'banned') await freeApplicants(ofCompany('applications'));
    });
  },
);
