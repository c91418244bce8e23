/*
 * Shows three article cards on the landing page, each leading to a blog address built from its
 * slug. Titles and bodies are text keys resolved by `useText` at render; the tag is fixed Turkish,
 * and its span is marked with that language. The order of the table is the order of the cards.
 */
import { BookOpen, Brain, TrendingUp } from 'lucide-react';
import { Link } from '@/router';
import { GuideScene, SalaryScene, TechnologyScene } from './drawings/blogScenes';
import { Heading, Section } from './Section';
import { useText } from './useText';

/**
 * `slug` is both the list key and the last part of the address. It may hold letters outside ASCII
 * because the link encodes it: `gemiadamı-sertifika-rehberi` becomes
 * `gemiadam%C4%B1-sertifika-rehberi`.
 */
const ARTICLES = [
  {
    title: 'blog1_title',
    body: 'blog1_desc',
    icon: TrendingUp,
    tag: 'Maaş',
    slug: 'uzak-yol-kaptan-maaslari',
    picture: <SalaryScene />,
  },
  {
    title: 'blog2_title',
    body: 'blog2_desc',
    icon: BookOpen,
    tag: 'Rehber',
    slug: 'gemiadamı-sertifika-rehberi',
    picture: <GuideScene />,
  },
  {
    title: 'blog3_title',
    body: 'blog3_desc',
    icon: Brain,
    tag: 'Teknoloji',
    slug: 'yapay-zeka-cv-eslestirme',
    picture: <TechnologyScene />,
  },
] as const;

export function BlogTeasers() {
  const text = useText();
  // The link's `after:` layer fills the nearest positioned ancestor, the `relative` card, so a
  // press anywhere on the card follows the link. Positioning a box in between would shrink that
  // area. The visible link text is the same on each card, so `aria-label` puts the article's title
  // before it.
  return (
    <Section id="blog">
      <Heading title={text('blog_title')}>{text('blog_desc')}</Heading>
      <ul className="grid gap-4 md:grid-cols-3">
        {ARTICLES.map(({ title, body, icon: Icon, tag, slug, picture }) => (
          <li
            key={slug}
            className="group relative flex flex-col overflow-hidden rounded-3xl border border-white/10 bg-[#06101b] transition-colors hover:border-white/25"
          >
            <div className="relative isolate flex min-h-44 items-start md:max-lg:min-h-52 justify-between overflow-hidden p-5">
              {picture}
              <Icon aria-hidden className="size-11 text-white" strokeWidth={1.5} />
              <span lang="tr" className="rounded-full bg-black/30 px-3 py-1 font-semibold text-caption">
                {tag}
              </span>
            </div>
            <div className="flex flex-1 flex-col p-6">
              <h3 className="text-balance text-h3">{text(title)}</h3>
              <p className="mt-2 mb-6 text-pretty text-slate-400">{text(body)}</p>
              <Link
                href={`/blog/${encodeURIComponent(slug)}`}
                aria-label={`${text(title)}: ${text('blog_read')}`}
                className="mt-auto font-semibold text-sky-300 after:absolute after:inset-0 after:rounded-3xl group-hover:text-sky-200"
              >
                {text('blog_read')}
              </Link>
            </div>
          </li>
        ))}
      </ul>
    </Section>
  );
}
