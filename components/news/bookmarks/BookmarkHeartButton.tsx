import { Heart } from 'lucide-react';
import { useRef } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { useNewsBookmarks } from './useNewsBookmarks';

type BookmarkHeartButtonProps = { newsId: string; color?: string; activeColor?: string; size?: number };

const BEAT = 200;

export function BookmarkHeartButton({
  newsId,
  color = '#64748b',
  activeColor = '#ef4444',
  size = 22,
}: BookmarkHeartButtonProps) {
  const { isBookmarked, toggleBookmark, togglingId } = useNewsBookmarks();
  const heart = useRef<SVGSVGElement>(null);
  const isSaved = isBookmarked(newsId);
  const isBusy = togglingId === newsId;
  const press = () => {
    if (!prefersCalm()) heart.current?.animate({ scale: [1, 1.3, 1] }, BEAT);
    void toggleBookmark(newsId);
  };
  return (
    <Pressable
      aria-label="Kaydet"
      title="Kaydet"
      aria-pressed={isSaved}
      busy={isBusy}
      onClick={press}
      className="touch press grid size-11 shrink-0 place-items-center rounded-xl hover:bg-surface-hover"
      style={{ color: isSaved || isBusy ? activeColor : color }}
    >
      {isBusy ? (
        <Spinner />
      ) : (
        <Heart
          ref={heart}
          aria-hidden
          size={size}
          strokeWidth={isSaved ? 2.5 : 2}
          className={isSaved ? 'fill-current' : ''}
        />
      )}
    </Pressable>
  );
}
