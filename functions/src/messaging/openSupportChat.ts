import { onDocumentCreated } from 'firebase-functions/firestore';
import type { SupportChat } from '@/services/messaging/supportChat';
import { db, following } from '../shared/backend';

/**
 * Every account has its support chat; the chat screens only ever update it. Events may come twice, and late: nothing is
 * opened for an account that has gone.
 */
export const openSupportChat = onDocumentCreated(following('users/{uid}'), ({ params: { uid } }) =>
  db.runTransaction(async (transaction) => {
    const chat = db.doc(`support_chats/${uid}`);
    const [account, stored] = await transaction.getAll(db.doc(`users/${uid}`), chat);
    if (account!.exists && !stored!.exists)
      transaction.create(chat, { unreadUser: false, unreadAdmin: false } satisfies SupportChat);
  }),
);
