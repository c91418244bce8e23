import { changeNotifications } from '@/services/notifications/notificationStore';
import { quietly } from '@/utils/quietly';
import { emptySummary } from './chatSummary';
import { deleteMessageForEveryone, fetchOlderMessages } from './messageStore';
import { type Deletion, keepDeletion, settleDeletion, unsentDeletions } from './unsentDeletions';

const running = new Set<string>();

/**
 * Takes a message's text from wherever the other side could read it: the chat, its quotes, the notice, the inbox. Without a
 * line that waits for the next one, also when the program is closed meanwhile. Fails when the backend refuses.
 */
export async function deleteForEveryone(me: string, deletion: Deletion): Promise<void> {
  const { kind, chatId, id, quotes, reader } = deletion;
  if (running.has(id)) return;
  running.add(id);
  keepDeletion(me, deletion);
  try {
    await deleteMessageForEveryone(kind, chatId, id, quotes).catch((error) => {
      settleDeletion(me, deletion);
      throw error;
    });
    if (reader) changeNotifications(reader, { removed: [`message-${id}`] }).catch(quietly);
    try {
      // Others may have written since.
      const [newest] = await fetchOlderMessages(kind, chatId, Number.MAX_SAFE_INTEGER, 1);
      if (newest?.id === id) await emptySummary(deletion);
      settleDeletion(me, deletion);
    } catch (error) {
      // The line has gone again: the rest is done with the next one.
      quietly(error);
    }
  } finally {
    running.delete(id);
  }
}

/** What an earlier visit or a broken line left undone. */
export const deleteWhatWaits = (me: string) =>
  Promise.all(unsentDeletions(me).map((deletion) => deleteForEveryone(me, deletion).catch(quietly)));
