/*
 * Gathers what stands above the news list and hands each part its share of the news state. The
 * counts are derived here and go to the reading card and the category row. The briefing hook joins
 * the card that opens the briefing with the sheet that shows it.
 */
import { useMemo } from 'react';
import { countNews } from '@/utils/news/countNews';
import type { Department } from '@/utils/ranks/briefingDepartment';
import { BriefingCard } from './BriefingCard';
import { BriefingSheet } from './BriefingSheet';
import { CategoryRow } from './CategoryRow';
import { NewsLinks } from './NewsLinks';
import { ReadingCard } from './ReadingCard';
import { useBriefing } from './useBriefing';
import type { News } from './useNews';

type NewsOverviewProps = {
  news: News;
  department: Department;
  unreadOnly: boolean;
  onToggleUnread: () => void;
};

/** Above the list: where else to go, how far the reader has come, and what there is. */
export function NewsOverview({ news, department, unreadOnly, onToggleUnread }: NewsOverviewProps) {
  const { briefing, isOpen, isLoading, open, close } = useBriefing(department);
  // Counted again when the items or the read ids are a new object, so both have to be replaced,
  // not changed in place, for the counts to follow.
  const counts = useMemo(() => countNews(news.news, news.readIds), [news.news, news.readIds]);
  // Tells "none" from "not known yet". With items the counts hold even during a reload; without
  // items their zeros are real only once loading has ended without an error. Until then the parts
  // below get null.
  const isCounted = news.news.length > 0 || (!news.loading && news.error === null);
  return (
    <div className="my-3 space-y-3 md:my-5 md:space-y-4 lg:mt-6 lg:space-y-5 [[role=status]+&]:mt-0">
      <NewsLinks />
      <div className="grid gap-2.5 md:gap-4 lg:grid-cols-[minmax(0,1fr)_380px] lg:gap-5">
        <div className="lg:order-2">
          <ReadingCard count={isCounted ? counts.Hepsi : null} everRead={news.readIds.size} />
        </div>
        <BriefingCard busy={isLoading} onPress={open} />
      </div>
      <div className="md:pt-3">
        <CategoryRow
          counts={isCounted ? counts : null}
          chosen={news.filterCategory}
          onChoose={news.setFilterCategory}
          unreadOnly={unreadOnly}
          onToggleUnread={onToggleUnread}
        />
      </div>
      <BriefingSheet open={isOpen} onClose={close} briefing={briefing} />
    </div>
  );
}
