import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import { DATABASE, db, REGION } from '../shared/backend';

const ENDED = [
  'company_cancelled',
  'rejected',
  'rejected_by_candidate',
  'withdrawn_by_candidate',
  'timed_out',
];

/** Who accepted an interview may apply nowhere else. When it comes to nothing, the seafarer is free again. */
export const releaseCommitment = onDocumentUpdated(
  { document: 'applications/{id}', database: DATABASE, region: REGION },
  async ({ params, data }) => {
    const { status, candidateUid } = data?.after.data() ?? {};
    if (!candidateUid || !ENDED.includes(status) || data?.before.get('status') === status) return;
    const account = db.doc(`users/${candidateUid}`);
    await db.runTransaction(async (transaction) => {
      const stored = await transaction.get(account);
      if (stored.get('activeApplicationLock')?.applicationId === params.id)
        transaction.update(account, { activeApplicationLock: FieldValue.delete() });
    });
  },
);
