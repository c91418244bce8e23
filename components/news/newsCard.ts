import type { MouseEvent } from 'react';
import { buyukHarf } from '@/i18n/buyukHarf';
import type { NewsItem } from '@/services/news/newsItem';
import { isLocalNews } from '@/utils/news/localSources';
import { decodeEntities } from '@/utils/text/decodeEntities';
import { lookOf } from './categoryLooks';

export type NewsCardProps = {
  item: NewsItem;
  onPress: (item: NewsItem) => void;
  isRead?: boolean;
};

/** What both cards show of an item. */
export function newsCard({ item, onPress }: NewsCardProps) {
  const category = item.category || 'Genel';
  const headline = decodeEntities(item.title ?? '');
  return {
    category: buyukHarf(category),
    letter: category.charAt(0),
    look: lookOf(category).card,
    isLocal: isLocalNews(item),
    headline,
    link: {
      label: headline,
      href: `/news/${encodeURIComponent(item.id)}`,
      /** The address is for a new tab. */
      onClick: (event: MouseEvent) => {
        if (event.metaKey || event.ctrlKey || event.shiftKey) return;
        event.preventDefault();
        onPress(item);
      },
    },
  };
}

/** A reloaded list draws only the cards anew whose item has changed. */
export const showsTheSame = (before: NewsCardProps, after: NewsCardProps) =>
  before.item.id === after.item.id &&
  before.item.imageUrl === after.item.imageUrl &&
  before.isRead === after.isRead;
