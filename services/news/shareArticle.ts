import { whatsappWebAdresi } from '@/services/jobs/ilanPaylasimMetni';
import { openExternal } from '@/services/openExternal';
import { addresses } from '@/services/settings';
import { excerptOf, shareText, whatsAppText } from '@/utils/news/sharedTexts';
import { decodeEntities } from '@/utils/text/decodeEntities';
import { stripMarkdown } from '@/utils/text/stripMarkdown';

type Article = { title: string; summary: string; body: string; sourceUrl?: string };

/**
 * Hands it to the system's own way to share; where there is none, the text goes to the clipboard. Tells whether it is
 * there now.
 */
export async function shareArticle(article: Article): Promise<boolean> {
  const { title, sourceUrl: url } = article;
  const text = shareText(article);
  try {
    if ('share' in navigator) await navigator.share({ title, text, url });
    else {
      await (navigator as Navigator).clipboard.writeText(text);
      return true;
    }
  } catch {
    // The reader has changed their mind.
  }
  return false;
}

export async function shareOnWhatsApp(article: Article) {
  const { title, summary, body } = article;
  const excerpt = excerptOf(summary, stripMarkdown(decodeEntities(body)));
  const text = whatsAppText(title, excerpt, addresses.appStore ?? addresses.publicSite);
  if (!openExternal(whatsappWebAdresi(text))) await shareArticle({ ...article, sourceUrl: undefined });
}
