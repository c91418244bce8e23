import { sentencesOf } from '@/utils/text/sentencesOf';

type Shared = { title: string; summary: string; sourceUrl?: string };

const WHOLE_PARAGRAPH = 60;
const SENTENCES = 2;
const LONGEST = 200;

/** The beginning of an article; `text` is its body without markdown, for one that has no summary. */
export function excerptOf(summary: string, text: string): string {
  const source = summary || text.split(/\n{2,}/).find(({ length }) => length > WHOLE_PARAGRAPH) || '';
  return sentencesOf(source).slice(0, SENTENCES).join(' ').slice(0, LONGEST).trim();
}

/** For the system's own way to share. */
export const shareText = ({ title, summary, sourceUrl }: Shared) =>
  [title, summary, sourceUrl].filter(Boolean).join('\n\n');

/** WhatsApp prints bold what stands between asterisks. */
export const whatsAppText = (title: string, excerpt: string, appAddress: string) =>
  `*${title}*\n\n${excerpt}\n\nHaberin tamamı Keldo'da: ${appAddress}`;
