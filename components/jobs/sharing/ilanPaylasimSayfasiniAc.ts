import type { JobPost } from '@/services/jobs/jobPost';

type Opener = (job: JobPost) => void;
let opener: Opener | null = null;

/** Lets a host show the share sheet from now on, until the returned function is called. */
export function registerSharingHost(mine: Opener) {
  opener = mine;
  return () => {
    if (opener === mine) opener = null; // a host mounted later keeps its place
  };
}

/** Opens the share sheet for a post, from any screen. */
export function ilanPaylasimSayfasiniAc(job: JobPost) {
  if (opener) opener(job);
  else void import('@/services/jobs/ilanPaylas').then(({ sistemIlePaylas }) => sistemIlePaylas(job));
}
