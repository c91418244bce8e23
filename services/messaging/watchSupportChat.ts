import { doc, onSnapshot } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/backend/useLive';
import type { SupportChat } from './supportChat';

export const watchSupportChat: Watch<{ supportChat: SupportChat | null }> = (uid, publish, fail) =>
  onSnapshot(
    doc(db, 'support_chats', uid),
    { includeMetadataChanges: true }, // or nobody would say that the backend knows of none either
    (chat) =>
      publish(
        { supportChat: chat.data({ serverTimestamps: 'estimate' }) ?? null },
        chat.metadata.fromCache ? undefined : 'ready',
      ),
    fail,
  );
