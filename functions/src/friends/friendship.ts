import { FieldValue } from 'firebase-admin/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Friend } from '@/services/friends/friend';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import { asName } from '@/utils/text/asName';
import { fullNameOf, namesOf } from '@/utils/text/personNames';
import { db } from '../shared/backend';
import { invalid, isPathSegment } from '../shared/input';

/** How an account stands in the lists of others. */
export const cardOf = (account: AccountDocument) => ({
  name: [fullNameOf(namesOf(account)), account.companyName, account.displayName].find(asName) || 'Denizci',
  photoURL: account.photoURL || null,
  rank: account.position || account.rank || '',
  vessel: account.vessel || '',
});

/** One for each pair and direction. */
export const requestOf = (from: string, to: string) => db.doc(`friendRequests/${from}_${to}`);
export const friendOf = (uid: string, friend: string) => db.doc(`users/${uid}/friends/${friend}`);

/** What both lists hold once two accounts are friends. */
export const entryFor = (account: AccountDocument) =>
  ({
    ...cardOf(account),
    companyUid: account.companyUid,
    addedAt: FieldValue.serverTimestamp(),
  }) satisfies NewDocument<Omit<Friend, 'uid'>>;

const NOTICES = {
  friend_request: ['Arkadaşlık isteği', 'seninle arkadaş olmak istiyor.'],
  friend_added: ['Yeni arkadaş', 'ile artık arkadaşsınız.'],
  friend_accepted: ['Arkadaşlık isteği kabul edildi', 'arkadaşlık isteğini kabul etti.'],
} as const;

export function noticeOf(type: keyof typeof NOTICES, userId: string, senderUid: string, name: string) {
  const [title, rest] = NOTICES[type];
  return {
    ...{ userId, senderUid, type, title, body: `${name} ${rest}` },
    ...{ createdAt: FieldValue.serverTimestamp(), read: false },
  } satisfies NewDocument<NotificationDocument>;
}

/** The other account's id, under one of the payload's names. */
export function readOther(data: unknown, field: 'targetUid' | 'requesterUid'): string {
  const uid = (data as Record<string, unknown> | null)?.[field];
  if (!isPathSegment(uid)) throw invalid('Kullanıcı bulunamadı.');
  return uid;
}
