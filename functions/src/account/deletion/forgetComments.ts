import { FieldValue } from 'firebase-admin/firestore';
import type { NewsComment } from '@/services/news/newsComment';
import type { DocumentChange } from '@/services/storedDocument';
import { NOBODY } from '@/utils/nobody';
import { db } from '../../shared/backend';
import { updateAll, writeAll } from '../../shared/writeAll';
import type { Person } from './person';
import { untilNone } from './untilNone';

const everywhere = db.collectionGroup('comments');

/** Removes what the person wrote under the news, with the notices of it; answers to it stay and name nobody. */
export const forgetComments = ({ uid }: Person) =>
  untilNone(everywhere.where('userId', '==', uid), async (comment) => {
    const { replyToCommentId, userDisplayName } = comment.data() as NewsComment;
    const thread = comment.ref.parent.where('replyToCommentId', '==', replyToCommentId ?? comment.id);
    const { docs } = await thread.get();
    const first = replyToCommentId && (await comment.ref.parent.doc(replyToCommentId).get()).get('userId');
    const readers = new Set([first, ...docs.map((reply) => reply.get('userId'))]);
    readers.delete(undefined);
    await writeAll([...readers], (writer, reader) =>
      writer.delete(db.doc(`users/${reader}/notifications/news_reply-${comment.id}-${uid}`)),
    );
    const answers = docs.filter(
      (reply) => reply.get('replyToUserDisplayName') === userDisplayName && reply.id !== comment.id,
    );
    await updateAll(answers, {
      replyToUserDisplayName: NOBODY.name,
    } satisfies DocumentChange<NewsComment>);
    await comment.ref.delete(); // last: by it the rest is found
  });

export const forgetLikes = ({ uid }: Person) =>
  untilNone(everywhere.where('likes', 'array-contains', uid), async (comment) => {
    const author = comment.get('userId');
    await db.doc(`users/${author}/notifications/news_comment_like-${comment.id}-${uid}`).delete();
    await comment.ref.update({
      likes: FieldValue.arrayRemove(uid),
      likeCount: FieldValue.increment(-1),
    } satisfies DocumentChange<NewsComment>);
  });
