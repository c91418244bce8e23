import { onDocumentCreated } from 'firebase-functions/firestore';
import type { SupportChat } from '@/services/messaging/supportChat';
import { db, following } from '../shared/backend';
import { createOnce } from '../shared/createOnce';

/** Every account has its support chat; the chat screens only ever update it. */
export const openSupportChat = onDocumentCreated(following('users/{uid}'), ({ params }) =>
  createOnce<SupportChat>(db.doc(`support_chats/${params.uid}`), { unreadUser: false, unreadAdmin: false }),
);
