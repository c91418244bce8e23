import { getDocs, type Query } from 'firebase/firestore';
import { isConnected } from './connection';
import { restartClient } from './restartClient';

/** As `getDocs`, but a device that remembers nothing does not know that there is nothing: then it fails. */
export async function readDocs(list: Query) {
  const found = await getDocs(list);
  if (found.metadata.fromCache && isConnected()) await restartClient();
  if (found.empty && found.metadata.fromCache) throw new Error('network unavailable');
  return found;
}
