import { deviceStore } from '@/services/deviceStore';
import { isPublished } from '@/utils/jobs/postFacts';
import type { JobPost } from './jobPost';

/** The newest posts of the last visit: the next one begins with them, whether the backend answers at once or not at all. */
const KEY = 'keldo:jobs:opening';
const LIFETIME = 7 * 86_400_000;

type Stored = { question: string; jobs: JobPost[]; savedAt: number };

function read(): Stored | null {
  const stored = deviceStore.readValue(KEY) as Partial<Stored> | null;
  const isYoung = typeof stored?.savedAt === 'number' && Date.now() - stored.savedAt < LIFETIME;
  return isYoung && Array.isArray(stored.jobs) ? (stored as Stored) : null;
}

/** None when that visit has asked for other posts. Times are plain values. */
export function readOpeningPosts(question: string): JobPost[] {
  const stored = read();
  return stored?.question === question ? stored.jobs.filter(isPublished) : [];
}

export const findOpeningPost = (jobId: string) => read()?.jobs.find(({ id }) => id === jobId);

export const writeOpeningPosts = (question: string, jobs: readonly JobPost[]) =>
  deviceStore.writeValue(KEY, { question, jobs, savedAt: Date.now() });
