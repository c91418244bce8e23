import { useEffect, useMemo, useState } from 'react';
import { useNewsList } from '@/components/news/useNewsList';
import type { NewsItem } from '@/services/news/newsItem';
import { keepNewsItem, readNewsBody, readNewsItem } from '@/services/news/readArticle';
import { canBeDocumentId } from '@/utils/canBeDocumentId';
import { keepTrying } from '@/utils/keepTrying';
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

/** An article from the list that the device holds, else from the backend, with its text. */
export function useArticle(id: string) {
  const { news, loading } = useNewsList({ cacheOnly: true });
  const listed = useMemo(() => news.find((item) => item.id === id), [news, id]);
  const asked = useDocument(readNewsItem, id, !loading && !listed);
  const item = listed ?? asked.found;
  const isApart = Boolean(item?.hasBody && !item.body);
  const text = useDocument(readNewsBody, id, isApart);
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
      body: tidy(item.body || text.found?.body || ''),
      positionImpacts: item.positionImpacts ?? text.found?.positionImpacts ?? {},
    };
  }, [item, text.found]);
  const isMissing = !listed && asked.found === null;
  return {
    article,
    news,
    isMissing,
    /** The body is still on its way, or cannot come now. */
    isTextMissing: isApart && text.found === undefined,
    hasAnswer: item !== undefined && (!isApart || text.found !== undefined || text.hasFailed),
    hasFailed: asked.hasFailed,
  };
}

/** A document that is read once, when it is wanted; after a failure again and again until it comes. Null: there is none. */
function useDocument<Document>(
  read: (id: string) => Promise<Document | null>,
  id: string,
  isWanted: boolean,
) {
  const [found, setFound] = useState<Document | null>();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    const attempt = async () => {
      const answer = canBeDocumentId(id) ? await read(id) : null;
      if (isOver) return;
      setFound(answer);
      setFailed(false);
    };
    let stop = () => {};
    attempt().catch(() => {
      if (isOver) return;
      setFailed(true);
      stop = keepTrying(attempt);
    });
    return () => {
      isOver = true;
      stop();
    };
  }, [read, id, isWanted]);
  return { found, hasFailed };
}
