import { readTime } from '@/utils/dates/readTime';

/** A stored moment in milliseconds; 0 when there is none that can be read. */
export const newsTimeMs = (value: unknown) => readTime(value) ?? 0;

/** When an item came to Keldo, else when its outlet published it: its age, and its place in the list. */
export const displayTimeOf = (item: { fetchedAt?: unknown; publishedAt?: unknown }) =>
  newsTimeMs(item.fetchedAt) || newsTimeMs(item.publishedAt);
