/*
 * Keeps the bar at the top of an article: the way back, and once the article is there, the buttons
 * to bookmark, hear and share it. The listening state comes from the screen, so the button here
 * and the ListeningBar below it act on one and the same reader. Until the article arrives only the
 * way back and the title are drawn.
 */
import { Share2, Volume2, VolumeOff } from 'lucide-react';
import { tellOfSharing } from '@/components/core/tellOfSharing';
import { BookmarkHeartButton } from '@/components/news/bookmarks/BookmarkHeartButton';
import { BackButton } from '@/components/ui/BackButton';
import { IconButton } from '@/components/ui/IconButton';
import { shareArticle } from '@/services/news/shareArticle';
import { decodeEntities } from '@/utils/text/decodeEntities';
import { stripMarkdown } from '@/utils/text/stripMarkdown';
import { ListeningBar } from './ListeningBar';
import type { Article } from './useArticle';
import type { ListeningState } from './useListening';

type ArticleHeadProps = { newsId: string; article: Article | null; listening: ListeningState };

/**
 * Entities are decoded before the markdown is stripped, so signs written as entities are stripped
 * too. If nothing is left of the body, the item's own summary is spoken.
 */
const spokenText = ({ id, title, summary, analysis, body }: Article) => ({
  newsId: id,
  title,
  summary: stripMarkdown(decodeEntities(body)) || summary,
  analysis,
});

/**
 * Waits for the outcome of the sharing, then passes it on with the text for a copy to the
 * clipboard.
 */
const share = async (article: Article) =>
  tellOfSharing(await shareArticle(article), 'Haber panoya kopyalandı.');

export function ArticleHead({ newsId, article, listening }: ArticleHeadProps) {
  const { mode, reader } = listening;
  // While mode is 'starting' this is still false: the button shows as busy and the bar stays
  // closed until there is a voice.
  const isListening = mode === 'recording' || mode === 'device';
  return (
    <header className="sticky top-0 z-5 border-line border-b bg-canvas/95 pt-[env(safe-area-inset-top)] backdrop-blur-sm">
      <div className="mx-auto flex min-h-16 max-w-[1144px] items-center gap-1 px-3 lg:px-5">
        <BackButton fallback="/news" />
        <p className="min-w-0 flex-1 truncate pl-1 font-bold text-h4">Haber Detay</p>
        {article && (
          <>
            <BookmarkHeartButton newsId={newsId} color="var(--ink-sub)" activeColor="#ef4444" size={20} />
            <IconButton
              icon={isListening ? VolumeOff : Volume2}
              label={isListening ? 'Dinlemeyi durdur' : 'Dinle'}
              busy={mode === 'starting'}
              onClick={() => (isListening ? reader.stop() : void reader.start(spokenText(article)))}
              className={isListening ? 'text-[color-mix(in_srgb,var(--category)_75%,var(--ink))]!' : ''}
            />
            <IconButton icon={Share2} label="Paylaş" onClick={() => share(article)} />
          </>
        )}
      </div>
      {isListening && <ListeningBar {...listening} />}
    </header>
  );
}
