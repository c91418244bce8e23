/*
 * Puts the article page together and owns what its parts share: the article, the listening state
 * and the text scale. The id from the route leads useArticle to the article, whose text is drawn
 * first; comments, jobs and similar news follow in a later render. Without an article it shows
 * that there is none, that loading failed, or a skeleton.
 */
import { type CSSProperties, useDeferredValue } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import { lookOf } from '@/components/news/categoryLooks';
import { CommentsSection } from '@/components/news/comments/CommentsSection';
import { useNewsPreferences } from '@/components/news/useNewsPreferences';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { useHead, useParams } from '@/router';
import { ArticleHead } from './ArticleHead';
import { ArticleSkeleton } from './ArticleSkeleton';
import { ArticleText } from './ArticleText';
import { NoArticle } from './NoArticle';
import { RelatedJobs } from './RelatedJobs';
import { SimilarNews } from './SimilarNews';
import { useArticle } from './useArticle';
import { useListening } from './useListening';
import { useReading } from './useReading';

/** One piece of news in full: to read or to hear, to keep, to share and to talk about. */
export function NewsArticleScreen() {
  const { id = '' } = useParams<{ id: string }>();
  // The order of the branches below matters: an article wins over isMissing, that over hasFailed,
  // and the skeleton is left for when nothing is known yet.
  const { article, news, isMissing, isTextMissing, hasAnswer, hasFailed, reload } = useArticle(id);
  // First what is to be read: all else is loaded and drawn behind it.
  const isRestWanted = useDeferredValue(hasAnswer, false);
  const { fontSizeScale } = useNewsPreferences().preferences;
  const { userData } = useAuthData();
  // Held here because both the button in the head and the bar under it need the same reader.
  const listening = useListening();
  // Has to be attached to the element that scrolls and contains the article, since it measures one
  // against the other. It reports nothing to the backend before isRestWanted is true.
  const followScrolling = useReading(id, isRestWanted);
  useHead({ title: `${article?.title ?? 'Haber'} - Keldo` });
  // Also looked up without an article, so that --category has a value from the first render on.
  const look = lookOf(article?.category).article;
  return (
    <main
      className="mx-(--bleed,0px) h-full scroll-pt-18 scroll-pb-(--foot) overflow-y-auto bg-canvas text-ink will-change-scroll"
      style={{ '--category': look.accent, '--reader-scale': fontSizeScale } as CSSProperties}
      onScroll={followScrolling}
    >
      <ArticleHead newsId={id} article={article} listening={listening} />
      {article ? (
        <div className="mx-auto max-w-[1144px] gap-14 px-5 pt-6 pb-(--foot,64px) lg:px-8 lg:pt-10 xl:grid xl:grid-cols-[minmax(0,720px)_minmax(0,1fr)]">
          <div className="min-w-0">
            <ArticleText
              article={article}
              isTextMissing={isTextMissing}
              position={userData?.position || userData?.rank}
              scale={fontSizeScale}
            />
            {isRestWanted && <CommentsSection newsId={id} />}
          </div>
          <aside className="mt-12 min-w-0 space-y-10 xl:sticky xl:top-26 xl:mt-0 xl:self-start">
            {isRestWanted && <RelatedJobs category={article.category} />}
            {isRestWanted && <SimilarNews article={article} news={news} />}
          </aside>
        </div>
      ) : isMissing ? (
        <NoArticle />
      ) : hasFailed ? (
        <LoadFailed title="Haber yüklenemedi." onRetry={reload} />
      ) : (
        <ArticleSkeleton />
      )}
    </main>
  );
}
