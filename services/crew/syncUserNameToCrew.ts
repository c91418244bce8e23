import { collection, getDocs, query, where, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import type { CrewMember } from './crewMember';

/** Copies a person's new name into the crew lists of the companies they sail for. Never fails. */
export async function syncUserNameToCrew(uid: string, fullName: string): Promise<void> {
  const name = fullName.trim();
  if (!uid || !name) return;
  try {
    const own = await getDocs(query(collection(db, 'crew'), where('userUid', '==', uid)));
    if (own.empty) return;
    const batch = writeBatch(db);
    for (const member of own.docs) batch.update(member.ref, { name } satisfies DocumentChange<CrewMember>);
    await batch.commit();
  } catch (error) {
    // The person's own account holds the new name; the lists follow at the next change.
    quietly(error);
  }
}
