/*
 * Lays out the news list as one hero card and compact cards for the rest. The window's width
 * decides how many compact cards stand beside the hero and how many columns the grid beneath has.
 * Read marks and presses pass through to the cards unchanged.
 */
import { memo } from 'react';
import { useBreakpoints } from '@/components/core/useBreakpoints';
import { CardGrid } from '@/components/ui/lists/CardGrid';
import type { NewsItem } from '@/services/news/newsItem';
import { NewsCompactCard } from './NewsCompactCard';
import { NewsHeroCard } from './NewsHeroCard';

type NewsCardsProps = {
  /** At least one. */
  items: readonly NewsItem[];
  readIds: ReadonlySet<string>;
  onOpen: (item: NewsItem) => void;
};

const HEIGHT = 180;
/**
 * Has to agree with the xl classes below, which give the upper grid its third column.
 */
const WIDE = 1280;

/** As on a front page: the first item large, on wide screens with two beside it, the others in rows beneath. */
export const NewsCards = memo(function NewsCards({ items, readIds, onOpen }: NewsCardsProps) {
  const { isDesktop, width } = useBreakpoints();
  const columns = width >= WIDE ? 3 : isDesktop ? 2 : 1;
  // With three columns the hero spans two columns and two rows, so two compact cards fill the
  // third. Of 10 items, 1 is the hero, 2 stand beside it and 7 go to the grid; with fewer columns
  // the grid gets all 9.
  const beside = columns === 3 ? 2 : 0;
  const [first, ...others] = items;
  // Used in both places. onOpen is passed on unwrapped, so the memoized card gets the same
  // function at each render.
  const card = (item: NewsItem) => (
    <NewsCompactCard key={item.id} item={item} onPress={onOpen} isRead={readIds.has(item.id)} />
  );
  return (
    <>
      <div className="mb-3 grid gap-3 lg:mb-5 lg:grid-cols-2 lg:gap-5 xl:grid-cols-3">
        <div className="lg:col-span-2 lg:row-span-2">
          <NewsHeroCard item={first!} onPress={onOpen} isRead={readIds.has(first!.id)} />
        </div>
        {others.slice(0, beside).map(card)}
      </div>
      <CardGrid items={others.slice(beside)} columns={columns} cardHeight={HEIGHT}>
        {card}
      </CardGrid>
    </>
  );
});
