import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { DocumentChange } from '@/services/storedDocument';
import { DATABASE, db, REGION } from '../shared/backend';

const ENDED: readonly Application['status'][] = [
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
    const { status, candidateUid }: Partial<Application> = data?.after.data() ?? {};
    if (!candidateUid || !ENDED.includes(status) || data?.before.get('status') === status) return;
    const account = db.doc(`users/${candidateUid}`);
    await db.runTransaction(async (transaction) => {
      const stored: AccountDocument = (await transaction.get(account)).data() ?? {};
      if (stored.activeApplicationLock?.applicationId === params.id)
        transaction.update(account, {
          activeApplicationLock: FieldValue.delete(),
        } satisfies DocumentChange<AccountDocument>);
    });
  },
);
