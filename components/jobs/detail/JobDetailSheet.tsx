/*
 * Shows a post in a sheet over the current screen and lets the visitor apply, save or share there.
 * `JobDetailSheet` decides whether there is anything to show, and `OpenSheet` holds the state of
 * one opened post. The company is fetched first for its name, which goes into the application as
 * well as the header. `useApplying` runs the application, and a sent one swaps header, body and
 * footer for `ApplicationSent`. From then on closing follows a different path, by way of
 * `leaveSuccess`.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Bookmark, BookmarkCheck, Share2, X } from 'lucide-react';
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { IlanPaylasimSayfasi } from '@/components/jobs/sharing/IlanPaylasimSayfasi';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { useRouter } from '@/router';
import { findApplications } from '@/services/applications/sendApplication';
import type { JobPost } from '@/services/jobs/jobPost';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { calculateMatchScore } from '@/utils/jobs/matchScore';
import { isPublished } from '@/utils/jobs/postFacts';
import { ApplicationSent } from './ApplicationSent';
import type { Applicant } from './BasvuruEksikModal';
import { OverPhotoButton } from './OverPhotoButton';
import { SheetBody } from './SheetBody';
import { SheetFooter } from './SheetFooter';
import { SheetHeader } from './SheetHeader';
import { tellInSheet } from './sheetApplying';
import { useApplying } from './useApplying';
import { useSheetCompany } from './useSheetCompany';

/**
 * The caller owns visibility: the sheet asks to be closed through `onClose` and stays until
 * `visible` turns false or the post goes.
 */
type JobDetailSheetProps = {
  visible: boolean;
  job?: JobPost | null;
  /** The live account document. */
  user?: Applicant | null;
  onClose: () => void;
  /** Ids of the posts that the seafarer has applied to. */
  myApplications?: readonly string[];
  /**
   * Called once the application is stored, while the sheet is still open with its success screen.
   */
  onApplySuccess?: (jobId: string) => void;
  /** In place of the way to the profile's page. */
  onProfiliTamamla?: () => void;
  isSaved?: boolean;
  /** Brings the save button. */
  onToggleSave?: (jobId: string) => void;
};

/**
 * Milliseconds between leaving the success screen and telling the caller to close.
 */
const CLOSING = 150;

/** One post over the current screen, with a way to apply that doesn't leave it. */
export function JobDetailSheet({ visible, job, ...rest }: JobDetailSheetProps) {
  // Called while hidden too, as hooks must run on each render; `open` tells it whether the sheet
  // counts.
  useOverlay({ open: visible, onClose: rest.onClose });
  // The key gives another post a fresh `OpenSheet`. Without it, the success screen or an open
  // sharing page would carry over from the post before.
  return visible && job ? <OpenSheet key={job.id} job={job} {...rest} /> : null;
}

/**
 * `visible` is settled by now and `job` is certain, so the code below needs no check for either.
 */
type OpenSheetProps = Omit<JobDetailSheetProps, 'visible' | 'job'> & { job: JobPost };

function OpenSheet({ job, user = null, onClose, myApplications = [], ...rest }: OpenSheetProps) {
  const router = useRouter();
  const { showAlert } = useAlert();
  const company = useSheetCompany(job);
  const [isSent, setSent] = useState(false);
  const [isSharing, setSharing] = useState(false);
  const { id } = job;
  // `calculateMatchScore` takes the post first, while `rankMatchScore` on the post's page takes
  // the profile first. `companyName` passes on the fetched name, so the application doesn't depend
  // on the one written in the post.
  const applying = useApplying({
    ...{ job, user, matchScore: calculateMatchScore(job, user), companyName: company.name },
    isApplied: myApplications.includes(id),
    // Stricter than the post's own page: who withdrew does not apply again here.
    hasEarlier: async ({ uid }) => (await findApplications(id, uid)).some(isTakenUp),
    // The sheet is closed first, so it doesn't stay over the profile. A caller with its own way
    // there replaces the route.
    profileGit: () => {
      onClose();
      if (rest.onProfiliTamamla) rest.onProfiliTamamla();
      else router.push('/career?tab=edit');
    },
    onOutcome(outcome) {
      // Everything but a sent application ends in a message, and the sheet stays as it is.
      if (outcome.how !== 'sent') return tellInSheet(outcome, showAlert);
      rest.onApplySuccess?.(id);
      setSent(true);
    },
  });
  // Used by the success screen's button and by Escape. The caller hears of the closing 150 ms
  // later, which is why the test waits for `onClose`.
  const leaveSuccess = () => {
    setSent(false);
    setTimeout(onClose, CLOSING);
  };
  return (
    <Dialog.Root
      open
      onOpenChange={(next, { reason }) => {
        // The dialog is rendered with a fixed `open`, so this handler just passes on wishes to
        // close; the caller's `visible` does the rest.
        if (next) return;
        // Before sending, any way of closing will do. Afterwards a press beside the sheet is
        // ignored and Escape still works, so the success message isn't lost by a stray tap.
        if (!isSent) onClose();
        else if (reason === 'escape-key') leaveSuccess();
      }}
    >
      <Dialog.Portal>
        <Dialog.Backdrop className={`${WHOLE_WINDOW} bg-black/60`} style={{ zIndex: LAYERS.sheet }} />
        <Dialog.Viewport
          className={`${WHOLE_WINDOW} flex items-end md:items-center md:justify-center md:p-6`}
          style={{ zIndex: LAYERS.sheet }}
        >
          <Dialog.Popup
            aria-label={job.title}
            className="relative flex h-[85%] w-full flex-col overflow-hidden rounded-t-[28px] md:h-auto md:max-h-full md:max-w-180 md:rounded-[28px] bg-canvas text-ink shadow-panel outline-none dark:bg-card"
          >
            <WindowMark name="foot-covered" />
            {isSent ? (
              <ApplicationSent
                place="sheet"
                jobTitle={job.title}
                companyName={company.name}
                onDone={leaveSuccess}
              />
            ) : (
              <>
                <SheetHeader job={job} company={company} isApplied={applying.applied}>
                  {rest.onToggleSave && (
                    <OverPhotoButton
                      icon={rest.isSaved ? BookmarkCheck : Bookmark}
                      label={rest.isSaved ? 'Favorilerden çıkar' : 'Favorilere ekle'}
                      onClick={() => rest.onToggleSave?.(id)}
                      className={`mr-auto ${rest.isSaved ? 'bg-amber-300/25! text-amber-300!' : ''}`}
                    />
                  )}
                  {isPublished(job) && (
                    <OverPhotoButton icon={Share2} label="İlanı paylaş" onClick={() => setSharing(true)} />
                  )}
                  <OverPhotoButton icon={X} label="Kapat" onClick={onClose} />
                </SheetHeader>
                <SheetBody job={job} isApplied={applying.applied} />
                <SheetFooter {...applying} />
              </>
            )}
            {applying.eleman}
            <IlanPaylasimSayfasi ilan={job} acik={isSharing} onKapat={() => setSharing(false)} katman />
          </Dialog.Popup>
        </Dialog.Viewport>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
