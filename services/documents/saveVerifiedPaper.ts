import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import type { DocumentTypeId } from '@/utils/documents/documentTypes';
import type { PaperFile } from './paperFile';
import { storeDocumentFile } from './storeDocumentFile';
import { updateCrewDocumentFields } from './updateCrewDocumentFields';

/** Stores a paper that nobody needs to look through, and carries it into the crew record. */
export async function saveVerifiedPaper(
  owner: Pick<AccountDocument, 'crewId'> & { uid: string },
  typeId: DocumentTypeId,
  { content, type }: PaperFile,
  entry: DocumentEntry,
) {
  await storeDocumentFile(owner.uid, typeId, content, type);
  await updateAccountNow(owner.uid, { [`documents.${typeId}`]: entry });
  updateCrewDocumentFields(owner, typeId, entry.expiryDate).catch(() => {}); // the paper stands without it
}
