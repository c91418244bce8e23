import { deleteField } from 'firebase/firestore';
import { deleteObject, ref } from 'firebase/storage';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { callFunction } from '@/services/backend/callFunction';
import { checkConnection } from '@/services/backend/connection';
import { storage } from '@/services/backend/storage';
import { uploadWithRetry } from '@/services/backend/uploadWithRetry';
import { formatDay } from '@/utils/dates/crewDates';
import type { DocumentEntry } from '@/utils/documents/documentEntry';

const READING_TIME = 60_000;

const fileOf = (uid: string) => ref(storage, `documents/${uid}/cv`);

/** Puts the CV in the place of the last one. */
export async function storeCv(uid: string, file: File): Promise<void> {
  const type = file.type || 'application/pdf';
  const content = new Blob([await file.arrayBuffer()], { type });
  if (!(await checkConnection())) throw new Error('network unavailable'); // an upload would try on for minutes
  await uploadWithRetry(fileOf(uid), content);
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
  await updateAccountNow(uid, { 'documents.cv': entry });
}

/** Lets the backend carry the stored CV's experience and education into the profile. Tells whether it did. */
export const readStoredCv = () =>
  callFunction('keldoCvCikar', {}, READING_TIME).then(
    () => true,
    () => false,
  );

export async function removeCv(uid: string): Promise<void> {
  await updateAccountNow(uid, { 'documents.cv': null, cvExtract: deleteField() });
  await deleteObject(fileOf(uid)).catch(() => {}); // no entry leads to it any more
}
