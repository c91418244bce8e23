/*
 * Draws one folder of an inbox in one of two shapes, chosen by its number of threads. A single
 * thread becomes one row that opens the chat; otherwise the row is a head that asks the parent to
 * toggle, with the threads beneath while unfolded. Both shapes go through Row, which lays out
 * avatar, title, time and second line, so their heights and press area stay alike. Neither
 * unfolding nor selection is kept here: both come in as props and leave as callbacks.
 */
import { ChevronDown, ChevronRight } from 'lucide-react';
import { memo, type ReactNode } from 'react';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { ChatFolder, FolderThread } from '@/services/messaging/inbox/chatFolder';
import { ACCENTS, type Accent } from './accents';
import { FolderThreadRow } from './FolderThreadRow';
import { GroupedChatAvatar } from './GroupedChatAvatar';
import { RowTime } from './RowTime';

type GroupedChatCardProps<Entry> = {
  folder: ChatFolder<Entry>;
  isExpanded: boolean;
  onToggleExpand: (folder: string) => void;
  selectedChatId?: string | null;
  onSelectThread: (thread: FolderThread<Entry>) => void;
  /** The room stands beside the list, which then marks the open chat. */
  isSplit: boolean;
  accent: Accent;
};

/**
 * Fainter than the mark in FolderThreadRow and with a narrower bar. It needs the `relative` and
 * overflow-hidden of Row to sit at the rounded edge.
 */
const SELECTED =
  'bg-[rgba(37,99,235,.06)] before:absolute before:inset-y-0 before:left-0 before:w-[3px] before:bg-blue-600 dark:bg-[rgba(37,99,235,.12)]';

/** One folder of an inbox: a single conversation opens at once, several unfold beneath their common name. */
function Folder<Entry>({ folder, isExpanded, ...rest }: GroupedChatCardProps<Entry>) {
  const { onToggleExpand, selectedChatId, onSelectThread, isSplit, accent } = rest;
  const { id, threads } = folder;
  // Outside the split view nothing is marked, even if selectedChatId matches. The check for an
  // empty id keeps a thread without one from matching an empty selection.
  const isSelected = (thread: FolderThread) => isSplit && thread.id !== '' && thread.id === selectedChatId;
  // Undefined for several threads and also for none; a folder without threads would thus show a
  // head with a count of 0.
  const only = threads.length === 1 ? threads[0] : undefined;
  // With a single thread isExpanded is ignored, so a folder that shrinks to one thread, as a
  // search can cause, shows its chat directly even if it was unfolded before.
  return (
    <div className="relative py-0.5 after:absolute after:right-3 after:bottom-0 after:left-[72px] after:h-px after:bg-line [li:last-child>&]:after:hidden">
      {only ? (
        <SingleThread
          folder={folder}
          thread={only}
          accent={accent}
          isSelected={isSelected(only)}
          onClick={() => onSelectThread(only)}
        />
      ) : (
        <FolderHead
          folder={folder}
          accent={accent}
          isExpanded={isExpanded}
          onClick={() => onToggleExpand(id)}
        />
      )}
      {!only && isExpanded && (
        <ul className="relative pb-2 before:absolute before:top-0 before:bottom-4 before:left-[44px] before:w-0.5 before:rounded-full before:bg-line-strong">
          {threads.map((thread) => (
            <FolderThreadRow
              key={thread.id}
              thread={thread}
              accent={accent}
              isSelected={isSelected(thread)}
              onClick={() => onSelectThread(thread)}
            />
          ))}
        </ul>
      )}
    </div>
  );
}
/**
 * memo would lose the type parameter; the cast gives it back, so onSelectThread keeps the type of
 * the folder's raw entries. The comparison is shallow: callers must pass stable callbacks and
 * unchanged folder objects to gain from it.
 */
export const GroupedChatCard = memo(Folder) as typeof Folder & { displayName?: string };
// React tools would otherwise show the inner name, Folder.
GroupedChatCard.displayName = 'GroupedChatCard';

type HeadProps = { folder: ChatFolder; accent: Accent; onClick: () => void };

/**
 * Joins two sources: the name, the avatar and the time come from the folder, the second line and
 * the unread state from its one thread.
 */
function SingleThread({
  folder,
  thread,
  isSelected,
  ...row
}: HeadProps & { thread: FolderThread; isSelected: boolean }) {
  const { title, lastMessageTime } = folder;
  const { unread } = thread;
  const look = ACCENTS[row.accent];
  // Spoken as folder, then thread, then the unread note, because the dots that show it have no
  // text.
  const name = unread
    ? tx('{grup}, {baslik}, okunmamış mesaj var', { grup: title, baslik: thread.title })
    : `${title}, ${thread.title}`;
  // The time takes the accent while the thread is unread; otherwise `unread && row.accent` is
  // false and it stays grey. aria-current is left undefined, not false, so that the attribute is
  // absent on the other rows.
  return (
    <Row
      {...row}
      folder={folder}
      unread={unread}
      ground={isSelected ? SELECTED : `${unread ? look.row : ''} hover:bg-surface-hover`}
      press={{ 'aria-label': name, 'aria-current': isSelected || undefined }}
      titleLook={unread ? 'font-bold' : 'font-semibold'}
      time={<RowTime time={lastMessageTime} accent={unread && row.accent} />}
    >
      <span className={`truncate text-[13px]/5 ${unread ? 'font-medium text-ink' : 'text-ink-sub'}`}>
        {thread.title}
      </span>
      {unread && <i className={`ml-auto size-2.5 shrink-0 rounded-full ${look.fill}`} />}
    </Row>
  );
}

/**
 * The head shows the state of the whole folder. It is never marked as selected, even when the open
 * chat lies inside; that mark belongs to the thread's row.
 */
function FolderHead({ folder, isExpanded, ...row }: HeadProps & { isExpanded: boolean }) {
  const { title, lastMessageTime, unread, unreadCount = 0, threads } = folder;
  const look = ACCENTS[row.accent];
  const Arrow = isExpanded ? ChevronDown : ChevronRight;
  const parts = { baslik: title, sayi: threads.length };
  // Both forms are full sentences of their own for tx, not one text with a word put in. "Mavi
  // Ufuk" with two threads, unfolded, reads "Mavi Ufuk, 2 sohbet, klasörü kapat".
  const name = isExpanded
    ? tx('{baslik}, {sayi} sohbet, klasörü kapat', parts)
    : tx('{baslik}, {sayi} sohbet, klasörü aç', parts);
  // The number needs both unread and a count above 0: unread with a count of 0 or none still tints
  // the row and puts the dot on the avatar, but shows no figure.
  return (
    <Row
      {...row}
      folder={folder}
      unread={unread}
      ground={`${unread ? look.folder : ''} hover:bg-surface-hover`}
      press={{ 'aria-label': name, 'aria-expanded': isExpanded }}
      titleLook="font-bold"
      time={<RowTime time={lastMessageTime} />}
    >
      <b className={`shrink-0 rounded-full px-2 font-semibold text-[12px]/5 ${look.pill}`}>
        {tx('{threadsSayisi} Sohbet', { threadsSayisi: threads.length })}
      </b>
      <span className="truncate text-[12px]/5 text-ink-sub">
        {isExpanded ? tx('Klasörü kapat') : tx('Klasörü aç')}
      </span>
      <span className="ml-auto flex shrink-0 items-center gap-1 text-ink-sub">
        {unread && unreadCount > 0 && (
          <b
            className={`grid min-h-[max(20px,1.6em)] min-w-[max(20px,1.6em)] place-items-center rounded-full px-1.5 text-[11px]/none tabular-nums ${look.fill}`}
          >
            {unreadCount}
          </b>
        )}
        <Arrow aria-hidden className="-mr-1 size-4.5" />
      </span>
    </Row>
  );
}

/**
 * What differs between the two shapes. `press` goes to the press layer as it is, so its label is
 * the name of the button and has to say all that matters in the row.
 */
type RowProps = HeadProps & {
  unread: boolean;
  ground: string;
  press: { 'aria-label': string; 'aria-current'?: true; 'aria-expanded'?: boolean };
  titleLook: string;
  time: ReactNode;
  /** The second line. */
  children: ReactNode;
};

/**
 * Takes the unread state as a prop and not from the folder, since SingleThread passes that of its
 * thread. The accent is used here for the dot on the avatar alone; the tint of the row arrives
 * ready in `ground`.
 */
function Row({ folder, accent, onClick, unread, ground, press, titleLook, time, children }: RowProps) {
  const { title, avatarPhotoURL, avatarIsSupport } = folder;
  return (
    <div
      className={`relative flex min-h-19 items-center gap-2.5 overflow-hidden rounded-xl px-3 py-3 transition-colors duration-150 ${ground}`}
    >
      <PressLayer marksInside onClick={onClick} {...press} />
      <span className="relative">
        <GroupedChatAvatar name={title} photoURL={avatarPhotoURL} isSupport={avatarIsSupport} />
        {unread && (
          <i
            className={`absolute right-0 bottom-0 size-3.5 rounded-full ring-2 ring-surface ${ACCENTS[accent].fill}`}
          />
        )}
      </span>
      <span className="min-w-0 flex-1">
        <span className="flex items-baseline gap-2">
          <span className={`truncate text-[15px]/5 text-ink ${titleLook}`}>{title}</span>
          {time}
        </span>
        <span className="mt-1 flex items-center gap-2">{children}</span>
      </span>
    </div>
  );
}
