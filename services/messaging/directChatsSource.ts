import { listSource } from '@/services/backend/useLive';
import type { DirectChat } from './directChat';

/** Newest first, in pages; also those in which nobody has written yet. */
export const directChatsSource = listSource<DirectChat>(
  async () => (await import('./directChats')).watchDirectChats,
);
