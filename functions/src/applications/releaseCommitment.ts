import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentDeleted, onDocumentUpdated } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { DocumentChange } from '@/services/storedDocument';
import { factsOf } from '@/utils/applications/statusFacts';
import { DATABASE, db, REGION } from '../shared/backend';

const APPLICATIONS = { document: 'applications/{id}', database: DATABASE, region: REGION } as const;

/** Who accepted an interview may apply nowhere else. When it comes to nothing, the seafarer is free again. */
async function release(applicationId: string, { candidateUid }: Partial<Application>): Promise<void> {
  if (!candidateUid) return;
  const account = db.doc(`users/${candidateUid}`);
  await db.runTransaction(async (transaction) => {
    const stored: AccountDocument = (await transaction.get(account)).data() ?? {};
    if (stored.activeApplicationLock?.applicationId === applicationId)
      transaction.update(account, {
        activeApplicationLock: FieldValue.delete(),
      } satisfies DocumentChange<AccountDocument>);
  });
}

export const releaseCommitment = onDocumentUpdated(APPLICATIONS, async ({ params, data }) => {
  const application: Partial<Application> = data?.after.data() ?? {};
  const hasEnded = factsOf(application.status).endedBy && data?.before.get('status') !== application.status;
  if (hasEnded) await release(params.id, application);
});

/** Its company has gone. */
export const releaseLeftCommitment = onDocumentDeleted(APPLICATIONS, ({ params, data }) =>
  release(params.id, data?.data() ?? {}),
);
