import { whatsappWebAdresi } from '@/services/jobs/ilanPaylasimMetni';
import { openExternal } from '@/services/openExternal';
import { addresses } from '@/services/settings';
import { share } from '@/services/share';
import { excerptOf, shareText, whatsAppText } from '@/utils/news/sharedTexts';
import { decodeEntities } from '@/utils/text/decodeEntities';
import { stripMarkdown } from '@/utils/text/stripMarkdown';

type Article = { title: string; summary: string; body: string; sourceUrl?: string };

export const shareArticle = (article: Article) =>
  share({ title: article.title, text: shareText(article), url: article.sourceUrl });

export async function shareOnWhatsApp(article: Article) {
  const { title, summary, body } = article;
  const excerpt = excerptOf(summary, stripMarkdown(decodeEntities(body)));
  const text = whatsAppText(title, excerpt, addresses.appStore ?? addresses.publicSite);
  if (!openExternal(whatsappWebAdresi(text))) await share({ title, text: shareText(article) });
}
