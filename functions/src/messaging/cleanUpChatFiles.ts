import { Timestamp } from 'firebase-admin/firestore';
import { getStorage } from 'firebase-admin/storage';
import { onSchedule } from 'firebase-functions/scheduler';
import type { ChatUpload } from '@/services/messaging/chatUpload';
import { untilNone } from '../account/deletion/untilNone';
import { db, REGION } from '../shared/backend';

/** Files of chats go after three months. */
export const cleanUpChatFiles = onSchedule(
  { schedule: 'every day 04:40', timeZone: 'Europe/Istanbul', region: REGION },
  async () => {
    const expired = db.collection('storageCleanup').where('expiresAt', '<=', Timestamp.now());
    await untilNone(expired, async (record) => {
      const { storagePath, roomId, uploadedBy } = record.data() as ChatUpload;
      // The record is the uploader's word: it may name nothing but that person's own files in the chat.
      const isOwnFile = storagePath.startsWith(`chat_uploads/${roomId}/${uploadedBy}/`);
      if (isOwnFile) await getStorage().bucket().file(storagePath).delete({ ignoreNotFound: true });
      await record.ref.delete();
    });
  },
);
