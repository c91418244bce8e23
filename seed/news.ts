/*
 * Turns the articles and comments kept as JSON beside the seed into news documents. Every article
 * gives two documents under the same id, one for the item and one for its body, and each comment
 * is placed below its article. Ages in hours become times when newsStories is called, so the news
 * looks recent whenever it is seeded.
 */
import { readFileSync } from 'node:fs';
import { type NewsArticle, newsDocuments } from '@/operator/newsArticle';
import type { NewsComment } from '@/services/news/newsComment';
import type { NewsItem } from '@/services/news/newsItem';
import type { NewDocument } from '@/services/storedDocument';
import { daysAgo } from './dates';
import type { Document } from './document';
import { pictureAddress } from './pictures/pictureAddress';
import { nameOf, photoOf, SEAFARERS } from './seafarers';

type Article = NewsArticle & { id: string; hoursAgo: number; viewCount: number; picture: string };
type Comment = {
  id: string;
  articleId: string;
  userId: string;
  hoursAgo: number;
  text: string;
  likes: string[];
  replyToCommentId?: string;
  replyToUserId?: string;
};

/**
 * Resolved against this module, not the working directory. The parsed JSON is not checked against
 * the types, so a misspelt field there goes unnoticed by the compiler.
 */
const read = (file: string) => JSON.parse(readFileSync(new URL(`news/${file}`, import.meta.url), 'utf8'));
/** The newest first. */
const ARTICLES: Article[] = read('articles.json');
const COMMENTS: Comment[] = read('comments.json');

/** How many moods there are of each picture. */
const NEWS_PICTURES: Record<string, number> = {
  ...{ port: 3, bridge: 3, 'engine-room': 3, document: 3, chart: 3, galley: 3 },
  ...{ classroom: 2, container: 2, dolphin: 2, helicopter: 2, ice: 2, inspection: 2 },
  ...{ lifeboat: 2, radio: 2, shipyard: 2, storm: 2, tanker: 2, tug: 2 },
};

/** Articles with the same picture take its moods in turn, so that neighbours differ. */
function picturesInTurn() {
  // Counts the uses of each picture. For "port" with three moods the addresses run news-port,
  // news-port-2, news-port-3 and then news-port again.
  const used = new Map<string, number>();
  return (words: string) => {
    const name = words.replaceAll(' ', '-');
    // The name, with spaces made hyphens, must be a key of NEWS_PICTURES, whose number is the
    // divisor here.
    const turn = (used.get(name) ?? 0) % NEWS_PICTURES[name]!;
    used.set(name, turn + 1);
    return pictureAddress(`news-${turn ? `${name}-${turn + 1}` : name}`);
  };
}

function articleDocuments(): Document[] {
  // One counter for the whole list; a new one per article would always give the first mood.
  const nextPicture = picturesInTurn();
  return ARTICLES.flatMap(({ id, hoursAgo, viewCount, picture, ...article }): Document[] => {
    const publishedAt = daysAgo(hoursAgo / 24);
    const { item, body } = newsDocuments({ ...article, imageUrl: nextPicture(picture) }, publishedAt);
    return [
      [`news/${id}`, { ...item, fetchedAt: publishedAt, viewCount } satisfies NewDocument<NewsItem>],
      [`news_bodies/${id}`, body],
    ];
  });
}

/**
 * Likes are stored only if there are some, with a count taken from the list. For a reply,
 * replyToUserId is not stored itself but turned into the display name.
 */
function commentDocument({ id, articleId, userId, hoursAgo, text, likes, ...reply }: Comment): Document {
  const author = seafarer(userId);
  return [
    `news/${articleId}/comments/${id}`,
    {
      userId,
      userDisplayName: nameOf(author),
      userPhotoURL: photoOf(author) ?? null,
      userPosition: author.position,
      text,
      createdAt: daysAgo(hoursAgo / 24),
      ...(likes.length > 0 && { likes, likeCount: likes.length }),
      ...(reply.replyToUserId && {
        replyToCommentId: reply.replyToCommentId,
        replyToUserDisplayName: nameOf(seafarer(reply.replyToUserId)),
      }),
    } satisfies NewDocument<NewsComment>,
  ];
}
/**
 * Defined after its use in commentDocument, which works because that runs only once newsStories is
 * called. The uid must be among SEAFARERS: the author's position is read without a check.
 */
const seafarer = (wanted: string) => SEAFARERS.find(({ uid }) => uid === wanted)!;

export const newsStories = (): Document[] => [...articleDocuments(), ...COMMENTS.map(commentDocument)];
