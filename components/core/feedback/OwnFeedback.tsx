/*
 * Joins the floating button to the feedback sheet for one owner and one page. The owner's notes
 * are loaded once here and narrowed to the page, and both the button's count and the sheet's
 * history come from that same list.
 */
import { useState } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { authorNameOf } from '@/services/feedback/feedbackNote';
import { FeedbackButton } from './FeedbackButton';
import type { FeedbackSheetProps } from './FeedbackSheet';
import { useFeedbackNotes } from './useFeedbackNotes';

/**
 * Loaded through a dynamic import, so the sheet's code is not part of this module.
 */
const FeedbackSheet = onDemand<FeedbackSheetProps>(() => import('./FeedbackSheet'));

export type OwnFeedbackProps = { owner: string; page: string };

export default function OwnFeedback({ owner, page }: OwnFeedbackProps) {
  const { userData } = useAuthData();
  const { notes, status, reload, add } = useFeedbackNotes(owner);
  const [open, setOpen] = useState(false);
  const onClose = () => setOpen(false);
  // Mounting follows `isDrawn` and visibility follows `open`, so the sheet can stay mounted while
  // it is closed.
  const isDrawn = useOverlay({ open, onClose });
  // `filter` keeps the order, so the notes stay newest first.
  const pageNotes = notes.filter((note) => note.page === page);
  return (
    <>
      <FeedbackButton count={pageNotes.length} open={open} onPress={() => setOpen(true)} />
      {isDrawn && (
        <FeedbackSheet
          open={open}
          onClose={onClose}
          page={page}
          notes={{ items: pageNotes, status, reload }}
          reader={userData}
          send={(text) => add({ text, page, authorName: authorNameOf(userData) })}
        />
      )}
    </>
  );
}
