import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentWritten } from 'firebase-functions/firestore';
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
export const releaseCommitment = onDocumentWritten(
  { document: 'applications/{id}', database: DATABASE, region: REGION },
  async ({ params, data }) => {
    const [before, after]: (Partial<Application> | undefined)[] = [data?.before.data(), data?.after.data()];
    const candidateUid = (after ?? before)?.candidateUid;
    const hasEnded = !after || (ENDED.includes(after.status) && before?.status !== after.status);
    if (!candidateUid || !hasEnded) return;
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
