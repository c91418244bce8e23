/*
 * Draws one page's notes as a scrolling list of cards, in the order in which they arrive.
 * `LoadState` gets the list, a three-row skeleton and an invitation to write the first note.
 */
import { Lightbulb } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';
import { type FeedbackNote, isAnswer } from '@/services/feedback/feedbackNote';
import type { LoadedList } from '@/utils/loading';
import { FeedbackNoteCard } from './FeedbackNoteCard';

type FeedbackHistoryProps = {
  /**
   * Already narrowed to one page by `OwnFeedback`; nothing is filtered or sorted here.
   */
  notes: LoadedList<FeedbackNote>;
  /**
   * Used only by `isAnswer`, which decides for each note whether its card is drawn as support's.
   */
  reader: { name?: string; email?: string | null } | null;
  /**
   * Called by the empty list's button; the sheet answers by changing to its writing tab.
   */
  onWrite: () => void;
};

export const FeedbackHistory = ({ notes, reader, onWrite }: FeedbackHistoryProps) => (
  <LoadState
    list={notes}
    skeleton={<ListSkeleton rows={3} />}
    empty={
      <div className="flex flex-col items-center gap-4 py-10 text-center">
        <Lightbulb aria-hidden strokeWidth={1.5} className="size-12 text-ink-muted" />
        <p className="text-body text-ink-sub">{tx('Bu sayfa için henüz öneri yok.')}</p>
        <Button tone="orange" onClick={onWrite}>
          {tx('İlk öneriyi yaz')}
        </Button>
      </div>
    }
  >
    <ul className="max-h-[400px] space-y-3 overflow-y-auto overscroll-contain">
      {notes.items.map((note) => (
        <FeedbackNoteCard key={note.id} note={note} fromSupport={isAnswer(note, reader)} />
      ))}
    </ul>
  </LoadState>
);
