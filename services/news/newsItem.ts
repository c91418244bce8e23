import type { StoredTime } from '@/utils/dates/readTime';

export type NewsSource = { title?: string; site?: string; url?: string };

/**
 * An item of `news/{id}`, written by the backend alone. Outlets differ in what they give, so any text may be missing; the
 * list holds only published items with an analysis.
 */
export type NewsItem = {
  id: string;
  title?: string;
  summary?: string;
  analysis?: string;
  hasAnalysis: boolean;
  active: boolean;
  /** One of `NEWS_CATEGORIES` without the first. */
  category?: string;
  source?: string;
  /** The outlet's own article. */
  sourceUrl?: string;
  sources?: NewsSource[];
  imageUrl?: string;
  readingTimeMinutes?: number;
  publishedAt: StoredTime;
  /** When the backend took it in. */
  fetchedAt?: StoredTime;
  tags?: string[];
  viewCount?: number;
  /** Markdown. Where it is long, `hasBody` is true and it stands in the item's `NewsBody`. */
  body?: string;
  hasBody: boolean;
  /** By the name of a rank: what the item means for who has it. */
  positionImpacts?: Record<string, string>;
};

/** `news_bodies/{id}`: what only an opened article needs. */
export type NewsBody = { id: string } & Pick<NewsItem, 'body' | 'positionImpacts'>;
