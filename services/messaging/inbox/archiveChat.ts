import { doc, updateDoc } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import type { ChatSide } from '../chatMessage';
import { threadOf } from '../chatThread';

const FIELDS = { candidate: 'deletedByCandidate', company: 'archived' } as const;

/** Moves a chat to the other half of one side's inbox; the other side's stays as it is. */
export function archiveChat(id: string, side: ChatSide, isArchived: boolean): Promise<void> {
  const { collection, chatId } = threadOf(id);
  const change = { [FIELDS[side]]: isArchived } satisfies DocumentChange<Application>;
  return updateDoc(doc(db, collection, chatId), change);
}
