import { MessagesSquare } from 'lucide-react';
import { useEffect, useMemo, useRef, useState } from 'react';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { showNotice } from '@/components/ui/notices';
import { useWish } from '@/router';
import type { NewsComment } from '@/services/news/newsComment';
import { isKnown } from '@/utils/loading';
import { commentThreads } from '@/utils/news/commentThreads';
import { CommentInput } from './CommentInput';
import { CommentThread } from './CommentThread';
import { useCommenter } from './useCommenter';
import { useCommenting } from './useCommenting';
import { useComments } from './useComments';

/** What readers say about an article, in threads one level deep. */
export function CommentsSection({ newsId }: { newsId: string }) {
  const comments = useComments(newsId);
  const list = { ...comments, items: comments.listed };
  const reader = useCommenter();
  const commenting = useCommenting(newsId, reader);
  const [expanded, setExpanded] = useState<ReadonlySet<string>>(new Set());
  const input = useRef<HTMLTextAreaElement>(null);
  const threads = useMemo(
    () => commentThreads(comments.listed, comments.earlier),
    [comments.listed, comments.earlier],
  );

  /** The one that a notice speaks of. */
  const [wanted, setWanted] = useState<string>();
  useWish(['comment'], ({ comment }) => setWanted(comment));
  const place = useRef<HTMLElement>(null);
  const target = threads.find(({ first, replies }) => [first, ...replies].some(({ id }) => id === wanted));
  // One that is still to be placed belongs to a thread whose first comment is on its way.
  const isGone =
    wanted !== undefined &&
    comments.status === 'ready' &&
    !comments.listed.some(({ id, replyToCommentId }) => id === wanted || replyToCommentId === wanted);
  useEffect(() => {
    if (!isGone) return;
    showNotice('Bu yorum artık listede değil.', { tone: 'warn' });
    setWanted(undefined);
  }, [isGone]);
  useEffect(() => {
    if (!target) return;
    if (!expanded.has(target.first.id)) return setExpanded(new Set([...expanded, target.first.id]));
    const cards = [...place.current!.querySelectorAll<HTMLElement>('[data-comment]')];
    cards.find(({ dataset }) => dataset.comment === wanted)?.scrollIntoView({ block: 'start' });
    setWanted(undefined);
  }, [target, wanted, expanded]);

  const show = (thread: string, isOpen: boolean) =>
    setExpanded(
      (open) => new Set(isOpen ? [...open, thread] : [...open].filter((other) => other !== thread)),
    );
  const reply = (thread: string, { id, userId, userDisplayName }: NewsComment) => {
    commenting.setTarget({ thread, commentId: id, userId, name: userDisplayName });
    if (id === thread) show(thread, true);
    input.current?.focus();
  };

  return (
    <section ref={place} className="mt-12">
      <h2 className="text-h3">Yorumlar {isKnown(list) && `(${list.items.length})`}</h2>
      <div className="mt-5">
        <LoadState list={list} skeleton={<ListSkeleton rows={3} />} empty={<NoComments />}>
          <ul className="space-y-6">
            {threads.map(({ first, replies }) => (
              <CommentThread
                key={first.id}
                first={first}
                replies={replies}
                isOpen={expanded.has(first.id)}
                onToggle={() => show(first.id, !expanded.has(first.id))}
                uid={reader?.uid}
                onReply={(comment) => reply(first.id, comment)}
                onLike={commenting.like}
                onDelete={commenting.remove}
              />
            ))}
          </ul>
        </LoadState>
      </div>
      {reader ? (
        <CommentInput ref={input} reader={reader} {...commenting} />
      ) : (
        <p className="mt-7 rounded-card bg-surface-hover px-5 py-4 text-center text-ink-sub text-sm">
          Yorum yapabilmek için giriş yapmalısınız.
        </p>
      )}
    </section>
  );
}

const NoComments = () => (
  <div className="flex items-center gap-4 rounded-card bg-surface-hover/70 p-5">
    <MessagesSquare aria-hidden strokeWidth={1.5} className="size-8 shrink-0 text-ink-sub" />
    <div>
      <p className="font-semibold text-[15px]/5">Henüz yorum yapılmamış.</p>
      <p className="mt-1 text-ink-sub text-sm">İlk görüşünü paylaşan sen ol! ⚓</p>
    </div>
  </div>
);
