import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { FriendRequest } from '@/services/friends/friendRequest';
import type { NewDocument } from '@/services/storedDocument';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { countUse, DAY } from '../shared/rateLimit';
import { cardOf, entryFor, friendOf, noticeOf, readOther, requestOf } from './friendship';

const refused = (message: string) => new HttpsError('failed-precondition', message);

const LIMIT = {
  ...{ action: 'sendFriendRequest', times: 100, per: DAY },
  message: 'Bugün çok fazla arkadaşlık isteği gönderdiniz. Lütfen yarın tekrar deneyin.',
};

/** Asks somebody to be a friend. Who has been asked by that same person becomes one at once. */
export const sendFriendRequest = callable(
  (data) => readOther(data, 'targetUid'),
  async (target, caller) => {
    const { uid, role, account } = caller;
    if (role !== 'candidate') await companyOf(caller, 'any');
    if (target === uid) throw refused('Kendinize arkadaşlık isteği gönderemezsiniz.');
    await countUse(LIMIT, uid);
    const notice = db.collection(`users/${target}/notifications`).doc();
    const { name, photoURL, rank, vessel } = cardOf(account);
    const status = await db.runTransaction(async (transaction) => {
      const [asked, friend, sent, received] = await transaction.getAll(
        db.doc(`users/${target}`),
        friendOf(uid, target),
        requestOf(uid, target),
        requestOf(target, uid),
      );
      const other: AccountDocument | undefined = asked!.data();
      if (!other || other.status === 'banned') throw new HttpsError('not-found', 'Kullanıcı bulunamadı.');
      if (friend!.exists) throw refused('Bu kişiyle zaten arkadaşsınız.');
      if (received!.exists) {
        transaction.delete(received!.ref);
        if (sent!.exists) transaction.delete(sent!.ref);
        transaction.set(friendOf(uid, target), entryFor(other));
        transaction.set(friendOf(target, uid), entryFor(account));
        transaction.create(notice, noticeOf('friend_added', target, uid, name));
        return 'friends';
      }
      if (sent!.exists) return 'sent';
      transaction.create(sent!.ref, {
        ...{ from: uid, to: target, fromName: name, fromPhoto: photoURL, fromRank: rank, fromVessel: vessel },
        seenByTo: false,
      } satisfies NewDocument<FriendRequest>);
      transaction.create(notice, noticeOf('friend_request', target, uid, name));
      return 'sent';
    });
    return { status };
  },
);
