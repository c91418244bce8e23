import { Heart, Reply, Trash2 } from 'lucide-react';
import { READER_TEXT } from '@/components/news/readerText';
import { Badge } from '@/components/ui/Badge';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import type { NewsComment } from '@/services/news/newsComment';
import { formatNewsDate } from '@/utils/news/newsDate';
import { CommenterPhoto } from './CommenterPhoto';

export type CommentDeeds = {
  /** Of the reader; guests have none. */
  uid: string | undefined;
  onReply: (comment: NewsComment) => void;
  onLike: (comment: NewsComment) => void;
  onDelete: (comment: NewsComment) => void;
};

const OFFICERS = /kaptan|mühendis|zabit/;

export function CommentCard({
  comment,
  uid,
  onReply,
  onLike,
  onDelete,
}: CommentDeeds & { comment: NewsComment }) {
  const {
    userDisplayName,
    userPhotoURL,
    userPosition,
    replyToUserDisplayName,
    likes = [],
    likeCount = 0,
  } = comment;
  const isReply = Boolean(comment.replyToCommentId);
  const isLiked = uid !== undefined && likes.includes(uid);
  return (
    <article data-comment={comment.id} className="flex scroll-mt-6 gap-3">
      <CommenterPhoto name={userDisplayName} photoURL={userPhotoURL} size={isReply ? 28 : 36} />
      <div className="min-w-0 flex-1">
        <div className="flex items-baseline justify-between gap-3 cramped:flex-wrap">
          <p className="flex min-w-0 flex-wrap items-center gap-x-2 gap-y-1">
            <b className="wrap-anywhere text-sm">{userDisplayName}</b>
            {userPosition && (
              <Badge
                tone={OFFICERS.test(userPosition.toLowerCase()) ? 'gold' : 'neutral'}
                className="min-h-5! px-2! text-[11px]!"
              >
                {userPosition}
              </Badge>
            )}
          </p>
          <time className="shrink-0 text-caption text-ink-sub">{formatNewsDate(comment.createdAt)}</time>
        </div>
        <p
          className={`wrap-anywhere mt-1 select-text whitespace-pre-line ${isReply ? READER_TEXT.reply : READER_TEXT.comment}`}
        >
          {replyToUserDisplayName && (
            <b className="text-blue-700 dark:text-blue-300">@{replyToUserDisplayName} </b>
          )}
          {comment.text}
        </p>
        <div className="-ml-2 mt-1 flex items-center text-ink-sub">
          {uid && (
            <Action onClick={() => onReply(comment)}>
              <Reply aria-hidden className="size-4" /> Yanıtla
            </Action>
          )}
          <Action
            aria-label={likeCount > 0 ? `Beğen, ${likeCount}` : 'Beğen'}
            aria-pressed={isLiked}
            className={isLiked ? 'text-red-600 dark:text-red-400' : ''}
            onClick={() => onLike(comment)}
          >
            <Heart aria-hidden className={`size-4 ${isLiked ? 'fill-current' : ''}`} />
            {likeCount > 0 && likeCount}
          </Action>
          {comment.userId === uid && (
            <Action aria-label="Yorumu sil" className="ml-auto" onClick={() => onDelete(comment)}>
              <Trash2 aria-hidden className="size-4" />
            </Action>
          )}
        </div>
      </div>
    </article>
  );
}

const Action = ({ className = '', ...press }: PressableProps) => (
  <Pressable
    className={`touch press flex min-h-8 items-center gap-1.5 rounded-lg px-2 font-semibold text-caption hover:bg-surface-hover ${className}`}
    {...press}
  />
);
