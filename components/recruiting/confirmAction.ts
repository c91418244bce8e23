import { askInBox } from '@/services/messageBox';

/** Asks before something is done that other people notice at once. */
export async function confirmAction(question: string, action: () => unknown): Promise<void> {
  if (askInBox(question)) await action();
}
