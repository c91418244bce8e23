import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentDeleted, onDocumentUpdated } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import type { DocumentChange } from '@/services/storedDocument';
import { factsOf } from '@/utils/applications/statusFacts';
import { db, following } from '../shared/backend';

const APPLICATIONS = following('applications/{id}');

const hasEnded = (application: Partial<Application>) => Boolean(factsOf(application.status).endedBy);

/** Who accepted an interview may apply nowhere else. When it comes to nothing, the seafarer is free again. */
export async function release(
  applicationId: string,
  { candidateUid }: Partial<Application>,
  isOver = hasEnded,
): Promise<void> {
  if (!candidateUid) return;
  await db.runTransaction(async (transaction) => {
    const [application, account] = await transaction.getAll(
      db.doc(`applications/${applicationId}`),
      db.doc(`users/${candidateUid}`),
    );
    // The two may have agreed anew before this event came.
    if (application!.exists && !isOver(application!.data()!)) return;
    const stored: AccountDocument = account!.data() ?? {};
    if (stored.activeApplicationLock?.applicationId === applicationId)
      transaction.update(account!.ref, {
        activeApplicationLock: FieldValue.delete(),
      } satisfies DocumentChange<AccountDocument>);
  });
}

/** Keldo may have banned the company before its request was accepted. */
async function hasBannedCompany({ companyUid }: Partial<Application>): Promise<boolean> {
  const company = companyUid ? await db.doc(`users/${companyUid}`).get() : undefined;
  return company?.get('status') === 'banned';
}

export const releaseCommitment = onDocumentUpdated(APPLICATIONS, async ({ params, data }) => {
  const application: Partial<Application> = data?.after.data() ?? {};
  if (data?.before.get('status') === application.status) return;
  if (hasEnded(application)) await release(params.id, application);
  else if (application.applicationLocked && (await hasBannedCompany(application)))
    await release(params.id, application, () => true);
});

/** Its company has gone. */
export const releaseLeftCommitment = onDocumentDeleted(APPLICATIONS, ({ params, data }) =>
  release(params.id, data?.data() ?? {}),
);
