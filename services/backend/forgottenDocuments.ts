import { deviceStore } from '@/services/deviceStore';

const KEY = 'keldo_forgotten_documents';

/**
 * A running client cannot empty its store of documents, and other pages may use the same one. So whoever leaves only
 * leaves a mark, and the next start begins with an empty store.
 */
export const forgottenDocuments = {
  areThere: () => deviceStore.read(KEY) !== null,
  /** The mark, another one each time. */
  read: () => deviceStore.read(KEY),
  mark: () => forgottenDocuments.areThere() || deviceStore.write(KEY, String(Date.now())),
  unmark: () => deviceStore.remove(KEY),
};
