import { ChevronDown, ChevronUp } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import type { NewsComment } from '@/services/news/newsComment';
import type { Thread } from '@/utils/news/commentThreads';
import { CommentCard, type CommentDeeds } from './CommentCard';

type CommentThreadProps = Thread<NewsComment> & CommentDeeds & { isOpen: boolean; onToggle: () => void };

/** A comment, and the replies to it when they are wanted. */
export function CommentThread({ first, replies, isOpen, onToggle, ...deeds }: CommentThreadProps) {
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <li>
      <CommentCard comment={first} {...deeds} />
      {replies.length > 0 && (
        <div className="ml-12 cramped:ml-4">
          <Pressable
            aria-expanded={isOpen}
            onClick={onToggle}
            className="touch mt-1 flex min-h-8 items-center gap-1.5 font-semibold text-[13px]/5 text-blue-700 dark:text-blue-300"
          >
            <Arrow aria-hidden className="size-4" />
            {isOpen ? 'Yanıtları Gizle' : `Yanıtları Gör (${replies.length})`}
          </Pressable>
          {isOpen && (
            <ul className="mt-2 space-y-4 border-line border-l-2 pl-4">
              {replies.map((reply) => (
                <li key={reply.id}>
                  <CommentCard comment={reply} {...deeds} />
                </li>
              ))}
            </ul>
          )}
        </div>
      )}
    </li>
  );
}
