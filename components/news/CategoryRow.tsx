/*
 * Draws the category filter of the news list: one pressable card for each category with its total
 * and unread count, and a toggle for unread items. Nothing is kept here; the choice, the toggle
 * and the counts come in as props, and presses go back through the callbacks. The same cards serve
 * phones and wider screens, where classes hide, reorder or stack their parts.
 */
import { Eye, EyeOff } from 'lucide-react';
import type { CSSProperties } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { ScrollRow } from '@/components/ui/ScrollRow';
import type { NewsCount } from '@/utils/news/countNews';
import { NEWS_CATEGORIES, type NewsCategory } from '@/utils/news/newsCategories';
import { lookOf } from './categoryLooks';

type CategoryRowProps = {
  /** Null before the first news have come. */
  counts: Record<NewsCategory, NewsCount> | null;
  chosen: NewsCategory;
  onChoose: (category: NewsCategory) => void;
  /**
   * Drives only the look of the toggle; the counts on the cards are drawn the same either way.
   */
  unreadOnly: boolean;
  onToggleUnread: () => void;
};

/** On phones a line of chips. */
export function CategoryRow({ counts, chosen, onChoose, unreadOnly, onToggleUnread }: CategoryRowProps) {
  // One element placed twice: in the heading, which is hidden below md, and at the start of the
  // scrolling row, where it is hidden from md up. So one of the two shows at any width.
  const unread = <UnreadToggle isOn={unreadOnly} onPress={onToggleUnread} />;
  return (
    <section>
      <div className="mb-3 flex items-end justify-between gap-3 max-md:hidden">
        <div>
          <h2 className="text-h3">Kategoriler</h2>
          <p className="text-ink-sub text-sm">Konulara göre haber dağılımı</p>
        </div>
        {unread}
      </div>
      <ScrollRow label="Kategoriler" className="flex gap-2 md:gap-2.5">
        <span className="shrink-0 md:hidden">{unread}</span>
        {NEWS_CATEGORIES.map((category) => (
          <CategoryCard
            key={category}
            category={category}
            count={counts?.[category]}
            isChosen={category === chosen}
            onPress={() => onChoose(category)}
          />
        ))}
      </ScrollRow>
    </section>
  );
}

function UnreadToggle({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  const Glyph = isOn ? EyeOff : Eye;
  const look = isOn
    ? 'border-warn-line bg-warn-soft text-warn'
    : 'border-line-strong bg-card text-ink-sub hover:text-ink';
  return (
    <Pressable
      aria-pressed={isOn}
      onClick={onPress}
      className={`touch press flex min-h-9 shrink-0 items-center gap-1.5 rounded-full border px-3.5 font-semibold text-[13px]/5 ${look}`}
    >
      <Glyph aria-hidden className="size-4" />
      Okunmamışlar
    </Pressable>
  );
}

type CategoryCardProps = {
  category: NewsCategory;
  /**
   * Missing until the counts are known, which is not the same as a count of zero.
   */
  count?: NewsCount;
  isChosen: boolean;
  onPress: () => void;
};

function CategoryCard({ category, count, isChosen, onPress }: CategoryCardProps) {
  // Without a count both numbers are 0, so the checks on them need no null test. The printed total
  // still looks at count itself: an unknown one gives a non-breaking space that holds the line's
  // height, a known zero gives 0.
  const { total = 0, unread = 0 } = count ?? {};
  // The colour becomes the CSS variable --category, which fills a chosen card and otherwise tints
  // the icon.
  const { icon: Glyph, color } = lookOf(category).filter;
  const look = isChosen
    ? 'border-transparent bg-(--category) text-white'
    : 'border-line bg-card hover:bg-surface-hover';
  // Used on unchosen cards only, as a chosen one keeps its white text. With total 12 and unread 5
  // the line reads "5 okunmamış" in muted ink; with 12 and 0 it reads "✓ Tamamlandı" in the ok
  // colour; with 0 and 0 it is empty but keeps its height through min-h-lh.
  const stateInk = unread > 0 ? 'text-ink-sub' : 'text-ok';
  return (
    <Pressable
      aria-pressed={isChosen}
      onClick={onPress}
      className={`press flex min-h-9 shrink-0 items-center gap-1.5 rounded-full border px-3 text-left md:min-w-34 md:flex-col md:items-stretch md:gap-0 md:rounded-2xl md:p-3.5 lg:flex-1 ${look}`}
      style={{ '--category': color } as CSSProperties}
    >
      <span className="flex items-center justify-between max-md:contents">
        <Glyph
          aria-hidden
          className={`size-4 md:size-5 ${isChosen ? '' : 'text-[color-mix(in_srgb,var(--category)_80%,var(--ink))]'}`}
        />
        <span className="font-extrabold text-[13px] tabular-nums max-md:order-last md:text-h4">
          {count ? total : '\u00a0'}
        </span>
      </span>
      <span className="block truncate font-semibold text-[13px]/5 md:mt-3 md:text-sm">{category}</span>
      <span className={`mt-0.5 block min-h-lh text-caption max-md:hidden ${isChosen ? '' : stateInk}`}>
        {unread > 0 ? `${unread} okunmamış` : total > 0 && '✓ Tamamlandı'}
      </span>
    </Pressable>
  );
}
