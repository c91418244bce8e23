import { collection, limit, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { NewsBookmark } from './newsBookmark';
import type { NewsVisit } from './newsVisit';

const MOST_BOOKMARKS = 500;
const MOST_VISITS = 30;

/** The newest documents of a list that the backend keeps for a user. */
const newestOf = (uid: string, name: 'news_bookmarks' | 'news_history', order: string, most: number) =>
  query(collection(db, 'users', uid, name), orderBy(order, 'desc'), limit(most));

export const watchNewsBookmarks: Watch<LiveItems<NewsBookmark>> = (uid, ...answers) =>
  watchList('News · news_bookmarks', newestOf(uid, 'news_bookmarks', 'savedAt', MOST_BOOKMARKS), ...answers);

export const watchNewsHistory: Watch<LiveItems<NewsVisit>> = (uid, ...answers) =>
  watchList('News · news_history', newestOf(uid, 'news_history', 'readAt', MOST_VISITS), ...answers);
