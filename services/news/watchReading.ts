import { collection, limit, onSnapshot, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { NewsBookmark } from './newsBookmark';
import type { NewsBookmarks } from './newsBookmarksFeed';
import type { NewsHistory } from './newsHistoryFeed';
import type { NewsVisit } from './newsVisit';

const MOST_BOOKMARKS = 500;
const MOST_VISITS = 30;

type List = { name: 'news_bookmarks' | 'news_history'; order: string; most: number };

/** The newest documents of a list that the backend keeps for a user. After an error the last ones stay. */
const watchList = <Entry>(
  uid: string,
  { name, order, most }: List,
  tell: (entries: Entry[] | null) => void,
) =>
  onSnapshot(
    query(collection(db, 'users', uid, name), orderBy(order, 'desc'), limit(most)),
    ({ docs }) => {
      meterQuery(`News · ${name}`, docs, 'listen');
      tell(docs.map((stored) => ({ ...stored.data(), id: stored.id }) as Entry));
    },
    () => tell(null),
  );

export const watchNewsBookmarks: Watch<NewsBookmarks> = (uid, publish) =>
  watchList<NewsBookmark>(
    uid,
    { name: 'news_bookmarks', order: 'savedAt', most: MOST_BOOKMARKS },
    (bookmarks) => publish({ loading: false, ...(bookmarks && { bookmarks }) }),
  );

export const watchNewsHistory: Watch<NewsHistory> = (uid, publish) =>
  watchList<NewsVisit>(uid, { name: 'news_history', order: 'readAt', most: MOST_VISITS }, (history) =>
    publish({ loading: false, ...(history && { history }) }),
  );
