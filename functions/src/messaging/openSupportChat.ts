import { onDocumentCreated } from 'firebase-functions/firestore';
import type { SupportChat } from '@/services/messaging/supportChat';
import { DATABASE, db, REGION } from '../shared/backend';

const ALREADY_EXISTS = 6;

/** Every account has its support chat; the chat screens only ever update it. */
export const openSupportChat = onDocumentCreated(
  { document: 'users/{uid}', database: DATABASE, region: REGION },
  async ({ params }) => {
    await db
      .doc(`support_chats/${params.uid}`)
      .create({ unreadUser: false, unreadAdmin: false } satisfies SupportChat)
      .catch((error) => {
        if (error.code !== ALREADY_EXISTS) throw error;
      });
  },
);
