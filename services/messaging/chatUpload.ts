import type { StoredTime } from '@/utils/dates/readTime';

/** `storageCleanup/{id}`: a file of a chat that the backend deletes in time. */
export type ChatUpload = {
  storagePath: string;
  expiresAt: StoredTime;
  uploadedBy: string;
  /** The chat's id. */
  roomId: string;
  createdAt: StoredTime | null;
};
