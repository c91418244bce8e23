import { type UIEvent, useEffect, useRef } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { reportFinished, reportOpened } from '@/services/news/newsCalls';
import { readNews } from '@/services/news/readNews';

const PAUSE = 500;
/** Of the article's height: comments and other news follow it. */
const END = 0.9;

/** Marks an article as read, and tells the backend of a signed-in reader's visit and of its end. */
export function useReading(newsId: string, isShown: boolean) {
  const uid = useAuthUser()?.uid;
  const isOpened = useRef(false);
  const isFinished = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => readNews.mark(newsId), [newsId]);
  useEffect(() => {
    if (!uid || !isShown || isOpened.current) return;
    isOpened.current = true;
    void reportOpened(newsId);
  }, [uid, newsId, isShown]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measure = (page: Element) => {
    timer.current = undefined;
    const article = page.querySelector('article')?.getBoundingClientRect();
    if (!article?.height || !uid || !isShown || isFinished.current) return;
    if ((page.getBoundingClientRect().bottom - article.top) / article.height < END) return;
    isFinished.current = true;
    void reportFinished(newsId);
  };
  return ({ currentTarget }: UIEvent) => {
    if (!isFinished.current) timer.current ??= setTimeout(measure, PAUSE, currentTarget);
  };
}
