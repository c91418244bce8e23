/*
 * Opens the applicants of a job post, either from a post at hand or from a post or application id
 * that has to be looked up first. Both ways end in `load`, which starts the reads and puts their
 * promises into `opening` without waiting for them. `openSought` guards its lookup with the ref
 * `latest`, so that only the newest request opens the window or reports a failure. Closing only
 * turns `open` off; the opening itself stays.
 */
import { useCallback, useRef, useState } from 'react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { showNotice } from '@/components/ui/notices';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { useIsShown, useParams, useWish } from '@/router';
import type { Sought } from '@/services/applications/findPost';
import {
  completeApplicants,
  fillApplicants,
  type KnownAccounts,
  readApplicants,
} from '@/services/applications/readApplicants';
import type { JobPost } from '@/services/jobs/jobPost';
import { markJobApplicantsViewed } from '@/services/jobs/viewedApplicants';
import { failureText } from '@/services/logging/failureText';
import type { ApplicantsWindowProps } from './applicants/ApplicantsWindow';
import type { ApplicantsOpening } from './applicants/applicantWindow';

const ApplicantsWindow = onDemand<ApplicantsWindowProps>(() => import('./applicants/ApplicantsWindow'));

/** The window over a post's applicants. An address with `jobId` or `applicationId` opens it too. */
export function useApplicantsWindow() {
  const companyUid = useCompanyUid();
  const [opening, setOpening] = useState<ApplicantsOpening>();
  const [open, setOpen] = useState(false);
  usePreload(ApplicantsWindow);

  // Held in state without a setter, so one and the same map goes to every stage of every load
  // while the hook is mounted.
  const [accounts] = useState<KnownAccounts>(() => new Map());
  const load = useCallback(
    (post: JobPost, visit: object, applicationId?: string) => {
      markJobApplicantsViewed(companyUid, post);
      // Three stages, each starting from the result of the one before. A rejection in an early
      // stage therefore reaches `complete` as well.
      const applicants = readApplicants(companyUid, post.id, accounts);
      const filled = applicants.then((found) => fillApplicants(found, accounts));
      const complete = filled.then((found) => completeApplicants(found, accounts));
      complete.catch(() => {}); // the window tells, but it may not be there yet
      setOpening({ post, visit, applicationId, applicants, filled, complete });
    },
    [companyUid, accounts],
  );
  const openJobApplicants = useCallback(
    (post: JobPost, applicationId?: string) => {
      // The fresh object marks a new visit. A reload passes on the `visit` it already has, so the
      // two can be told apart by identity.
      load(post, {}, applicationId);
      setOpen(true);
    },
    [load],
  );

  const { items: posts } = useCompanyJobs();
  const isShown = useIsShown();
  const latest = useRef<Sought>(undefined);
  const [isComing, setIsComing] = useState(false);
  /** Also when the post is older than the loaded ones, or deleted. */
  const openSought = async (sought: Sought) => {
    latest.current = sought;
    // Compares the object, not its ids: two requests for the same post are still two, and the
    // first gives way to the second.
    const isWanted = () => latest.current === sought && isShown();
    setIsComing(true);
    try {
      const { jobId, applicationId } = sought;
      // With only an `applicationId`, `jobId` is undefined and matches no listed post, so the
      // lookup runs.
      const post =
        posts.find(({ id }) => id === jobId) ??
        (await (await import('@/services/applications/findPost')).findPost(companyUid, sought));
      if (!isWanted()) return;
      // Sets `open` before the `finally` block ends `isComing`, so `isApplicantsOpen` does not
      // drop to false in between.
      if (post) openJobApplicants(post, applicationId);
      else showNotice(tx('Kayıt bulunamadı'), { tone: 'warn' });
    } catch (error) {
      const again = { label: tx('Tekrar Dene'), onPress: () => void openSought(sought) };
      if (isWanted()) showNotice(failureText(error), { tone: 'danger', action: again });
    } finally {
      // An overtaken request must not end the waiting of the one that replaced it.
      if (latest.current === sought) setIsComing(false);
    }
  };
  const { jobId, applicationId } = useParams();
  useWish(['jobId', 'applicationId'], openSought);
  useWish(['applicationId'], openSought);

  return {
    openJobApplicants,
    openSought,
    /** Also while it is still on its way. */
    isApplicantsOpen: open || isComing || Boolean(jobId || applicationId),
    applicantsWindow: opening && (
      <ApplicantsWindow
        opening={opening}
        onReload={() => load(opening.post, opening.visit)}
        open={open}
        onClose={() => setOpen(false)}
      />
    ),
  };
}
