import { useCallback } from 'react';
import { useLoaded } from '@/services/backend/useLoaded';
import type { FeedbackNote } from '@/services/feedback/feedbackNote';

// Fetched when first needed: a guest's screen never loads the backend's client for it.
const store = () => import('@/services/feedback/feedbackNotes');
const read = async (owner: string) => (await store()).readNotes(owner);

/** An owner's notes, newest first, read once and again after each new one. */
export function useFeedbackNotes(owner: string) {
  const { value: notes = [], status, reload } = useLoaded(owner, read);
  const add = useCallback(
    async (note: Pick<FeedbackNote, 'text' | 'page' | 'authorName'>) => {
      const { addNote } = await store();
      await addNote(owner, note);
      reload();
    },
    [owner, reload],
  );
  return { notes, status, reload, add };
}
