/*
 * Draws the links to the other news pages from one table, so that an entry there is enough for a
 * link, its icon and the screen name a press reports.
 */
import { Bookmark, Settings2, Sparkles } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import { trackScreenView } from '@/services/backend/analyticsEvents';

/**
 * href is also the React key, so it has to be unique. screen goes to trackScreenView and does not
 * depend on the address.
 */
const LINKS = [
  { label: 'Sana Özel', icon: Sparkles, href: '/news/for-you', screen: 'news_for_you' },
  { label: 'Kaydedilenler', icon: Bookmark, href: '/news/bookmarks', screen: 'news_bookmarks' },
  { label: 'Ayarlar', icon: Settings2, href: '/news/preferences', screen: 'news_preferences' },
];

/**
 * A press reports the screen and follows href. The view is reported by the press, so a page
 * reached in another way is not counted by this code.
 */
export const NewsLinks = () => (
  <nav aria-label="Haber sayfaları" className="flex flex-wrap gap-2">
    {LINKS.map(({ label, icon: Glyph, href, screen }) => (
      <Pressable
        key={href}
        href={href}
        onClick={() => trackScreenView(screen)}
        className="press flex min-h-11 flex-auto items-center justify-center gap-1 rounded-xl border border-line bg-card px-1 font-semibold text-[12px]/4 hover:bg-surface-hover md:min-h-16 md:flex-1 md:flex-col md:gap-1.5 md:rounded-2xl md:text-[13px]/4.5 lg:min-h-11 lg:flex-none lg:flex-row lg:gap-2 lg:rounded-xl lg:px-4.5 lg:text-sm"
      >
        <Glyph aria-hidden className="size-4 shrink-0 text-blue-600 md:size-5 lg:size-4 dark:text-blue-400" />
        {label}
      </Pressable>
    ))}
  </nav>
);
