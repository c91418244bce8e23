import { decodeEntities } from '@/utils/text/decodeEntities';

// A page may be 2 MB of anything. No pattern here goes on past the next "<", nor looks for an end that is not there twice:
// the whole server would wait.
const UNSEEN = /<(script|style|noscript|svg|template)\b|<!--/gi;
const BLOCK = /<\/?(?:p|div|br|li|ul|tr|td|h[1-6]|section|article|header|footer|address)\b[^<>]*>/gi;

/** Cuts out scripts, styles, comments and the like. */
function cutUnseen(page: string): string {
  const seen: string[] = [];
  const endless = new Set<string>();
  let at = 0;
  for (const { 1: name = '', index } of page.matchAll(UNSEEN)) {
    const kind = name.toLowerCase();
    if (index < at || endless.has(kind)) continue;
    const end = kind ? new RegExp(`</${kind}\\s*>`, 'gi') : /-->/g;
    end.lastIndex = index;
    if (end.test(page)) {
      seen.push(page.slice(at, index));
      at = end.lastIndex;
    } else endless.add(kind);
  }
  return [...seen, page.slice(at)].join(' ');
}

/** What a visitor reads on a page, and what it says of itself to search engines. */
export function pageText(page: string): { about: string; text: string } {
  const about = page.match(/<meta\b[^<>]*>/gi)?.find((tag) => /\bname=["']description["']/i.test(tag)) ?? '';
  const text = cutUnseen(page.replace(/^[\s\S]*?<body\b[^<>]*>/i, ''))
    .replace(BLOCK, '\n')
    .replace(/<[^<>]+>/g, ' ');
  return {
    about: decodeEntities(/content="([^"]*)"|content='([^']*)'/i.exec(about)?.slice(1).join('') ?? '').trim(),
    text: decodeEntities(text)
      .replace(/[^\S\n]+/g, ' ')
      .replace(/\s*\n\s*/g, '\n')
      .trim(),
  };
}
