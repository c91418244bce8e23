import { useState } from 'react';
import { useFocusEffect } from '@/router';
import type { LoadedComments } from '@/services/news/watchComments';
import { untilLoaded } from '@/utils/keepTrying';

/** What readers say about an article, live while its screen is in front. Null until that is known. */
export function useComments(newsId: string) {
  const [comments, setComments] = useState<LoadedComments | null>(null);
  useFocusEffect(() => {
    let isOver = false;
    let close = () => {};
    void untilLoaded(() => import('@/services/news/watchComments')).then(({ watchComments }) => {
      if (!isOver) close = watchComments(newsId, setComments);
    });
    return () => {
      isOver = true;
      close();
    };
  }, [newsId]);
  return comments;
}
