import type { JobPost } from './jobPost';

export const PAGE_SIZE = 15;

/** The last post of a page: the next one begins behind it. */
export type Cursor = JobPost | null;
export type JobsPage = {
  jobs: JobPost[];
  cursor: Cursor;
  hasMore: boolean;
  /** The backend did not answer; this is what the device remembers. */
  isRemembered: boolean;
};

export const pageOf = (jobs: JobPost[], isRemembered = false): JobsPage => ({
  jobs,
  cursor: jobs.at(-1) ?? null,
  hasMore: jobs.length === PAGE_SIZE,
  isRemembered,
});
