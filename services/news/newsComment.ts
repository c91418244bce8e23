import type { StoredTime } from '@/utils/dates/readTime';

/** `news/{newsId}/comments/{id}`: what a reader has said about an article. */
export type NewsComment = {
  id: string;
  userId: string;
  userDisplayName: string;
  userPhotoURL: string | null;
  userPosition: string;
  text: string;
  /** Null until the server has set it. */
  createdAt: StoredTime | null;
  /** Of a reply: who is answered, and the comment that begins the thread. */
  replyToUserDisplayName?: string;
  replyToCommentId?: string;
  /** Who likes it; both are missing until the first like. */
  likes?: string[];
  likeCount?: number;
};
