import { NEWS_CATEGORIES, type NewsCategory } from './newsCategories';

/** The categories of interest after a press on one: all of them, "Hepsi" included, or single ones without it. */
export function toggleCategory(enabled: readonly string[], pressed: NewsCategory): string[] {
  if (pressed === 'Hepsi') return enabled.includes('Hepsi') ? [] : [...NEWS_CATEGORIES];
  const single = enabled.filter((category) => category !== 'Hepsi' && category !== pressed);
  if (enabled.includes(pressed)) return single;
  const extended = [...single, pressed];
  return extended.length === NEWS_CATEGORIES.length - 1 ? [...NEWS_CATEGORIES] : extended;
}
