import { deleteDoc, doc, serverTimestamp, setDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { NewDocument } from '@/services/storedDocument';
import type { SavedJob } from './savedJob';

const savedJob = (uid: string, jobId: string) => doc(db, 'users', uid, 'favorites', jobId);

export const saveJob = (uid: string, jobId: string) =>
  setDoc(savedJob(uid, jobId), { savedAt: serverTimestamp() } satisfies NewDocument<SavedJob>);
export const unsaveJob = (uid: string, jobId: string) => deleteDoc(savedJob(uid, jobId));
