import type { Timestamp } from 'firebase-admin/firestore';
import type { NewsBody, NewsItem, NewsSource } from '@/services/news/newsItem';
import type { NewDocument } from '@/services/storedDocument';

/** An article as an intake hands it over. */
export type NewsArticle = {
  title: string;
  summary: string;
  analysis: string;
  category: string;
  source: string;
  /** Markdown. */
  body?: string;
  sourceUrl?: string;
  sources?: NewsSource[];
  imageUrl?: string;
  tags?: string[];
  readingTimeMinutes?: number;
  positionImpacts?: Record<string, string>;
};

const WORDS_PER_MINUTE = 200;
const readingTime = (text: string) => Math.max(1, Math.round(text.split(/\s+/).length / WORDS_PER_MINUTE));

/** The two documents of an article: what lists show, and apart from it what only an opened article needs. */
export function newsDocuments(article: NewsArticle, publishedAt: Timestamp) {
  const { body, positionImpacts = {}, sources = [], tags = [], ...shown } = article;
  const item = {
    ...shown,
    sourceUrl: article.sourceUrl ?? sources[0]?.url,
    sources,
    tags,
    readingTimeMinutes: article.readingTimeMinutes ?? readingTime(body ?? article.summary),
    publishedAt,
    active: true,
    hasAnalysis: true,
    hasBody: Boolean(body),
  } satisfies NewDocument<NewsItem>;
  return { item, body: { body, positionImpacts } satisfies NewDocument<NewsBody> };
}
