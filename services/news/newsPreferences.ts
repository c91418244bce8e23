import type { StoredTime } from '@/utils/dates/readTime';
import { NEWS_CATEGORIES } from '@/utils/news/newsCategories';

/** `users/{uid}/news_preferences/config`. The backend sends what the three switches ask for. */
export type NewsPreferences = {
  pushDailyDigest: boolean;
  pushBreakingNews: boolean;
  pushWeeklyDigest: boolean;
  /** Categories of interest: all seven names, or single ones without "Hepsi". */
  enabledCategories: string[];
  showLocalSourcesOnly: boolean;
  /** Multiplies the text sizes of an article. */
  fontSizeScale: number;
  readerDarkMode: 'auto';
  updatedAt: StoredTime | null;
};

export const DEFAULT_NEWS_PREFERENCES: NewsPreferences = {
  pushDailyDigest: true,
  pushBreakingNews: true,
  pushWeeklyDigest: false,
  enabledCategories: [...NEWS_CATEGORIES],
  showLocalSourcesOnly: false,
  fontSizeScale: 1,
  readerDarkMode: 'auto',
  updatedAt: null,
};
