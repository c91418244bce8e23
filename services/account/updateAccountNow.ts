import { doc } from 'firebase/firestore';
import { checkConnection } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { DocumentChange } from '@/services/storedDocument';
import type { AccountDocument } from './accountDocument';

/**
 * For a change on which the next step relies: it fails at once without a connection, where a plain write would
 * wait without end and arrive after all. A change may depend on what is stored at that moment.
 */
export async function updateAccountNow(
  uid: string,
  change: DocumentChange<AccountDocument> | ((stored: AccountDocument) => DocumentChange<AccountDocument>),
) {
  if (!(await checkConnection())) throw new Error('network unavailable');
  const account = doc(db, 'users', uid);
  await transact(
    async (transaction) =>
      void transaction.update(
        account,
        typeof change === 'function'
          ? change((await transaction.get(account)).data() as AccountDocument)
          : change,
      ),
    { maxAttempts: 2 },
  );
}
