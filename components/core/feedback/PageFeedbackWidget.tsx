import { memo, useState } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { authorNameOf } from '@/services/feedback/feedbackNote';
import { FeedbackButton } from './FeedbackButton';
import type { FeedbackSheetProps } from './FeedbackSheet';
import { useFeedbackNotes } from './useFeedbackNotes';

const FeedbackSheet = onDemand<FeedbackSheetProps>(() => import('./FeedbackSheet'));

export type PageFeedbackWidgetProps = {
  /** The signed-in user, on a seafarer's screen. */
  uid?: string;
  /** The company that the screen works for, on a company's. */
  companyUid?: string;
  /** A key of `FEEDBACK_PAGES`. */
  page: string;
};

/** Lets people suggest something about the screen they are on, and read the answers. Its screen's last child. */
export const PageFeedbackWidget = memo(({ uid, companyUid, page }: PageFeedbackWidgetProps) => {
  const owner = uid || companyUid;
  // Nobody could answer a guest. Another owner starts afresh.
  return owner ? <OwnFeedback key={owner} owner={owner} page={page} /> : null;
});

function OwnFeedback({ owner, page }: { owner: string; page: string }) {
  const { userData } = useAuthData();
  const { notes, status, reload, add } = useFeedbackNotes(owner);
  const [open, setOpen] = useState(false);
  const onClose = () => setOpen(false);
  const isDrawn = useOverlay({ open, onClose });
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
