/*
 * Lays out the article itself, from the category label down to the sharing button. It loads no
 * data: the article comes ready from useArticle, with entities decoded and empty strings for
 * absent texts, so a plain truth test decides whether a part is drawn. ArticlePicture, Summary and
 * Sources draw their own parts. The article element around it all is also what useReading looks
 * for and measures, so comments and other news have to stay outside it.
 */
import { Clock, ExternalLink, Sparkles } from 'lucide-react';
import type { ReactNode } from 'react';
import { MarkdownView, preloadMarkdown } from '@/components/conversation/markdown/MarkdownView';
import { lookOf } from '@/components/news/categoryLooks';
import { BODY_SIZE, READER_TEXT } from '@/components/news/readerText';
import { Button } from '@/components/ui/Button';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { readableOn } from '@/components/ui/theme/readableOn';
import { WhatsAppIcon } from '@/components/ui/WhatsAppIcon';
import { shareOnWhatsApp } from '@/services/news/shareArticle';
import { openExternal } from '@/services/openExternal';
import { formatNewsDate } from '@/utils/news/newsDate';
import { quietly } from '@/utils/quietly';
import { ArticlePicture } from './ArticlePicture';
import { TextBones } from './ArticleSkeleton';
import { Sources } from './Sources';
import type { Article } from './useArticle';

// Runs once, when the module is first loaded, so the markdown code can be fetched alongside the
// article. The catch keeps a failed fetch from becoming an unhandled rejection.
preloadMarkdown().catch(quietly); // the text itself asks again

/**
 * The article must be present here; the screen draws something else while it is null.
 */
type ArticleTextProps = {
  article: Article;
  /** The body is still on its way, or cannot come now. */
  isTextMissing: boolean;
  /** Of the reader. */
  position: string | undefined;
  /**
   * Multiplies BODY_SIZE for the markdown: 1.5 makes the body half as large again. The screen also
   * sets the same number as --reader-scale, so both have to come from one preference.
   */
  scale: number;
};

/**
 * The body has three cases. With a text it is rendered; with isTextMissing the bones and the
 * offline note stand below an empty markdown view; with neither, the whole block is left out and
 * the summary is all there is to read. For the date, fetchedAt is tried first, and publishedAt
 * only if that formats to nothing.
 */
export function ArticleText({ article, isTextMissing, position, scale }: ArticleTextProps) {
  // As a constant, sourceUrl stays narrowed to a string inside the click handler, which
  // article.sourceUrl would not.
  const { title, source, sourceUrl, body } = article;
  // The label's background is --category, which the screen sets from the same lookup. The text
  // colour is computed from accent, so the two must stay the same colour or the label may become
  // hard to read.
  const { accent } = lookOf(article.category).article;
  // The position must match a key of positionImpacts exactly. With no position, or none that
  // matches, this is falsy and the section is skipped.
  const impact = position && article.positionImpacts[position];
  return (
    <article className="select-text">
      <span
        className="inline-flex min-h-7 items-center rounded-lg bg-(--category) px-3 font-bold text-caption"
        style={{ color: readableOn(accent) }}
      >
        {article.category || 'Genel'}
      </span>
      <h1
        className={`wrap-break-word mt-3.5 text-pretty font-extrabold tracking-[-.5px] ${READER_TEXT.title}`}
      >
        {title}
      </h1>
      <div className="mt-3 overflow-hidden text-[13px]/5 text-ink-sub">
        <ul className="-ml-4 flex flex-wrap">
          <Fact>
            <b className="text-[color-mix(in_srgb,var(--category)_75%,var(--ink))]">{source}</b>
          </Fact>
          {article.readingTimeMinutes && (
            <Fact>
              <Clock aria-hidden className="mr-1.5 size-3.5" />
              {article.readingTimeMinutes} dk okuma
            </Fact>
          )}
          <Fact>{formatNewsDate(article.fetchedAt) || formatNewsDate(article.publishedAt)}</Fact>
        </ul>
      </div>
      <ArticlePicture address={article.imageUrl} category={article.category} />
      <Summary summary={article.summary} analysis={article.analysis} />
      {(body || isTextMissing) && (
        <div className="mt-8">
          {/* Also without a text: its parser is on its way meanwhile. */}
          <MarkdownView
            text={body}
            size={BODY_SIZE * scale}
            className="[--quote:var(--category)] [&_a]:no-underline [&_a]:hover:underline [&_:is(h2,h3)]:text-orange-700 dark:[&_:is(h2,h3)]:text-orange-400"
          />
          {isTextMissing && (
            <>
              <TextBones />
              <OfflineNote className="mt-5">Haberin tamamı bağlantı gelince yüklenir.</OfflineNote>
            </>
          )}
        </div>
      )}
      {impact && (
        <section className="mt-8 rounded-card bg-blue-50 p-5 dark:bg-blue-500/12">
          <h2 className="flex gap-2.5 font-bold text-[15px]/6">
            <span aria-hidden>⚓</span> {position} olarak seni etkiler mi?
          </h2>
          <p className={`mt-2 ${READER_TEXT.detail}`}>{impact}</p>
        </section>
      )}
      <Sources sources={article.sources} />
      <div className="mt-6 grid gap-2.5 sm:auto-cols-fr sm:grid-flow-col">
        {sourceUrl && (
          <Button
            tone="plain"
            icon={ExternalLink}
            className="min-h-12"
            onClick={() => openExternal(sourceUrl)}
          >
            Ana Kaynağa Git
          </Button>
        )}
        <Button
          className="min-h-12 bg-[#087a3c]! hover:bg-[#066a33]!"
          onClick={() => void shareOnWhatsApp(article)}
        >
          <WhatsAppIcon /> WhatsApp'ta Paylaş
        </Button>
      </div>
      <p className="mt-4 text-caption text-ink-sub">Kaynak: {source}</p>
    </article>
  );
}

/** The dot before it lies outside where a line begins. */
const Fact = ({ children }: { children: ReactNode }) => (
  <li className="relative flex items-center pl-4 before:absolute before:left-1.5 before:content-['·']">
    {children}
  </li>
);

/**
 * The summary's paragraph is drawn in any case, the analysis and the line above it only when there
 * is one.
 */
const Summary = ({ summary, analysis }: { summary: string; analysis: string }) => (
  <section className="mt-6 rounded-card border border-violet-200 bg-violet-50/60 p-5 dark:border-violet-400/25 dark:bg-violet-500/10">
    <h2 className="flex items-center gap-2 font-bold text-[13px]/5 text-violet-700 dark:text-violet-300">
      <Sparkles aria-hidden className="size-4" /> Keldo AI Özet
    </h2>
    <p className={`mt-2.5 font-medium ${READER_TEXT.summary}`}>{summary}</p>
    {analysis && (
      <p
        className={`mt-4 border-violet-200 border-t pt-4 text-ink-sub dark:border-violet-400/25 ${READER_TEXT.detail}`}
      >
        {analysis}
      </p>
    )}
  </section>
);
