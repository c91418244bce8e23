import { Lightbulb } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { type FeedbackNote, isAnswer } from '@/services/feedback/feedbackNote';
import { FeedbackNoteCard } from './FeedbackNoteCard';

type FeedbackHistoryProps = {
  notes: readonly FeedbackNote[] | null;
  reader: { name?: string; email?: string | null } | null;
  onWrite: () => void;
};

export function FeedbackHistory({ notes, reader, onWrite }: FeedbackHistoryProps) {
  if (!notes)
    return (
      <p role="status" className="py-16 text-center text-ink-sub text-sm">
        {tx('Yükleniyor...')}
      </p>
    );
  if (notes.length === 0)
    return (
      <div className="flex flex-col items-center gap-4 py-10 text-center">
        <Lightbulb aria-hidden strokeWidth={1.5} className="size-12 text-ink-muted" />
        <p className="text-body text-ink-sub">{tx('Bu sayfa için henüz öneri yok.')}</p>
        <Button tone="orange" onClick={onWrite}>
          {tx('İlk öneriyi yaz')}
        </Button>
      </div>
    );
  return (
    <ul className="max-h-[400px] space-y-3 overflow-y-auto overscroll-contain">
      {notes.map((note) => (
        <FeedbackNoteCard key={note.id} note={note} fromSupport={isAnswer(note, reader)} />
      ))}
    </ul>
  );
}
