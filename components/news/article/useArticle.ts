/*
 * Finds an article by id and brings it into the form the screen draws. The list on the device is
 * tried first, then the backend, and a body kept apart from its item is loaded last. The flags
 * returned tell a missing article from a failed or unfinished load.
 */
import { useEffect, useMemo } from 'react';
import { useNewsList } from '@/components/news/useNewsList';
import { useLoaded } from '@/services/backend/useLoaded';
import type { NewsItem } from '@/services/news/newsItem';
import { keepNewsItem, readNewsBody, readNewsItem } from '@/services/news/readArticle';
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import { decodeEntities } from '@/utils/text/decodeEntities';

export type Article = NewsItem & {
  title: string;
  summary: string;
  analysis: string;
  /** Markdown. */
  body: string;
  positionImpacts: Record<string, string>;
};

/** Outlets indent paragraphs with blanks, which markdown takes for program code. */
const tidy = (markdown: string) =>
  markdown.replace(/(?:[ \t]|&nbsp;|&#160;)+/g, ' ').replace(/\n{3,}/g, '\n\n');

/**
 * An id that cannot exist gives null, the same answer as an article not found, without a request.
 */
const readItem = async (id: string) => (canBeDocumentId(id) ? readNewsItem(id) : null);

/** An article from the list that the device holds, else from the backend, with its text. */
export function useArticle(id: string) {
  const { news, loading } = useNewsList({ cacheOnly: true });
  const listed = useMemo(() => news.find((item) => item.id === id), [news, id]);
  // The key is an id only once the list has loaded without the item.
  const asked = useLoaded(!loading && !listed ? id : null, readItem);
  const item = listed ?? asked.value;
  // The item says it has a body but does not carry it.
  const isApart = Boolean(item?.hasBody && !item.body);
  const text = useLoaded(isApart ? id : null, readNewsBody);
  useEffect(() => {
    if (listed) keepNewsItem(listed);
  }, [listed]);

  const article = useMemo((): Article | null => {
    if (!item) return null;
    const { title = '', summary = '', analysis = '' } = item;
    return {
      ...item,
      title: decodeEntities(title),
      summary: decodeEntities(summary),
      analysis: decodeEntities(analysis),
      body: tidy(item.body || text.value?.body || ''),
      positionImpacts: item.positionImpacts ?? text.value?.positionImpacts ?? {},
    };
  }, [item, text.value]);
  // Strictly null: undefined means that no answer has come yet.
  const isMissing = !listed && asked.value === null;
  return {
    article,
    news,
    isMissing,
    /** The body is still on its way, or cannot come now. */
    isTextMissing: isApart && text.value === undefined,
    hasAnswer: item !== undefined && (!isApart || text.value !== undefined || text.status === 'failed'),
    hasFailed: asked.status === 'failed',
    reload: asked.reload,
  };
}
