/*
 * Builds the search and sharing metadata for one article from its record and its content blocks.
 * The description is taken from the blocks and the date from the record's Turkish date text; both
 * feed the preview tags as well as the Article JSON-LD, so the two stay in agreement.
 */
import { pageAddress, pageHead } from '@/components/website/frame/pageHead';
import { addresses } from '@/services/settings';
import { TURKISH_MONTHS } from '@/utils/dates/turkishMonths';
import { VOCABULARY } from '@/utils/structuredData';
import type { ArticleBlock } from './ArticleBlock';
import { AUTHOR, articlePath, type BlogArticle } from './blogArticles';

/** What search engines and link previews learn of an article that was asked for by `slug`. */
export function articleHead(slug: string, article: BlogArticle, content: readonly ArticleBlock[]) {
  const { title, tag } = article;
  const path = articlePath(slug);
  const address = pageAddress(path);
  // descriptionOf yields undefined, not an empty string, when no section has text, so ?? is enough
  // to fall back to the title.
  const description = descriptionOf(content) ?? title;
  const published = isoDate(article.date);
  const icon = pageAddress('/assets/images/icon.png');
  return pageHead({
    path,
    title: `${title} | Keldo Denizcilik Blog`,
    description,
    keywords: [tag, 'denizcilik', 'gemi adamı', 'kaptan', 'mühendis', 'maritime career', title.toLowerCase()],
    robots: 'index, follow',
    preview: {
      title,
      description,
      type: 'article',
      more: {
        'og:image': icon,
        'article:published_time': published,
        'article:author': AUTHOR,
        'article:section': tag,
      },
    },
    jsonLd: {
      '@context': VOCABULARY,
      '@type': 'Article',
      headline: title,
      author: { '@type': 'Organization', name: 'Keldo Kariyer' },
      publisher: { '@type': 'Organization', name: 'Keldo Kariyer', url: addresses.webApp },
      datePublished: published,
      description: description.slice(0, 120),
      url: address,
      image: icon,
      mainEntityOfPage: { '@type': 'WebPage', '@id': address },
    },
  });
}

/**
 * Takes the first section with text and passes over hero, image and subsection blocks. The cut at
 * 160 characters can fall inside a word; the JSON-LD shortens the result again to 120.
 */
function descriptionOf(content: readonly ArticleBlock[]) {
  for (const block of content)
    if (block.type === 'section' && block.content) return block.content.slice(0, 160);
}

/** "2026-03-14" for "14 Mart 2026". */
function isoDate(date: string) {
  // For "5 Mart 2026" indexOf gives 2, adding 1 makes 3, and padding produces 2026-03-05. The
  // month has to match its entry in TURKISH_MONTHS letter for letter.
  const [day = '', month = '', year] = date.split(' ');
  const twoDigits = (part: number | string) => String(part).padStart(2, '0');
  return `${year}-${twoDigits(TURKISH_MONTHS.indexOf(month) + 1)}-${twoDigits(day)}`;
}
