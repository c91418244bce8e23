import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { invalid } from '../shared/input';
import { cardOf, entryFor, friendOf, noticeOf, readOther, requestOf } from './friendship';

function readAnswer(data: unknown) {
  const requester = readOther(data, 'requesterUid');
  const { accept } = data as { accept?: unknown };
  if (typeof accept !== 'boolean') throw invalid('Yanıt eksik.');
  return { requester, accept };
}

/** Takes a request off the list; when it is accepted, the two are friends. */
export const respondFriendRequest = callable(readAnswer, async ({ requester, accept }, { uid, account }) => {
  const notice = db.collection(`users/${requester}/notifications`).doc();
  await db.runTransaction(async (transaction) => {
    const [request, asking] = await transaction.getAll(
      requestOf(requester, uid),
      db.doc(`users/${requester}`),
    );
    const other: AccountDocument | undefined = asking!.data();
    if (!request!.exists || (accept && !other))
      throw new HttpsError('not-found', 'Bu arkadaşlık isteği artık yok.');
    transaction.delete(request!.ref);
    if (!accept || !other) return;
    transaction.set(friendOf(uid, requester), entryFor(other));
    transaction.set(friendOf(requester, uid), entryFor(account));
    transaction.create(notice, noticeOf('friend_accepted', requester, uid, cardOf(account).name));
  });
});
