/*
 * Builds the menu item that archives a chat or brings it back. Choosing it asks first, then closes
 * the chat, and only then loads the code that writes the change.
 */
import { Archive, ArchiveRestore } from 'lucide-react';
import type { MenuItem } from '@/components/ui/overlays/MenuPanel';
import { tx } from '@/i18n/tx';
import { askInBox } from '@/services/messageBox';
import type { ChatSide } from '@/services/messaging/chatMessage';
import type { InboxEntry } from '@/services/messaging/inbox/inboxEntry';
import { quietly } from '@/utils/quietly';

/** Moves an open chat to the inbox's other half and closes it. What fails leaves it where it is. */
export function archiveItem({ id, isArchived }: InboxEntry, side: ChatSide, close: () => void): MenuItem {
  // Question, label, icon and the value written follow the same flag: an archived entry asks about
  // taking it out and later writes false.
  const question = isArchived
    ? tx('Arşivden Çıkar işlemini onaylıyor musunuz?')
    : tx('Arşive Taşı işlemini onaylıyor musunuz?');
  const archive = async () => {
    if (!askInBox(question)) return;
    // Runs before the import and the write, so the reader does not wait for either.
    close();
    const { archiveChat } = await import('@/services/messaging/inbox/archiveChat');
    await archiveChat(id, side, !isArchived);
  };
  return {
    label: isArchived ? tx('Arşivden Çıkar') : tx('Arşive Taşı'),
    icon: isArchived ? ArchiveRestore : Archive,
    onSelect: () => void archive().catch(quietly),
  };
}
