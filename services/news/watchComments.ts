import { collection, doc, limitToLast, onSnapshot, orderBy, query } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/backend/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { LoadStatus } from '@/utils/loading';
import { newsTimeMs } from '@/utils/news/newsTime';
import { quietly } from '@/utils/quietly';
import type { NewsComment } from './newsComment';

const MOST = 50;
/** Of what older versions have stored, not everything names a document. */
const ID = /^[A-Za-z0-9]{1,40}$/;

export type LoadedComments = {
  /** The newest, in the order in which they were written. */
  listed: readonly NewsComment[];
  /** The first comments of threads of which only replies are listed. */
  earlier: readonly NewsComment[];
};

/** Follows what readers say about an article. */
export const watchComments: Watch<LoadedComments> = (newsId, publish, fail) => {
  const comments = collection(db, 'news', newsId, 'comments');
  const earlier = new Map<string, { comment?: NewsComment; close: () => void }>();
  let listed: readonly NewsComment[] = [];
  const tell = (status?: LoadStatus) => {
    const found = [...earlier.values()].flatMap(({ comment }) => comment ?? []);
    publish(
      { listed, earlier: found.sort((a, b) => newsTimeMs(a.createdAt) - newsTimeMs(b.createdAt)) },
      status,
    );
  };

  const follow = (id: string) => {
    const entry: { comment?: NewsComment; close: () => void } = { close: () => {} };
    earlier.set(id, entry);
    entry.close = onSnapshot(
      doc(comments, id),
      (stored) => {
        entry.comment = stored.exists() ? ({ ...stored.data(), id } as NewsComment) : undefined;
        tell();
      },
      quietly,
    );
  };

  const close = onSnapshot(
    query(comments, orderBy('createdAt'), limitToLast(MOST)),
    // Without it nobody would say that the server, too, has none.
    { includeMetadataChanges: true },
    ({ docs, metadata }) => {
      meterQuery('News · comments', docs, 'listen');
      listed = docs.map((stored) => ({ ...stored.data(), id: stored.id }) as NewsComment);
      const ids = new Set(listed.map(({ id }) => id));
      const missing = new Set(
        listed
          .flatMap(({ replyToCommentId: first }) => first ?? [])
          .filter((id) => ID.test(id) && !ids.has(id)),
      );
      for (const [id, entry] of earlier)
        if (!missing.has(id)) {
          entry.close();
          earlier.delete(id);
        }
      for (const id of missing) if (!earlier.has(id)) follow(id);
      tell(metadata.fromCache ? undefined : 'ready');
    },
    fail,
  );
  return () => {
    close();
    for (const entry of earlier.values()) entry.close();
  };
};
