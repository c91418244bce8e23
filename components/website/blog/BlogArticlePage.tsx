/*
 * Shows one blog article, reached through either of two routes that differ in where "back" leads.
 * Both render `ArticlePage`, which takes the slug from the route, looks up the article's metadata,
 * and gets its text from a separately loaded module. That text is a list of blocks, used for the
 * page head, the body and the word count in the footer.
 */
import { Calendar, Clock, Eye, type LucideIcon, Share2 } from 'lucide-react';
import { tellOfSharing } from '@/components/core/tellOfSharing';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageAddress } from '@/components/website/frame/pageHead';
import { useModule, useParams, useRouter } from '@/router';
import { leaveForPublicSite } from '@/services/leaveForPublicSite';
import { share } from '@/services/share';
import { ArticleBlocks } from './ArticleBlocks';
import { articleHead } from './articleHead';
import { AUTHOR, articlePath, type BlogArticle, DEFAULT_SLUG, findArticle } from './blogArticles';

/** "/blog/…": back leads to wherever the reader came from, else to the list. */
export function BlogArticlePage() {
  const router = useRouter();
  // `canGoBack()` is asked when the reader presses back, not while rendering, so the answer fits
  // the history at that moment. An article opened directly has nothing to return to and goes to
  // the list.
  return <ArticlePage onBack={() => (router.canGoBack() ? router.back() : router.push('/blog'))} />;
}

/** "/blog-detail?slug=…": the address of older links. */
export const BlogDetailPage = () => <ArticlePage onBack={() => leaveForPublicSite('replace')} />;

/** The router fetches the article's text together with the page. */
export const articleContent = ({ slug }: { slug?: string }) => findArticle(slug).load;

function ArticlePage({ onBack }: { onBack: () => void }) {
  const { slug } = useParams<{ slug: string }>();
  // `findArticle` accepts a missing slug itself, whereas the head and the share address need a
  // string and fall back to `DEFAULT_SLUG`.
  const article = findArticle(slug);
  // The module's default export is the block list. `articleContent` gives the router the same
  // `load`, so keep the two lookups alike.
  const { default: content } = useModule(article.load);
  return (
    <PublicPage name="Blog" head={articleHead(slug ?? DEFAULT_SLUG, article, content)} onBack={onBack}>
      <article className="pb-5">
        <MetaBar
          article={article}
          onShare={() => shareAddress(article.title, articlePath(slug ?? DEFAULT_SLUG))}
        />
        <ArticleBlocks tag={article.tag} blocks={content} />
        <footer>
          <AuthorBox color={article.tagColor} />
          <p className="mt-5 rounded-2xl border border-blue-500/25 bg-blue-500/10 px-5 py-4 font-bold text-[14px] text-blue-400 leading-5">
            {`Bu makaleyi okumak yaklaşık ${article.readTime} sürer. Toplam ${content.length * WORDS_PER_BLOCK} kelime içerir.`}
          </p>
        </footer>
      </article>
    </PublicPage>
  );
}

/**
 * The footer's word total is an estimate, not a count: 8 blocks print 2000, and images or tables
 * weigh as much as text. The reading time comes from the article's metadata and does not follow
 * from it.
 */
const WORDS_PER_BLOCK = 250;

/**
 * Waits for the outcome of `share` before telling the reader, because the message depends on it.
 */
const shareAddress = async (title: string, path: string) =>
  tellOfSharing(await share({ title, url: pageAddress(path) }), 'Makalenin adresi panoya kopyalandı.');

type MetaBarProps = { article: BlogArticle; onShare: () => void };

function MetaBar({ article: { readTime, date, views }, onShare }: MetaBarProps) {
  return (
    <div className="mb-8 flex items-center justify-between gap-2 rounded-2xl bg-white/5 py-2 pr-2 pl-3 md:pl-4">
      <ul className="flex flex-wrap gap-x-2.5 gap-y-1 text-[11px] text-slate-400 leading-5 md:gap-x-4 md:text-[12px]">
        <Fact icon={Clock} name="Okuma süresi" value={readTime} />
        <Fact icon={Calendar} name="Yayın tarihi" value={date} />
        <Fact icon={Eye} name="Görüntülenme" value={views} />
      </ul>
      <button
        type="button"
        aria-label="Paylaş"
        onClick={onShare}
        className="press touch grid size-8 shrink-0 place-items-center rounded-xl bg-blue-500/15 text-blue-400"
      >
        <Share2 size={16} aria-hidden />
      </button>
    </div>
  );
}

type FactProps = { icon: LucideIcon; name: string; value: string };

/**
 * The icon is hidden from screen readers, so the `sr-only` name is what tells them whether a value
 * is a date, a duration or a view count.
 */
const Fact = ({ icon: Icon, name, value }: FactProps) => (
  <li className="flex items-center gap-1 whitespace-nowrap md:gap-1.5">
    <Icon size={13} aria-hidden />
    <span className="sr-only">{name}: </span>
    {value}
  </li>
);

/**
 * `color` is an inline style because it varies by article. The letter is fixed and not taken from
 * `AUTHOR`, so changing the author means changing it too.
 */
const AuthorBox = ({ color }: { color: string }) => (
  <div className="mt-10 flex items-center gap-4 rounded-2xl border border-white/10 bg-white/4 p-5">
    <span
      aria-hidden
      className="grid size-12 shrink-0 place-items-center rounded-full font-bold text-[20px]"
      style={{ backgroundColor: color }}
    >
      K
    </span>
    <div>
      <p className="font-bold text-[16px] leading-6">{AUTHOR}</p>
      <p className="text-[13px] text-slate-400 leading-5">Denizcilik Sektör Uzmanı</p>
    </div>
  </div>
);
