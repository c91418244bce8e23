/*
 * Lists earlier conversations in a sheet, with the current one marked and a button on each row to
 * delete it. The sheet holds no state: choosing and deleting are reported to the caller, and the
 * rows follow the sessions it passes in.
 */
import { Trash2 } from 'lucide-react';
import { IconButton } from '@/components/ui/IconButton';
import { ListRow } from '@/components/ui/ListRow';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { AiChatSession } from '@/services/career/aiChat';
import { readTime } from '@/utils/dates/readTime';

type SessionHistorySheetProps = {
  visible: boolean;
  onClose: () => void;
  /** Newest first. */
  sessions: readonly AiChatSession[];
  /**
   * Null marks no row as current.
   */
  currentSessionId: string | null;
  onSelect: (id: string) => void;
  onDelete: (id: string) => void;
};

/**
 * Built once for all rows, because creating a formatter costs far more than using it. It writes in
 * the time zone of the device.
 */
const moment = new Intl.DateTimeFormat('tr', {
  day: '2-digit',
  month: '2-digit',
  year: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
});

/** Earlier conversations with the mentor. */
export function SessionHistorySheet({
  visible,
  onClose,
  sessions,
  currentSessionId,
  onSelect,
  onDelete,
}: SessionHistorySheetProps) {
  // Choosing a conversation also closes the sheet, whereas deleting one leaves it open for more.
  const choose = (id: string) => {
    onSelect(id);
    onClose();
  };
  return (
    <Sheet
      open={visible}
      onClose={onClose}
      title="Sohbet Geçmişi"
      detail="Geçmiş sohbetlerinizi yönetin ve geçiş yapın"
      height="max-h-[80%]"
    >
      {sessions.length === 0 && (
        <p className="py-10 text-center text-body text-ink-sub">Geçmiş sohbet bulunamadı.</p>
      )}
      <ul className="space-y-1">
        {sessions.map(({ id, title, lastUpdatedAt }) => {
          // Null when no time can be read, and the row then has no subtitle. The test is against
          // null, since a time of 0 is a valid moment that a plain truth test would drop.
          const time = readTime(lastUpdatedAt);
          return (
            <li key={id}>
              <ListRow
                title={<span className="block truncate">{title}</span>}
                subtitle={time !== null && moment.format(time)}
                selected={id === currentSessionId}
                onClick={() => choose(id)}
                end={
                  <IconButton
                    icon={Trash2}
                    label={`${title} sohbetini sil`}
                    tone="danger"
                    className="z-1"
                    onClick={() => onDelete(id)}
                  />
                }
              />
            </li>
          );
        })}
      </ul>
    </Sheet>
  );
}
