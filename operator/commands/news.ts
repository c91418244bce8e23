/*
 * Publishes one article from a JSON file as two documents with the same id, the item in `news` and
 * the text in `news_bodies`. The id is derived from the article, so handing it over again finds
 * the stored one and corrects it. One transaction reads the old item and writes both.
 */
import { createHash } from 'node:crypto';
import { Timestamp } from 'firebase-admin/firestore';
import { NEWS_CATEGORIES } from '@/utils/news/newsCategories';
import { type Command, oneOf, UsageError } from '../command';
import { type NewsArticle, newsDocuments } from '../newsArticle';
import { readJson } from '../readJson';

const NEEDED = ['title', 'summary', 'analysis', 'category', 'source'] as const;
const TEXTS = ['body', 'sourceUrl', 'imageUrl'] as const;
/**
 * The first entry of the list is left out, so no article can be given that category.
 */
const [, ...CATEGORIES] = NEWS_CATEGORIES;

/** Only fields that an article has get into the database. */
function readArticle(content: unknown): NewsArticle {
  const given: Record<string, unknown> = Object(content);
  const isText = (name: string) => typeof given[name] === 'string' && given[name] !== '';
  // Collects all that is missing, so that one message names everything.
  const missing = NEEDED.filter((name) => !isText(name));
  if (missing.length) throw new UsageError(`The article needs ${missing.join(', ')}.`);
  // The cast checks nothing; that is why each of these is tested below.
  const { tags, sources, positionImpacts, readingTimeMinutes } = given as NewsArticle;
  // An optional field of the wrong kind is dropped without a message: `readingTimeMinutes` as the
  // text "4" does not get in, the number 4 does.
  return {
    ...(Object.fromEntries(
      [...NEEDED, ...TEXTS].filter(isText).map((name) => [name, given[name]]),
    ) as NewsArticle),
    category: oneOf(given.category as string, CATEGORIES, 'category'),
    ...(Array.isArray(tags) && { tags: tags.map(String) }),
    ...(Array.isArray(sources) && {
      sources: sources.map(({ title, site, url }) => ({ title, site, url })),
    }),
    ...(Number.isFinite(readingTimeMinutes) && { readingTimeMinutes }),
    ...(Object(positionImpacts) === positionImpacts && { positionImpacts }),
  };
}

/** The same for the same article, so that an intake may hand one over again. */
const idOf = ({ sourceUrl, source, title }: NewsArticle) =>
  createHash('sha256')
    .update(sourceUrl ?? `${source}\n${title}`)
    .digest('hex')
    .slice(0, 20);

export const publishNews: Command = {
  does: `publishes an article, or corrects the one with its address. The JSON file holds ${NEEDED.join(', ')}; also body (markdown), sourceUrl, imageUrl, tags, sources, readingTimeMinutes, positionImpacts`,
  takes: ['file'],
  example: 'haber.json',
  async run([file], { db }) {
    const article = readArticle(await readJson(file!));
    // With a `sourceUrl` the title may change and the id stays. Without one, source and title make
    // the id, so a changed title is a new article.
    const id = idOf(article);
    const now = Timestamp.now();
    const { item, body } = newsDocuments(article, now);
    const isNew = await db.runTransaction(async (transaction) => {
      const stored = await transaction.get(db.doc(`news/${id}`));
      // Spread after the item, so a correction keeps the dates of the first publication.
      const kept = stored.exists
        ? { publishedAt: stored.get('publishedAt'), fetchedAt: stored.get('fetchedAt') }
        : { fetchedAt: now };
      // Writing replaces the whole document, so the count has to be carried over. Reading it in
      // the same transaction keeps a view counted meanwhile from being lost.
      const viewCount = stored.get('viewCount') ?? 0;
      transaction.set(db.doc(`news/${id}`), { ...item, ...kept, viewCount });
      transaction.set(db.doc(`news_bodies/${id}`), body);
      return !stored.exists;
    });
    return `"${article.title}" is ${isNew ? 'published' : 'corrected'}: /news/${id}`;
  },
};
