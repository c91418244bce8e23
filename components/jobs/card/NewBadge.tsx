import { useEffect, useRef, useState } from 'react';
import { useFocusEffect } from '@/router';
import type { JobPost } from '@/services/jobs/jobPost';
import { hasViewedJob, markJobViewed } from '@/services/jobs/viewedJobs';
import { isFresh } from './jobCardTexts';

const LOOKING = 500;
const FADE = 400;

/** Stays while its reader looks at the list and is gone when they come back to it. */
export function NewBadge({ job }: { job: JobPost }) {
  const { id } = job;
  const [isShown, setShown] = useState(() => id !== '' && isFresh(job) && !hasViewedJob(id));
  const badge = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => markJobViewed(id), LOOKING);
    return () => clearTimeout(timer);
  }, [id, isShown]);

  useFocusEffect(() => {
    if (!badge.current || !hasViewedJob(id)) return;
    badge.current.animate({ opacity: [1, 0] }, { duration: FADE, fill: 'forwards' }).onfinish = () =>
      setShown(false);
  }, [id]);

  if (!isShown) return null;
  return (
    <>
      {/* Keeps the badge on the line of the last word. */}
      {'\u00a0'}
      <span
        ref={badge}
        className="relative -top-[1.5px] rounded-md bg-blue-600 ml-0.5 px-1.5 py-0.5 font-bold text-[10px]/none text-white tracking-[.04em]"
      >
        YENİ
      </span>
    </>
  );
}
