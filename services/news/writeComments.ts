import {
  arrayRemove,
  arrayUnion,
  collection,
  doc,
  getDocFromServer,
  increment,
  serverTimestamp,
  setDoc,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { onlyOnce } from '@/services/backend/onlyOnce';
import { requireConnection } from '@/services/backend/requireConnection';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import { asName } from '@/utils/text/asName';
import type { NewsComment } from './newsComment';

export type Commenter = { uid: string; name?: string; photoURL?: string | null; position?: string };
export type ReplyTarget = {
  /** The comment that begins the thread. */
  thread: string;
  /** The one that is answered, and whose it is. */
  commentId: string;
  name: string;
  userId: string;
};

const commentOf = (newsId: string, id: string) => doc(db, 'news', newsId, 'comments', id);

/** False when the thread that it answers was deleted meanwhile: nobody would see it, not even its writer. */
export async function addComment(
  newsId: string,
  { uid, name, photoURL, position }: Commenter,
  text: string,
  target?: ReplyTarget | null,
): Promise<boolean> {
  await requireConnection();
  if (target && !(await getDocFromServer(commentOf(newsId, target.thread))).exists()) return false;
  const comment = doc(collection(db, 'news', newsId, 'comments'));
  const content = {
    userId: uid,
    userDisplayName: asName(name) || 'Denizci',
    userPhotoURL: photoURL || null,
    userPosition: position || 'Gemiadamı',
    text,
    createdAt: serverTimestamp(),
    ...(target && {
      replyToUserDisplayName: asName(target.name) || 'Denizci',
      replyToCommentId: target.thread,
    }),
  } satisfies NewDocument<NewsComment>;
  await onlyOnce((transaction) => transaction.set(comment, content));
  if (target) {
    const { commentId, userId: to } = target;
    tell('news_reply', { deedId: comment.id, newsId, commentId, from: { uid, name }, to });
  }
  return true;
}

/** Likes a comment, or takes the like back. */
export async function toggleLike(
  newsId: string,
  { id, userId, likes }: NewsComment,
  { uid, name }: Commenter,
) {
  await requireConnection();
  const isLiked = likes?.includes(uid);
  const change = {
    likes: isLiked ? arrayRemove(uid) : arrayUnion(uid),
    likeCount: increment(isLiked ? -1 : 1),
  } satisfies DocumentChange<NewsComment>;
  await onlyOnce((transaction) => transaction.update(commentOf(newsId, id), change));
  if (!isLiked)
    tell('news_comment_like', { deedId: id, newsId, commentId: id, from: { uid, name }, to: userId });
}

export async function deleteComment(newsId: string, id: string) {
  await requireConnection();
  await onlyOnce((transaction) => transaction.delete(commentOf(newsId, id)));
}

/** The access rules know these sentences. */
const NOTICES = {
  news_comment_like: { title: 'Yorumun Beğenildi ❤️', deed: 'haberdeki yorumunu beğendi.' },
  news_reply: { title: 'Yorumuna Yanıt Geldi ⚓', deed: 'haberdeki yorumuna yanıt verdi.' },
};
type Deed = {
  /** The reply, or the liked comment. */
  deedId: string;
  newsId: string;
  /** The comment that was answered or liked. */
  commentId: string;
  from: Commenter;
  to: string;
};

/** Nobody waits for it. Its id is made of the deed: who likes a comment again renews the notice. */
function tell(type: keyof typeof NOTICES, { deedId, newsId, commentId, from, to }: Deed) {
  if (!to || to === from.uid) return;
  const { title, deed } = NOTICES[type];
  void setDoc(doc(db, 'users', to, 'notifications', `${type}-${deedId}-${from.uid}`), {
    userId: to,
    type,
    title,
    body: `${asName(from.name) || 'Bir denizci'} ${deed}`,
    createdAt: serverTimestamp(),
    read: false,
    newsId,
    commentId,
  } satisfies NewDocument<NotificationDocument>).catch(quietly);
}
