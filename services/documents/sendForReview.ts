import { collection, deleteField, doc, getDocs, query, serverTimestamp, where } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { DOCUMENT_TITLES, type DocumentTypeId } from '@/utils/documents/documentTypes';
import type { ReviewItem } from './reviewItem';

type Sender = Pick<AccountDocument, 'firstName' | 'lastName' | 'email'> & { uid: string };

const ITEMS = 'user_documents';

/** The newest item of this paper that is not approved yet: it is sent again in place of a second one. */
async function findOpenItem(uid: string, typeId: DocumentTypeId) {
  const ofPaper = query(
    collection(db, ITEMS),
    where('userId', '==', uid),
    where('documentKey', '==', typeId),
  );
  const timeOf = (item: { get: (field: string) => unknown }) => readTime(item.get('uploadedAt')) ?? 0;
  return (await getDocs(ofPaper)).docs
    .sort((a, b) => timeOf(b) - timeOf(a))
    .find((item) => item.get('status') !== 'approved')?.ref;
}

/**
 * Writes a stored paper's entry and puts it before Keldo's staff: both or neither, since a paper that waits without
 * anybody knowing could not be sent again.
 */
export async function sendForReview(sender: Sender, typeId: DocumentTypeId, entry: DocumentEntry) {
  const { uid, firstName, lastName, email } = sender;
  const { expiryDate = null, issueDate, documentNumber } = entry;
  const fields = {
    userName: [firstName, lastName].filter(Boolean).join(' ').trim(),
    userEmail: email ?? '',
    documentType: DOCUMENT_TITLES[typeId],
    fileName: entry.name ?? typeId,
    mimeType: entry.type ?? 'image/jpeg',
    status: 'pending',
    expiryDate,
    ...(!entry.autoExpiry && { issueDate, documentNumber }),
    rejectionNote: null,
    uploadedAt: serverTimestamp(),
  } satisfies DocumentChange<ReviewItem>;
  const openItem = await findOpenItem(uid, typeId);
  const newItem = doc(collection(db, ITEMS)); // the same for a further attempt, after a lost answer
  await transact(async (transaction) => {
    const found = openItem && (await transaction.get(openItem));
    if (found?.exists() && found.get('status') !== 'approved')
      transaction.update(found.ref, { ...fields, documentUrl: deleteField() });
    else
      transaction.set(newItem, {
        userId: uid,
        documentKey: typeId,
        ...fields,
      } satisfies NewDocument<ReviewItem>);
    transaction.update(doc(db, 'users', uid), { [`documents.${typeId}`]: entry });
  });
}
