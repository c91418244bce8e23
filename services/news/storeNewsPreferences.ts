import { type DocumentReference, doc, serverTimestamp, setDoc } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { DEFAULT_NEWS_PREFERENCES, type NewsPreferences } from './newsPreferences';

export const preferencesOf = (uid: string) => doc(db, 'users', uid, 'news_preferences', 'config');

let creating: Promise<void> | null = null;

/** Several parts of a screen find at the same moment that there are none. */
export function createNewsPreferences(config: DocumentReference): Promise<void> {
  creating ??= writeDefaults(config).finally(() => {
    creating = null;
  });
  return creating;
}

/** In a transaction, which has the server's word that there are none: a device may just not know them. */
const writeDefaults = (config: DocumentReference) =>
  transact(async (transaction) => {
    if ((await transaction.get(config)).exists()) return;
    transaction.set(config, {
      ...DEFAULT_NEWS_PREFERENCES,
      updatedAt: serverTimestamp(),
    } satisfies NewDocument<NewsPreferences>);
  });

/** The other fields stay as they are stored. */
export const updateNewsPreferences = (uid: string, change: Partial<NewsPreferences>) =>
  setDoc(
    preferencesOf(uid),
    { ...change, updatedAt: serverTimestamp() } satisfies DocumentChange<NewsPreferences>,
    { merge: true },
  );
