import { doc, runTransaction } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import { registryEntries } from '@/utils/documents/registryEntries';

/** Writes what the state registry knows into the entries of its papers, and touches no other. */
export const syncRegistryDocuments = (uid: string) =>
  runTransaction(db, async (transaction) => {
    const account = doc(db, 'users', uid);
    // Read anew: an entry written meanwhile on another page must not lose its file.
    const stored = (await transaction.get(account)).data() as AccountDocument | undefined;
    const changed = Object.entries(registryEntries(stored?.documents, stored?.gemiadamiData));
    if (changed.length)
      transaction.update(
        account,
        Object.fromEntries(changed.map(([id, entry]) => [`documents.${id}`, entry])),
      );
  });
