import { deviceStore } from '@/services/deviceStore';
import type { ChatThread } from './chatThread';

/** A message that its writer has taken from everybody. */
export type Deletion = ChatThread & {
  id: string;
  /** Those that repeat its text. */
  quotes: readonly string[];
  /** Who may have a notice of it. */
  reader?: string;
};

/** With the id under which the writer acts: another account of this device could not do it. */
const KEY = 'keldo_unsent_deletions_';

export const hasUnsentDeletions = () => deviceStore.keysOf(KEY).length > 0;

export function unsentDeletions(me: string): Deletion[] {
  const stored = deviceStore.readValue(KEY + me);
  return Array.isArray(stored) ? stored : [];
}

const others = (me: string, { id }: Deletion) => unsentDeletions(me).filter((deletion) => deletion.id !== id);

export const keepDeletion = (me: string, deletion: Deletion) =>
  deviceStore.writeValue(KEY + me, [...others(me, deletion), deletion]);

export function settleDeletion(me: string, deletion: Deletion) {
  const left = others(me, deletion);
  if (left.length > 0) deviceStore.writeValue(KEY + me, left);
  else deviceStore.remove(KEY + me);
}
