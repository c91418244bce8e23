import { decodeEntities } from '@/utils/text/decodeEntities';

const UNSEEN = /<(script|style|noscript|svg|template)\b[\s\S]*?<\/\1\s*>|<!--[\s\S]*?-->/gi;
const BLOCK = /<\/?(?:p|div|br|li|ul|tr|td|h[1-6]|section|article|header|footer|address)\b[^>]*>/gi;

/** What a visitor reads on a page, and what it says of itself to search engines. */
export function pageText(page: string): { about: string; text: string } {
  const about = /<meta[^>]+name=["']description["'][^>]*>/i.exec(page)?.[0] ?? '';
  const text = page
    .replace(/^[\s\S]*?<body\b[^>]*>/i, '')
    .replace(UNSEEN, ' ')
    .replace(BLOCK, '\n')
    .replace(/<[^>]+>/g, ' ');
  return {
    about: decodeEntities(/content="([^"]*)"|content='([^']*)'/i.exec(about)?.slice(1).join('') ?? '').trim(),
    text: decodeEntities(text)
      .replace(/[^\S\n]+/g, ' ')
      .replace(/\s*\n\s*/g, '\n')
      .trim(),
  };
}
