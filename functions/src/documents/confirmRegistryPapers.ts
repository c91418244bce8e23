import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentChange } from '@/services/storedDocument';
import { turkishDay } from '@/utils/dates/turkishDay';
import { confirmedPapers } from '@/utils/documents/confirmedPapers';
import { registryEntries } from '@/utils/documents/registryEntries';
import { accountInShape } from '@/utils/profile/accountInShape';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';

const readRequest = (data: unknown) => ({
  isNewRecord: (data as { isNewRecord?: unknown } | null)?.isNewRecord === true,
});

/**
 * Writes what the state registry says of the caller's papers into their entries, and touches no other. A record that was
 * found just now dates them anew; otherwise only what says something else changes.
 */
export const confirmRegistryPapers = callable(readRequest, ({ isNewRecord }, { uid }) =>
  db.runTransaction(async (transaction) => {
    const account = db.doc(`users/${uid}`);
    // Read anew: an entry written meanwhile on another page must not lose its file.
    const { documents, gemiadamiData }: AccountDocument = accountInShape(
      (await transaction.get(account)).data() ?? {},
    );
    if (!gemiadamiData) return;
    const today = turkishDay(Date.now());
    const changes = isNewRecord
      ? confirmedPapers(gemiadamiData, documents, today)
      : Object.fromEntries(
          Object.entries(registryEntries(documents, gemiadamiData)).map(([id, entry]) => [
            `documents.${id}`,
            entry,
          ]),
        );
    if (Object.keys(changes).length)
      transaction.update(account, changes satisfies DocumentChange<AccountDocument>);
  }),
);
