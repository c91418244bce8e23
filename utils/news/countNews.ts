import { NEWS_CATEGORIES, type NewsCategory } from './newsCategories';

export type NewsCount = { total: number; read: number; unread: number };

/** How many of the loaded items there are of each category, and how many of them are read. */
export function countNews(
  items: readonly { id: string; category?: string }[],
  readIds: ReadonlySet<string>,
): Record<NewsCategory, NewsCount> {
  const count = (category: NewsCategory): NewsCount => {
    const own = category === 'Hepsi' ? items : items.filter((item) => item.category === category);
    const read = own.filter(({ id }) => readIds.has(id)).length;
    return { total: own.length, read, unread: own.length - read };
  };
  return Object.fromEntries(NEWS_CATEGORIES.map((category) => [category, count(category)])) as Record<
    NewsCategory,
    NewsCount
  >;
}
