import { useCallback, useEffect, useRef, useState } from 'react';
import type { FeedbackNote } from '@/services/feedback/feedbackNote';

// Fetched when first needed: a guest's screen never loads the backend's client for it.
const store = () => import('@/services/feedback/feedbackNotes');

/** An owner's newest notes, read once and again after each new one. */
export function useFeedbackNotes(owner: string) {
  const [notes, setNotes] = useState<FeedbackNote[]>([]);
  const [loading, setLoading] = useState(true);
  const latest = useRef(0);

  const load = useCallback(async () => {
    const mine = ++latest.current;
    setLoading(true);
    const found = await store()
      .then(({ readNewestNotes }) => readNewestNotes(owner))
      .catch(() => null);
    if (mine !== latest.current) return;
    if (found) setNotes(found);
    setLoading(false);
  }, [owner]);
  useEffect(() => {
    void load();
    return () => {
      latest.current++;
    };
  }, [load]);

  const add = useCallback(
    async (note: Pick<FeedbackNote, 'text' | 'page' | 'authorName'>) => {
      const { addNote } = await store();
      await addNote(owner, note);
      void load();
    },
    [owner, load],
  );
  return { notes, loading, add };
}
