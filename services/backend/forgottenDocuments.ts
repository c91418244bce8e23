import { deviceStore } from '@/services/deviceStore';

const KEY = 'keldo_forgotten_documents';

/**
 * A running client cannot empty its store of documents, and other pages may use the same one. So whoever leaves only
 * leaves a mark, and the next start begins with an empty store.
 */
export const forgottenDocuments = {
  areThere: () => deviceStore.read(KEY) !== null,
  mark: () => deviceStore.write(KEY, 'true'),
  unmark: () => deviceStore.remove(KEY),
};
