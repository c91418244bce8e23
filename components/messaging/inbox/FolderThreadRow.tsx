/*
 * Draws one conversation inside an unfolded folder: title, time, preview and a dot for unread. Two
 * states decide the look, selected and unread, and selected wins wherever both would set the
 * ground or the title. The press layer carries the click and the spoken name, which also tells
 * what the dot shows by colour alone.
 */
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { FolderThread } from '@/services/messaging/inbox/chatFolder';
import { sistemMetni } from '@/utils/messaging/sistemMetni';
import { ACCENTS, type Accent } from './accents';
import { RowTime } from './RowTime';

type FolderThreadRowProps = {
  thread: FolderThread;
  accent: Accent;
  isSelected: boolean;
  onClick: () => void;
};

/**
 * The bar at the left edge is a pseudo-element placed against the row, which therefore has to stay
 * `relative`; its overflow-hidden cuts the bar to the rounded corners.
 */
const SELECTED =
  'bg-[rgba(37,99,235,.12)] before:absolute before:inset-y-0 before:left-0 before:w-1 before:bg-blue-600 dark:bg-[rgba(37,99,235,.28)]';

/** One conversation of an open folder. */
export function FolderThreadRow({ thread, accent, isSelected, onClick }: FolderThreadRowProps) {
  const { title, lastMessage, lastMessageTime, unread } = thread;
  const look = ACCENTS[accent];
  // A selected row gets neither the unread tint nor the hover ground.
  const ground = isSelected ? SELECTED : `${unread ? look.thread : ''} hover:bg-surface-hover`;
  const titleLook = isSelected
    ? 'font-bold text-blue-700 dark:text-blue-300'
    : `${unread ? 'font-bold' : 'font-medium'} text-ink`;
  // For a read thread the time's accent is false, which RowTime shows in grey; an unread one is
  // blue when selected and in the inbox's accent otherwise. A preview that comes out empty is
  // replaced by "Mesaj yok".
  return (
    <li className={`relative ml-[52px] overflow-hidden rounded-lg px-3 py-2 ${ground}`}>
      <PressLayer
        marksInside
        onClick={onClick}
        aria-current={isSelected || undefined}
        aria-label={unread ? tx('{baslik}, okunmamış mesaj var', { baslik: title }) : title}
      />
      <span className="flex items-baseline gap-2">
        <span className={`truncate text-[13.5px]/5 ${titleLook}`}>{title}</span>
        {isSelected && (
          <b className="shrink-0 rounded bg-blue-600 px-1 text-[9px]/3.5 text-white tracking-[.05em]">
            {tx('AÇIK')}
          </b>
        )}
        <RowTime time={lastMessageTime} accent={unread && (isSelected ? 'blue' : accent)} />
      </span>
      <span className="mt-0.5 flex items-center gap-2">
        <span className="truncate pr-1 text-[12.5px]/[18px] text-ink-sub italic">
          {sistemMetni(lastMessage) || tx('Mesaj yok')}
        </span>
        {unread && <i className={`ml-auto size-2 shrink-0 rounded-full ${look.fill}`} />}
      </span>
    </li>
  );
}
