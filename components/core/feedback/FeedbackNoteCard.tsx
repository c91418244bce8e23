/*
 * Draws one note as a list item: who wrote it, its status if that is a known one, its time and its
 * text with the line breaks kept. The caller decides through `fromSupport` whose note it is, which
 * sets both the colours and the name.
 */
import { Clock } from 'lucide-react';
import { tarihMetni } from '@/i18n/tarihMetni';
import { tx, txk } from '@/i18n/tx';
import type { FeedbackNote } from '@/services/feedback/feedbackNote';
import { readTime } from '@/utils/dates/readTime';

/**
 * Keyed by the status as stored in the note. `Partial` makes the lookup possibly undefined, so a
 * status without an entry here draws no badge.
 */
const STATUSES: Partial<Record<string, { label: string; look: string }>> = {
  beklemede: {
    label: txk('Beklemede'),
    look: 'border-amber-500/30 bg-amber-500/10 text-amber-600 dark:text-amber-400',
  },
  inceleniyor: {
    label: txk('İnceleniyor'),
    look: 'border-blue-500/30 bg-blue-500/10 text-blue-600 dark:text-blue-400',
  },
  cozuldu: {
    label: txk('Çözüldü'),
    look: 'border-emerald-500/30 bg-emerald-500/10 text-emerald-600 dark:text-emerald-400',
  },
};

/**
 * The margin leaves a gap on the right, and `ANSWER` leaves one on the left, so the two sides read
 * as a conversation.
 */
const OWN = 'mr-6 border-purple-200 bg-purple-50 dark:border-purple-400/25 dark:bg-purple-500/10';
const ANSWER = 'ml-6 border-green-200 bg-green-50 dark:border-green-400/25 dark:bg-green-500/10';

const TIME = { day: '2-digit', month: 'short', hour: '2-digit', minute: '2-digit' } as const;

export function FeedbackNoteCard({ note, fromSupport }: { note: FeedbackNote; fromSupport: boolean }) {
  const status = STATUSES[note.status ?? ''];
  // Null leaves the clock without a text. The test below is against null because 0 is a valid
  // time, too.
  const time = readTime(note.createdAt);
  return (
    <li className={`rounded-2xl border p-3.5 ${fromSupport ? ANSWER : OWN}`}>
      <p
        className={`font-bold text-[13px]/[18px] ${fromSupport ? 'text-green-700 dark:text-green-400' : 'text-ink'}`}
      >
        {fromSupport ? tx('⚓ Keldo Destek Ekibi') : note.authorName}
      </p>
      <p className="mt-1.5 flex flex-wrap items-center gap-x-2.5 gap-y-1 text-caption text-ink-sub">
        {status && (
          <span
            className={`rounded-full border px-2 py-0.5 font-bold text-[10px]/3.5 uppercase tracking-[.05em] ${status.look}`}
          >
            {tx(status.label)}
          </span>
        )}
        <span className="inline-flex items-center gap-1 tabular-nums">
          <Clock aria-hidden className="size-3.5" />
          {time !== null && tarihMetni(new Date(time), TIME)}
        </span>
      </p>
      <p className="mt-2 whitespace-pre-wrap break-words text-sm">{note.text}</p>
    </li>
  );
}
