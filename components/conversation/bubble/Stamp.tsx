import { MessageStatusTicks } from './MessageStatusTicks';

/** "room" fills a window, "inbox" stands beside a list: lighter bubbles, times beneath them. */
export type RoomLook = 'room' | 'inbox';

export type StampProps = {
  /** "09:05". */
  time?: string;
  /** Of the reader's own messages, where somebody can read them. */
  status?: 'pending' | 'sent' | 'read';
  onBlue: boolean;
  look: RoomLook;
};

const TICKS = {
  room: { readColor: '#86efac', unreadColor: 'rgba(255,255,255,0.55)', size: 14 },
  inbox: { readColor: '#2563eb', unreadColor: '#94a3b8', pendingColor: '#94a3b8', size: 14 },
};

/** When a message was sent and how far it has come. In a text it takes the last line where that has room. */
export const Stamp = ({ time, status, onBlue, look }: StampProps) => (
  <span
    className={`flex items-center gap-0.5 text-[11px]/4 tabular-nums ${look === 'inbox' ? 'mt-1 px-1' : 'float-right mt-2 ml-2.5'} ${onBlue && look === 'room' ? 'text-blue-50' : 'text-slate-600 dark:text-ink-sub'}`}
  >
    {time}
    {status && (
      <MessageStatusTicks isRead={status === 'read'} pending={status === 'pending'} {...TICKS[look]} />
    )}
  </span>
);
