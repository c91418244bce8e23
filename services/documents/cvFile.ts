import { deleteField } from 'firebase/firestore';
import { deleteObject } from 'firebase/storage';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { callFunction } from '@/services/backend/callFunction';
import { formatDay } from '@/utils/dates/crewDates';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { quietly } from '@/utils/quietly';
import { documentFile, storeDocumentFile } from './storeDocumentFile';

const READING_TIME = 60_000;

/** Puts the CV in the place of the last one, of whose contents nothing stays. */
export async function storeCv(uid: string, file: File): Promise<void> {
  const type = file.type || 'application/pdf';
  await storeDocumentFile(uid, 'cv', file, type);
  const entry: DocumentEntry = {
    hasFile: true,
    date: formatDay(new Date()),
    expiryDate: null,
    status: 'uploaded',
    verificationStatus: 'verified', // nobody reviews a CV
    source: 'user',
    type,
    name: file.name || 'CV',
  };
  await updateAccountNow(uid, { 'documents.cv': entry, cvExtract: deleteField() });
}

/** Lets the backend carry the stored CV's experience and education into the profile. Tells whether it did. */
export const readStoredCv = () =>
  callFunction('keldoCvCikar', {}, READING_TIME).then(
    () => true,
    () => false,
  );

export async function removeCv(uid: string): Promise<void> {
  await updateAccountNow(uid, { 'documents.cv': null, cvExtract: deleteField() });
  await deleteObject(documentFile(uid, 'cv')).catch(quietly); // no entry leads to it any more
}
