import { useByTheMinute } from '@/components/core/useByTheMinute';
import type { NewsItem } from '@/services/news/newsItem';

type NewsAgeProps = { item: NewsItem; ageOf: (item: NewsItem) => string };

/** Grows while the list is open. */
export const NewsAge = ({ item, ageOf }: NewsAgeProps) => useByTheMinute(() => ageOf(item));
