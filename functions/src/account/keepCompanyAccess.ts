import { isDeepStrictEqual } from 'node:util';
import { onDocumentDeleted, onDocumentWritten } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { AccessToSeafarer } from '@/services/company/accessToSeafarer';
import type { CrewMember } from '@/services/crew/crewMember';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { db, following } from '../shared/backend';
import { writeAll } from '../shared/writeAll';

type Pair = Pick<AccessToSeafarer, 'companyUid' | 'uid'>;

const pairOf = (companyUid?: string, uid?: string | null): Pair | undefined =>
  companyUid && uid ? { companyUid, uid } : undefined;

const applicantOf = (application: Partial<Application> = {}) =>
  isTakenUp(application) ? pairOf(application.companyUid, application.candidateUid) : undefined;
const memberOf = ({ companyUid, userUid }: Partial<CrewMember> = {}) => pairOf(companyUid, userUid);

const accounts = db.collection('users');
const records = db.collection('companyAccess');

/** Worked out anew each time, because events may arrive twice and in any order. */
async function updateAccess({ companyUid, uid }: Pair): Promise<void> {
  const record = records.doc(`${companyUid}_${uid}`);
  const ofCompany = (collection: string) => db.collection(collection).where('companyUid', '==', companyUid);
  await db.runTransaction(async (transaction) => {
    const [stored, company, seafarer, applications, crew] = await Promise.all([
      transaction.get(record),
      transaction.get(accounts.doc(companyUid)),
      transaction.get(accounts.doc(uid)),
      transaction.get(ofCompany('applications').where('candidateUid', '==', uid)),
      transaction.get(ofCompany('crew').where('userUid', '==', uid).limit(1)),
    ]);
    const applied = applications.docs.some((application) => applicantOf(application.data()));
    const open = applied || !crew.empty;
    const known = applied || stored.get('known') === true;
    if (company.exists && seafarer.exists && (open || known))
      transaction.set(record, { companyUid, uid, open, known } satisfies AccessToSeafarer);
    else transaction.delete(record);
  });
}

/** Keeps what a company may do with the accounts that these documents link to it. */
const keepAccess = <Document>(document: string, linkOf: (stored?: Document) => Pair | undefined) =>
  onDocumentWritten(following(document), async ({ data }) => {
    const before = linkOf(data?.before.data() as Document | undefined);
    const after = linkOf(data?.after.data() as Document | undefined);
    // Most changes, such as each chat message, leave the link as it is.
    if (isDeepStrictEqual(before, after)) return;
    for (const link of [before, after]) if (link) await updateAccess(link);
  });

export const keepAccessToApplicant = keepAccess('applications/{id}', applicantOf);
export const keepAccessToCrew = keepAccess('crew/{id}', memberOf);

/** Nothing is kept on a person or a company whose account is gone. */
export const forgetCompanyAccess = onDocumentDeleted(
  following('users/{uid}'),
  async ({ params: { uid } }) => {
    const found = await Promise.all(
      (['uid', 'companyUid'] as const).map((side) => records.where(side, '==', uid).get()),
    );
    if ((await accounts.doc(uid).get()).exists) return; // registered again meanwhile
    const kept = found.flatMap(({ docs }) => docs);
    await writeAll(kept, (writer, { ref }) => writer.delete(ref));
  },
);
