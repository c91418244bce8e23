import { collection, doc, getDocs, increment, limit, query, updateDoc, where } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import type { CrewMember } from '@/services/crew/crewMember';
import type { DocumentChange } from '@/services/storedDocument';
import { DOC_TO_CREW_FIELD, type DocumentTypeId } from '@/utils/documents/documentTypes';

/** Carries a verified paper into the seafarer's crew record, if there is one. */
export async function updateCrewDocumentFields(
  { uid, crewId }: Pick<AccountDocument, 'crewId'> & { uid: string },
  typeId: DocumentTypeId,
  expiryDate: string | null | undefined,
) {
  const field = DOC_TO_CREW_FIELD[typeId];
  const update = (id: string) =>
    updateDoc(doc(db, 'crew', id), {
      uploadedDocCount: increment(1),
      verifiedDocCount: increment(1),
      ...(field && expiryDate && { [field]: expiryDate }),
    } satisfies DocumentChange<CrewMember>);

  const isDone =
    crewId &&
    (await update(crewId).then(
      () => true,
      () => false, // that record is gone: there may be a newer one
    ));
  if (isDone) return;
  const own = await getDocs(query(collection(db, 'crew'), where('userUid', '==', uid), limit(1)));
  const id = own.docs[0]?.id;
  if (!id) return;
  await update(id);
  await updateDoc(doc(db, 'users', uid), { crewId: id } satisfies DocumentChange<AccountDocument>);
}
