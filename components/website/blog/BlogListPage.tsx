/*
 * Renders the blog's landing page: a PublicPage frame with an introduction and one linked card for
 * each entry of BLOG_CARDS, in that array's order. A card's position travels down with its data,
 * because chartPiece turns it into an offset into one shared line drawing. No state is held here.
 * Slugs have to be unique, since each serves both as the React key and, through articlePath, as
 * the card's link.
 */
import { ArrowRight, BookOpen, Clock } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import depthLines from '@/components/website/frame/depthLines.svg';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { Link } from '@/router';
import { leaveForPublicSite } from '@/services/leaveForPublicSite';
import { articlePath } from './blogArticles';
import { BLOG_CARDS } from './blogCards';

/**
 * Built once when the module loads, so each render hands PublicPage the same object. The preview
 * carries a shorter title and description of its own.
 */
const HEAD = pageHead({
  path: '/blog',
  title: 'Denizcilik Kariyer Blogu – Kaptan Maaşları, STCW Rehberi | Keldo',
  description:
    'Denizcilik kariyer blogu: kaptan maaşları 2026, STCW sertifika rehberi, gemi adamı iş bulma ipuçları, sektör trendleri. Keldo ile kariyerini planla.',
  keywords: [
    'denizcilik blogu',
    'kaptan maaşları 2026',
    'STCW sertifika rehberi',
    'gemi adamı kariyer',
    'denizcilik sektörü',
    'maritime blog Turkey',
  ],
  robots: 'index, follow',
  preview: {
    title: 'Denizcilik Kariyer Blogu – Keldo',
    description: 'Kaptan maaşları, STCW rehberi, kariyer ipuçları ve sektör haberleri.',
  },
});

/**
 * The arrow function around leaveForPublicSite delays the call until onBack is invoked; a direct
 * call there would run during rendering.
 */
export const BlogListPage = () => (
  <PublicPage name="Denizcilik Kariyer Blogu" head={HEAD} onBack={() => leaveForPublicSite('replace')}>
    <Intro icon={BookOpen} color="#3b82f6" heading="Blog & Kaynaklar">
      Denizcilik sektöründeki son gelişmeleri, kariyer ipuçlarını ve platform yeniliklerimizi keşfedin.
    </Intro>
    <ul className="space-y-5">
      {BLOG_CARDS.map((card, at) => (
        <li key={card.slug}>
          <BlogCard card={card} at={at} />
        </li>
      ))}
    </ul>
  </PublicPage>
);

/** Every card shows another piece of the same chart, which makes room for the card's symbol. */
const chartPiece = (at: number) => ({
  maskImage: `url("${depthLines}"), radial-gradient(circle 64px, transparent 40%, #000)`,
  maskSize: '1440px 480px, auto',
  maskPosition: `${-((at * 170) % 680)}px ${-((at * 130) % 380)}px, 0 0`,
});

/**
 * at is the zero-based list position. For at = 3 the drawing shifts by -(510 % 680) = -510px and
 * -(390 % 380) = -10px; for at = 4 the horizontal shift is back at 0 and the vertical one is
 * -140px. Vertical shifts stay below 380px, which leaves at least 100px of the 480px drawing for
 * the strip.
 */
type BlogCardProps = { card: (typeof BLOG_CARDS)[number]; at: number };

/**
 * tagColor must be a six-digit hex colour, because the opacity is appended as text: #3b82f6
 * becomes #3b82f610, about 6% opaque, behind the symbol and #3b82f620, about 13%, behind the tag.
 * The mask layers are intersected, so the lines fade out around the symbol. aria-label replaces
 * the card's text as the link's accessible name and therefore has to include the title.
 */
function BlogCard({ card, at }: BlogCardProps) {
  const { slug, icon: Icon, tag, tagColor, title, desc, date, read } = card;
  return (
    <Link
      href={articlePath(slug)}
      aria-label={`Devamını Oku: ${title}`}
      className="group block overflow-hidden rounded-[20px] border border-white/10 bg-white/4 transition-[opacity,border-color] hover:border-white/20 active:opacity-80"
      style={accent(tagColor)}
    >
      <div
        className="relative grid h-25 place-items-center text-(--accent)"
        style={{ backgroundColor: `${tagColor}10` }}
      >
        <span
          aria-hidden
          className="absolute inset-0 bg-(--accent) opacity-50 [mask-composite:intersect]"
          style={chartPiece(at)}
        />
        <Icon size={24} aria-hidden className="relative" />
      </div>
      <div className="p-5 md:p-6">
        <p className="flex items-center gap-3 text-[12px] text-slate-300 leading-5">
          <span
            className="rounded-full px-2.5 font-bold text-(--accent) text-[11px]"
            style={{ backgroundColor: `${tagColor}20` }}
          >
            {tag}
          </span>
          <span className="flex items-center gap-1.5">
            <Clock size={12} aria-hidden />
            {read}
          </span>
        </p>
        <h2 className="mt-3 text-balance font-bold text-[18px] leading-6">{title}</h2>
        <p className="mt-2 text-pretty text-[14px] text-slate-400 leading-[22px]">{desc}</p>
        <p className="mt-4 flex items-center justify-between text-[12px] text-slate-400">
          {date}
          <span className="flex items-center gap-1.5 font-bold text-[#3b82f6] text-[13px]">
            Devamını Oku
            <ArrowRight size={14} aria-hidden className="transition-transform group-hover:translate-x-0.5" />
          </span>
        </p>
      </div>
    </Link>
  );
}
