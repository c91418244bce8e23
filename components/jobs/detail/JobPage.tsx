/*
 * Puts one post on screen by the id in the route and picks what stands there instead while it
 * can't be shown. `useJobPage` delivers the post with its details, which pass through to
 * `JobView`. A sent application replaces the whole window with `ApplicationSent`. Closing is
 * shared by all of these views through `useClosing`.
 */
import { useRef, useState } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { CloseButton } from '@/components/ui/CloseButton';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { useFocusEffect, useParams, useRouter } from '@/router';
import { leaveForJobs } from '@/services/jobs/leaveForJobs';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { JobSkeleton } from './JobSkeleton';
import { JobView } from './JobView';
import { JobWindow } from './JobWindow';
import { useJobPage } from './useJobPage';

/**
 * Loaded apart from the page and preloaded below, so it is likely to be there once an application
 * has gone out.
 */
const ApplicationSent = onDemand(async () => ({
  default: (await import('./ApplicationSent')).ApplicationSent,
}));

/** One post, with the way to apply. */
export function JobPage() {
  const { id } = useParams<{ id: string }>();
  const { userData } = useAuthData();
  const { job, loading, isCutOff, retry, ...details } = useJobPage(id);
  const [isSent, setSent] = useState(false);
  const close = useClosing();
  usePreload(ApplicationSent);
  // The screen may live on in the history, and then shows the next visit too.
  useFocusEffect(() => () => setSent(false), []);

  // Stands after the hooks, which must run in the same order on each render. Below, a post at hand
  // wins over a broken connection, and a post counts as missing when loading has ended with
  // neither.
  if (job && isSent)
    return (
      <ApplicationSent
        place="page"
        jobTitle={job.title || job.position}
        companyName={companyNameOf(job)}
        onDone={close}
      />
    );
  return (
    <JobWindow label={job?.title || job?.position || tx('İş İlanı')} onClose={close}>
      {job ? (
        <JobView job={job} {...details} seafarer={userData} onClose={close} onSent={() => setSent(true)} />
      ) : isCutOff ? (
        <>
          <CloseButton onClick={close} className="absolute top-5 right-4" />
          <LoadFailed isPage onRetry={retry} />
        </>
      ) : (
        <Waiting isMissing={!loading} />
      )}
    </JobWindow>
  );
}

/** Long enough to read why the page leaves. */
const MISSING_SHOWN_FOR = 2000;

function Waiting({ isMissing }: { isMissing: boolean }) {
  const router = useRouter();
  useFocusEffect(() => {
    if (!isMissing) return;
    // `setTimeout` hands `router.replace` to `leaveForJobs` as its argument. Replacing keeps the
    // dead address out of the history.
    const leaving = setTimeout(leaveForJobs, MISSING_SHOWN_FOR, router.replace);
    // Stops the redirect when the visitor leaves within the two seconds or the post turns up after
    // all.
    return () => clearTimeout(leaving);
  }, [isMissing, router]);
  if (!isMissing) return <JobSkeleton label={tx('Yükleniyor...')} />;
  return (
    <div className="m-auto grid justify-items-center gap-4 p-6 text-center text-ink-sub">
      <Spinner className="size-10" />
      <p role="status">{tx('İlan bulunamadı, yönlendiriliyorsunuz...')}</p>
    </div>
  );
}

/** Back to where the post was opened, once: a second press must not leave that screen too. */
function useClosing() {
  const router = useRouter();
  // A ref changes at once, without a render, so a second press in the same moment already sees it.
  const isClosing = useRef(false);
  // The screen can be kept in the history, and its close button has to work again on return.
  useFocusEffect(() => {
    isClosing.current = false;
  }, []);
  return () => {
    if (isClosing.current) return;
    isClosing.current = true;
    // Opened directly, the page has no screen to go back to, and the job list takes its place.
    if (router.canGoBack()) router.back();
    else router.replace('/jobs');
  };
}
