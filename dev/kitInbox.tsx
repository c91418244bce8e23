/*
 * Shows one set of chat folders in two inboxes that differ in accent. The helpers build threads
 * and wrap them into folders once, when the module loads, and both inboxes read that shared list.
 * Which folder is open and which thread is selected is kept by each Inbox separately, so a click
 * in one leaves the other alone.
 */
import { useState } from 'react';
import type { Accent } from '@/components/messaging/inbox/accents';
import { GroupedChatCard } from '@/components/messaging/inbox/GroupedChatCard';
import type { ChatFolder, FolderThread } from '@/services/messaging/inbox/chatFolder';
import pruva from './pictures/pruva.svg';
import selin from './pictures/selin.svg';
import { Sample } from './Sample';

const HOUR = 3_600_000;
/**
 * Takes the age in hours and counts back from the moment the module loads. The cast is needed
 * because only these fields are filled in.
 */
const thread = (id: string, title: string, hours: number, lastMessage: string, unread = false) =>
  ({ id, title, lastMessage, unread, lastMessageTime: Date.now() - hours * HOUR, raw: id }) as FolderThread;

/**
 * Needs at least one thread, newest first, because threads[0] supplies the time of the folder. The
 * title doubles as id, so titles must differ. With one unread thread out of two, unread is true
 * and unreadCount is 1; fields in more are spread last and win.
 */
const folder = (title: string, threads: FolderThread[], more?: Partial<ChatFolder>): ChatFolder => ({
  ...{ id: title, title, threads, lastMessageTime: threads[0]!.lastMessageTime },
  unread: threads.some(({ unread }) => unread),
  unreadCount: threads.filter(({ unread }) => unread).length,
  ...more,
});

const FOLDERS = [
  folder(
    'Pruva Tanker İşletmeciliği',
    [
      thread('p1', '3. Kaptan, kimyasal tanker', 1, 'Kontrat taslağını gönderiyorum, 6 aylık', true),
      thread('p2', 'Vardiya Zabiti, ürün tankeri', 30, '📄 Belge gönderildi'),
    ],
    { avatarPhotoURL: pruva },
  ),
  folder('Selin Yelken', [thread('s', 'Direkt Mesaj', 26, 'Merhaba', true)], { avatarPhotoURL: selin }),
  folder('Keldo Resmî Destek', [thread('k', 'Yönetici Mesajı', 80, '')], { avatarIsSupport: true }),
  folder('Kaan Fener', [thread('f', '2. Mühendis (2nd Engineer)', 300, '')]),
];

/** The folders of both inboxes. */
export const KitInbox = () => (
  <Sample title="Gelen kutusu" className="grid items-start gap-6 lg:grid-cols-2">
    <Inbox accent="blue" />
    <Inbox accent="orange" />
  </Sample>
);

function Inbox({ accent }: { accent: Accent }) {
  // Holds the id of the open folder, which equals its title. At most one is open, and the empty
  // string matches none.
  const [open, setOpen] = useState('Pruva Tanker İşletmeciliği');
  const [selected, setSelected] = useState('p2');
  return (
    <ul className="max-w-90 rounded-2xl border border-line bg-surface p-1">
      {FOLDERS.map((one) => (
        <li key={one.id}>
          <GroupedChatCard
            folder={one}
            accent={accent}
            isSplit
            isExpanded={one.id === open}
            onToggleExpand={(id) => setOpen(id === open ? '' : id)}
            selectedChatId={selected}
            onSelectThread={({ id }) => setSelected(id)}
          />
        </li>
      ))}
    </ul>
  );
}
