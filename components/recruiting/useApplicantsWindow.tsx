import { useCallback, useState } from 'react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useParams, useWish } from '@/router';
import {
  completeApplicants,
  fillApplicants,
  type KnownAccounts,
  readApplicants,
} from '@/services/applications/readApplicants';
import type { JobPost } from '@/services/jobs/jobPost';
import { markJobApplicantsViewed } from '@/services/jobs/viewedApplicants';
import type { ApplicantsWindowProps } from './applicants/ApplicantsWindow';
import type { ApplicantsOpening } from './applicants/applicantWindow';
import { useCompanyPost } from './useCompanyPost';

const ApplicantsWindow = onDemand<ApplicantsWindowProps>(() => import('./applicants/ApplicantsWindow'));

/** The window over a post's applicants. An address with `jobId` opens it too, and perhaps one of them. */
export function useApplicantsWindow() {
  const companyUid = useCompanyUid();
  const [opening, setOpening] = useState<ApplicantsOpening>();
  const [open, setOpen] = useState(false);
  usePreload(ApplicantsWindow);

  const [accounts] = useState<KnownAccounts>(() => new Map());
  const load = useCallback(
    (post: JobPost, applicationId?: string) => {
      markJobApplicantsViewed(companyUid, post.id);
      const applicants = readApplicants(companyUid, post.id, accounts);
      const filled = applicants.then((found) => fillApplicants(found, accounts));
      const complete = filled.then((found) => completeApplicants(found, accounts));
      complete.catch(() => {}); // the window tells, but it may not be there yet
      setOpening({ post, applicationId, applicants, filled, complete });
    },
    [companyUid, accounts],
  );
  const openJobApplicants = useCallback(
    (post: JobPost, applicationId?: string) => {
      load(post, applicationId);
      setOpen(true);
    },
    [load],
  );

  const { jobId } = useParams();
  const { post: asked } = useCompanyPost(jobId);
  useWish(
    ['jobId', 'applicationId'],
    ({ applicationId }) => openJobApplicants(asked!, applicationId),
    Boolean(asked),
  );

  return {
    openJobApplicants,
    /** Also while it is still on its way. */
    isApplicantsOpen: open || Boolean(jobId),
    applicantsWindow: opening && (
      <ApplicantsWindow
        opening={opening}
        onReload={() => load(opening.post)}
        open={open}
        onClose={() => setOpen(false)}
      />
    ),
  };
}
